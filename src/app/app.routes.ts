import { Routes } from '@angular/router';

export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'home' },
  {
    path: 'home',
    loadComponent: () =>
      import('./login-ipage/login-ipage.page').then((file) => file.LoginIpagePage),
  },
  {
    path: 'signup',
    loadComponent: () =>
      import('./Signup/quick-signup/quick-signup.page').then((file) => file.QuickSignupPage),
  },
  {
    path: '',
    loadComponent: () =>
      import('./layouts/admin-layout-page/admin-layout.page').then((file) => file.AdminLayoutPage),
    children: [
      {
        path: 'backend',
        loadComponent: () =>
          import('./Pelmora/master-ipage/master.page').then((file) => file.MasterPage),
        loadChildren: () =>
          import('./layouts/admin-layout-page/admin-layout.routes').then(
            (file) => file.AdminLayoutRoutes,
          ),
      },
    ],
  },
  // Outside the layout, for whoever opens these addresses from elsewhere.
  {
    path: 'virtual-sports',
    loadComponent: () => import('./ui/plain-page').then((file) => file.PlainPage),
    data: { heading: 'Generics.VirtualSports' },
  },
  {
    path: 'rules',
    loadComponent: () => import('./rules/rules.page').then((file) => file.RulesPage),
  },
];
