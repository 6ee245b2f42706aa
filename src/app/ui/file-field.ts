import { Component, input, model, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** An image from the player's device, with its name in the field. */
@Component({
  selector: 'app-file-field',
  imports: [TranslatePipe],
  template: `
    <label class="field" [class.wrong]="!!(refusal() || problem())">
      <input
        #field
        type="file"
        accept="image/*"
        [attr.aria-invalid]="!!(refusal() || problem())"
        [name]="name()"
        (change)="take(field)"
      />
      <span>{{ label() | translate }}{{ note() }}</span>
      <b class="cut" [class.none]="!file()">
        {{ file()?.name ?? (placeholder() | translate) }}
      </b>
      <i class="icon" [class]="file() ? 'icon-edit' : 'icon-plus'"></i>
    </label>
    @if (refusal() || problem(); as key) {
      <p class="wrong-text" role="alert">{{ key | translate }}</p>
    }
  `,
  styles: `
    :host {
      display: block;
      min-width: 0;
    }
    input {
      position: absolute;
      inset: 0;
      opacity: 0;
      cursor: pointer;
    }
    b {
      display: block;
      padding: calc(2px + 1rem) 36px 2px var(--s3);
      font: var(--name);
      line-height: calc(var(--control) - 1rem - 4px);
    }
    .none {
      color: var(--text-quiet);
    }
  `,
})
export class FileField {
  readonly name = input.required<string>();
  /** The key of its name. */
  readonly label = input.required<string>();
  /** Stands after the name as it is. */
  readonly note = input('');
  /** The key of what stands there until a file is chosen. */
  readonly placeholder = input.required<string>();
  /** The key of what is wrong; empty while nothing is. */
  readonly problem = input('');
  readonly file = model<File>();

  /** The key of why the last file wasn't taken. */
  protected readonly refusal = signal('');
  private latest?: File;

  /**
   * Reads it at once: browsers don't send a file that was moved or changed since it was chosen. It counts
   * before it is read, which takes its time where it lies in a cloud.
   */
  protected async take(field: HTMLInputElement): Promise<void> {
    const [chosen] = field.files ?? [];
    // The same file is news again.
    field.value = '';
    if (!chosen) return;
    this.latest = chosen;
    const { name, type } = chosen;
    // Some devices don't know what kind their photos are.
    if (type && !type.startsWith('image/')) return this.refuse('Generics.NoImage');
    this.refusal.set('');
    this.file.set(chosen);
    try {
      const content = await chosen.arrayBuffer();
      if (this.latest === chosen) this.file.set(new File([content], name, { type }));
    } catch {
      if (this.latest === chosen) this.refuse('Generics.FileNotRead');
    }
  }

  private refuse(reason: string): void {
    this.refusal.set(reason);
    this.file.set(undefined);
  }
}
