import { afterNextRender, Directive, ElementRef, inject } from '@angular/core';
import { report } from '../../../Services/api';

/** The names by which the brands' tag managers follow a mobile payment. They are those of another method. */
const places = {
  '.sure input': 'cashier_step3_paycips-convenience-store_opt-in',
  '.main-button': 'cashier_step3_paycips-convenience-store_submit',
  '.form-actions .button': 'cashier_step3_paycips-convenience-store_cancel',
};
const success = 'cashier_step3_mg_success';

@Directive({ selector: '[appTrackedForm]' })
export class TrackedForm {
  constructor() {
    const form = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender({
      write: () => {
        for (const [place, id] of Object.entries(places)) {
          form.querySelector(place)?.setAttribute('id', id);
        }
      },
    });
  }
}

/** Where the page has one. What becomes of it must not touch the payment. */
export function tellTagManager(): void {
  try {
    window.dataLayer?.push({ event: success });
  } catch (failure) {
    report('Tag manager', failure);
  }
}
