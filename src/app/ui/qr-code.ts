import { Component, computed, input } from '@angular/core';
import { encodeQR } from 'qr';

/** A text that the camera of another device reads. It is a drawing: a canvas would be empty on paper. */
@Component({
  selector: 'app-qr-code',
  template: `
    @if (code(); as code) {
      <svg aria-hidden="true" [attr.viewBox]="'0 0 ' + code.size + ' ' + code.size">
        <rect width="100%" height="100%" />
        <path [attr.d]="code.path" />
      </svg>
    }
  `,
  styles: `
    :host,
    svg {
      display: block;
    }
    :host(:empty) {
      display: none;
    }
    svg {
      width: 100px;
      height: 100px;
      border-radius: var(--radius-seam);
      shape-rendering: crispEdges;
    }
    rect {
      fill: var(--code-ground);
    }
    path {
      fill: var(--code);
    }
  `,
})
export class QrCode {
  readonly text = input.required<string>();
  protected readonly code = computed(() => draw(this.text()));
}

/** Cameras need this many modules of clear ground around a code. */
const margin = 4;

/** One unit a module. Undefined for a text that no code can hold. */
export function draw(text: string): { readonly size: number; readonly path: string } | undefined {
  if (!text) return undefined;
  try {
    const rows = encodeQR(text, 'raw', { border: margin });
    const dark = rows.flatMap((row, y) =>
      row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])),
    );
    return { size: rows.length, path: dark.join('') };
  } catch {
    return undefined;
  }
}
