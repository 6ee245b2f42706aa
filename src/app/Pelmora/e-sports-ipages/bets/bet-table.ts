import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { GradedBetItem } from '../../../models/history';
import { BetResult } from '../../../models/history';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import { ReplaceHours } from '../../../ui/bet-texts';

interface Ending {
  readonly text: string;
  readonly style?: string;
}

const endings: Readonly<Record<BetResult, Ending>> = {
  [BetResult.Lose]: { text: 'esports.Lose', style: 'loss' },
  [BetResult.Win]: { text: 'esports.Win', style: 'gain' },
  [BetResult.Push]: { text: 'esports.Push', style: 'even' },
  [BetResult.NoBet]: { text: 'esports.NoBet', style: 'even' },
  [BetResult.Cancelled]: { text: 'esports.Cancel', style: 'even' },
  [BetResult.Pending]: { text: 'esports.Pending', style: 'amber' },
};
const unknown: Ending = { text: 'esports.Error' };

/** Bets in rows; on a phone each is a block with the names of its cells. */
@Component({
  selector: 'app-bet-table',
  imports: [AmountPipe, TranslatePipe],
  templateUrl: './bet-table.html',
})
export class BetTable {
  readonly bets = input.required<readonly GradedBetItem[]>();
  readonly isGraded = input(false);

  protected readonly ReplaceHours = ReplaceHours;

  protected endingOf({ Result }: GradedBetItem): Ending {
    return (Result !== undefined && endings[Result]) || unknown;
  }
}
