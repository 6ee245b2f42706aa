import { Component, input, model } from '@angular/core';
import { FileField } from '../../../../ui/file-field';
import { images, type Images } from './images';

/** Where the player chooses the images of a declaration. */
@Component({
  selector: 'app-image-fields',
  imports: [FileField],
  template: `
    @for (image of images; track image.name) {
      <app-file-field
        placeholder="Cashier.Transfer.UploadFile"
        [class]="$first ? 'corner-tl corner-tr' : $last ? 'corner-bl corner-br' : ''"
        [name]="image.name"
        [label]="image.label"
        [note]="image.note ?? ''"
        [problem]="problem() === image.missing ? problem() : ''"
        [file]="chosen()[image.name]"
        (fileChange)="choose(image.name, $event)"
      />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--seam);
    }
  `,
})
export class ImageFields {
  protected readonly images = images;
  readonly chosen = model.required<Images>();
  /** The key of what is said of the first that is missing. */
  readonly problem = input('');

  protected choose(name: keyof Images, file: File | undefined): void {
    this.chosen.update((chosen) => ({ ...chosen, [name]: file }));
  }
}
