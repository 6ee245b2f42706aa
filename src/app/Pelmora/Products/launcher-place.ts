import { NgComponentOutlet } from '@angular/common';
import { Component, input, OnInit, type Type } from '@angular/core';
import { Download } from '../../ui/download';
import { LoadProgress } from '../../ui/load-progress';

/** Fetches a launcher: only the lobby's usual one is there already. */
export type LauncherLoad = () => Promise<Type<unknown>>;

/** Shows a launcher as soon as its file has come. */
@Component({
  selector: 'app-launcher-place',
  imports: [LoadProgress, NgComponentOutlet],
  template: `
    @if (download.answer(); as launcher) {
      <ng-container [ngComponentOutlet]="launcher" [ngComponentOutletInputs]="inputs()" />
    } @else {
      <app-load-progress class="inset" [load]="download" />
    }
  `,
  styles: ':host { display: contents; }',
})
export class LauncherPlace implements OnInit {
  readonly load = input.required<LauncherLoad>();
  readonly inputs = input<Record<string, unknown>>({});
  protected readonly download = new Download('Launcher of a product', () => this.load()());

  ngOnInit(): void {
    this.download.repeat();
  }
}
