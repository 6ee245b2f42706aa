import { Routes } from '@angular/router';

const plainPage = () => import('./ui/plain-page').then((file) => file.PlainPage);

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
        children: [
          {
            path: 'plogout',
            loadComponent: () =>
              import('./logout-ipage/logout.page').then((file) => file.LogoutPage),
          },
          {
            path: 'updateService',
            loadComponent: () =>
              import('./update-service/update-service.page').then((file) => file.UpdateServicePage),
          },
          { path: '**', loadComponent: plainPage },
        ],
      },
    ],
  },
  // Outside the layout, for whoever opens these addresses from elsewhere.
  { path: 'virtual-sports', loadComponent: plainPage },
  {
    path: 'rules',
    loadComponent: () => import('./rules/rules.page').then((file) => file.RulesPage),
  },
];
