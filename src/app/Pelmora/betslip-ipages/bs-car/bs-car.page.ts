import { Component } from '@angular/core';
import { PlainPage } from '../../../ui/plain-page';

/** The bet slip, as a page and as a dialog. */
@Component({
  selector: 'app-bs-car',
  imports: [PlainPage],
  template: '<app-plain-page heading="Generics.BetSlip" />',
  styles: 'app-plain-page { display: contents }',
})
export class BsCarPage {}
