import { NgComponentOutlet } from '@angular/common';
import { Component, input, OnInit, signal, Type } from '@angular/core';
import { report } from '../../../Services/api';
import { LoadProgress } from '../../../ui/load-progress';
import type { Load, Progress } from '../../../ui/player-load';

/** The page of a method, which is downloaded when the player asks for it. */
@Component({
  selector: 'app-method-page',
  imports: [LoadProgress, NgComponentOutlet],
  template: `
    <app-load-progress waiting="Cashier.LoadingPleaseWait" [load]="this" />
    <ng-container [ngComponentOutlet]="answer() ?? null" />
  `,
})
export class MethodPage implements Load, OnInit {
  readonly page = input.required<() => Promise<Type<unknown>>>();
  readonly answer = signal<Type<unknown> | undefined>(undefined);
  readonly progress = signal<Progress>('none');

  ngOnInit(): void {
    this.repeat();
  }

  repeat(): void {
    this.progress.set('loading');
    this.page()().then(
      (page) => {
        this.answer.set(page);
        this.progress.set('found');
      },
      (failure: unknown) => {
        report('Page of a payment method', failure);
        this.progress.set('failed');
      },
    );
  }
}
