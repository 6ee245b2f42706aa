import { Component } from '@angular/core';
import { digitalSportsLaunch, DigitalSportsSite } from '../casino-digital-sports/digital-sports';

/** Bets that the player puts together from what single athletes do. */
@Component({
  selector: 'app-digital-sports',
  imports: [DigitalSportsSite],
  template: `<app-digital-sports-site [launch]="launch" />`,
})
export class DigitalSportsPage {
  protected readonly launch = digitalSportsLaunch(true);
}
