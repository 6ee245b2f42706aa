import { Component } from '@angular/core';
import { digitalSportsLaunch, DigitalSportsSite } from './digital-sports';

@Component({
  selector: 'app-casino-digital-sports',
  imports: [DigitalSportsSite],
  template: `<app-digital-sports-site [launch]="launch" />`,
})
export class CasinoDigitalSportsComponent {
  protected readonly launch = digitalSportsLaunch(false);
}
