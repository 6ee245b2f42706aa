import { Component } from '@angular/core';
import { MethodMenu } from './method-menu';
import { withdrawals } from './withdrawals';

/** The ways to be paid out. */
@Component({
  selector: 'app-menu-withdrawals',
  imports: [MethodMenu],
  template: '<app-method-menu [methods]="withdrawals" />',
})
export class MenuWithdrawalsComponent {
  protected readonly withdrawals = withdrawals;
}
