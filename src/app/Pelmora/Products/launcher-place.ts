import { NgComponentOutlet } from '@angular/common';
import { Component, inject, input, type Type } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { switchMap } from 'rxjs';
import { ClientFiles } from '../../Services/client-files';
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
  private readonly files = inject(ClientFiles);

  readonly load = input.required<LauncherLoad>();
  readonly inputs = input<Record<string, unknown>>({});

  protected readonly component = toSignal(
    toObservable(this.load).pipe(switchMap((load) => this.files.bring(load))),
  );
}
