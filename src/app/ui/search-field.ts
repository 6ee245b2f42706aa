import { Component, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Narrows the list below it while the player types. */
@Component({
  selector: 'app-search-field',
  imports: [TranslatePipe],
  template: `
    <label class="field">
      <input
        #field
        type="search"
        placeholder=" "
        autocomplete="off"
        [value]="text()"
        (input)="text.set(field.value)"
      />
      <span>{{ 'Generics.Search' | translate }}</span>
      <i class="icon icon-search"></i>
    </label>
  `,
})
export class SearchField {
  readonly text = model('');
}
