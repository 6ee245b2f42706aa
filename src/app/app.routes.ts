import { Routes } from '@angular/router';

const plainPage = () => import('./ui/plain-page').then((file) => file.PlainPage);

export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'home' },
  {
    path: 'home',
    loadComponent: () =>
      import('./login-ipage/login-ipage.page').then((file) => file.LoginIpagePage),
  },
  { path: 'signup', loadComponent: plainPage, data: { heading: 'Generics.Signup' } },
  {
    path: '',
    loadComponent: () =>
      import('./layouts/admin-layout-page/admin-layout.page').then((file) => file.AdminLayoutPage),
    children: [{ path: 'backend', children: [{ path: '**', loadComponent: plainPage }] }],
  },
  // Outside the layout, for whoever opens these addresses from elsewhere.
  { path: 'virtual-sports', loadComponent: plainPage },
  { path: 'rules', loadComponent: plainPage, data: { heading: 'Generics.Rules' } },
];
