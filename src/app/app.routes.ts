import { inject } from '@angular/core';
import { Routes } from '@angular/router';
import { LoginIpagePage } from './login-ipage/login-ipage.page';
import { Session } from './Services/session';

/** Pages open with their player and their texts. The first one sees to that itself. */
const canActivate = [
  async () => {
    await inject(Session).start();
    return true;
  },
];

const frame = () => import('./layouts/admin-layout-page/admin-layout.routes');

export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'home' },
  // The first page comes with the client: nothing is left to wait for.
  { path: 'home', component: LoginIpagePage },
  {
    path: 'signup',
    canActivate,
    loadComponent: () =>
      import('./Signup/quick-signup/quick-signup.page').then((file) => file.QuickSignupPage),
  },
  {
    path: '',
    canActivate,
    loadComponent: () => frame().then((file) => file.AdminLayoutPage),
    children: [
      {
        path: 'backend',
        loadComponent: () => frame().then((file) => file.MasterPage),
        loadChildren: () => frame().then((file) => file.AdminLayoutRoutes),
      },
    ],
  },
  // Outside the layout, for whoever opens these addresses from elsewhere.
  {
    path: 'virtual-sports',
    canActivate,
    loadComponent: () =>
      import('./Pelmora/Products/virtual-sports/virtual-sports.page').then(
        (file) => file.VirtualSportsPage,
      ),
  },
  {
    path: 'rules',
    canActivate,
    loadComponent: () => import('./rules/rules.page').then((file) => file.RulesPage),
  },
];
