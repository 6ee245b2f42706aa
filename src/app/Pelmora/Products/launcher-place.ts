import { NgComponentOutlet } from '@angular/common';
import { Component, input, type Type } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { defer, retry, switchMap } from 'rxjs';
import { LoadingText } from '../../ui/loading-text';

/** Fetches a launcher: only the lobby's usual one is there already. */
export type LauncherLoad = () => Promise<Type<unknown>>;

/** Shows a launcher as soon as its file has come. */
@Component({
  selector: 'app-launcher-place',
  imports: [LoadingText, NgComponentOutlet],
  template: `
    @if (component(); as launcher) {
      <ng-container [ngComponentOutlet]="launcher" [ngComponentOutletInputs]="inputs()" />
    } @else {
      <app-loading-text class="inset" />
    }
  `,
  styles: ':host { display: contents; }',
})
export class LauncherPlace {
  readonly load = input.required<LauncherLoad>();
  readonly inputs = input<Record<string, unknown>>({});

  protected readonly component = toSignal(
    toObservable(this.load).pipe(switchMap((load) => defer(load).pipe(retry({ delay: 2000 })))),
  );
}
