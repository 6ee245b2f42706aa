import { Component } from '@angular/core';
import { deposits } from './deposits';
import { MethodMenu } from './method-menu';

/** The ways to pay in. */
@Component({
  selector: 'app-menu-deposits',
  imports: [MethodMenu],
  template: '<app-method-menu [methods]="deposits" />',
})
export class MenuDepositsComponent {
  protected readonly deposits = deposits;
}
