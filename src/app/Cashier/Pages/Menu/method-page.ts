import { NgComponentOutlet } from '@angular/common';
import { Component, input, OnInit, Type } from '@angular/core';
import { Download } from '../../../ui/download';
import { LoadProgress } from '../../../ui/load-progress';

/** The page of a method, which is downloaded when the player asks for it. */
@Component({
  selector: 'app-method-page',
  imports: [LoadProgress, NgComponentOutlet],
  template: `
    <app-load-progress waiting="Cashier.LoadingPleaseWait" [load]="download" />
    <ng-container [ngComponentOutlet]="download.answer() ?? null" />
  `,
})
export class MethodPage implements OnInit {
  readonly page = input.required<() => Promise<Type<unknown>>>();
  protected readonly download = new Download('Page of a payment method', () => this.page()());

  ngOnInit(): void {
    this.download.repeat();
  }
}
