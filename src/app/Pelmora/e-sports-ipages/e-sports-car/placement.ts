import { inject, Injectable, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import type { RequestESportsBetDto as Line, ResponseESportsBetDto } from '../../../models/esports';
import { report } from '../../../Services/api';
import { DataService } from '../../../Services/DataService';
import { ESportsService } from '../../../Services/eSportsService';
import { LinesService } from '../../../Services/lines.service';
import { MoneyGuard } from '../../../Services/money-guard';
import { NoticationService } from '../../../Services/notication.service';
import { PlayerRequests } from '../../../Services/player-requests';
import type { Press } from '../../../Services/press';
import { failedOutcome } from '../../../Services/wager-outcome';
import { changeOf } from './line-texts';
import { SlipLines } from './slip-lines';

/** What an answer says of the lines that were sent. */
interface Told {
  readonly placed: readonly Line[];
  readonly refused: readonly Line[];
  /** For all of them: a text, or the key of one. */
  readonly message: string;
  /** Some may be placed or not. */
  readonly isUnknown: boolean;
}

const nothing: Told = { placed: [], refused: [], message: '', isUnknown: false };

/** Books the lines of the slip. What became of them waits here for a player who has left the page. */
@Injectable({ providedIn: 'root' })
export class Placement {
  private readonly data = inject(DataService);
  private readonly guard = inject(MoneyGuard);
  private readonly lines = inject(SlipLines);
  private readonly notices = inject(NoticationService);
  private readonly server = inject(LinesService);
  private readonly store = inject(ESportsService);
  private readonly translate = inject(TranslateService);

  readonly _ListSuccessBet = signal<readonly Line[]>([]);
  readonly _GlobalMsg = signal('');
  readonly isUnknown = signal(false);
  /** Whether the player sees the slip. */
  isInSight = (): boolean => false;
  /** The last one. */
  private press?: Press;

  constructor() {
    inject(PlayerRequests).players.subscribe(() => this.show(nothing));
  }

  /** Whether the lines were sent. */
  async InserteSportBet(): Promise<boolean> {
    if (this.guard.isSettling()) return false;
    const sent = this.lines._ListESportBet();
    const changes = sent.flatMap((line, place) => {
      const change = changeOf(line);
      return change ? [`# ${place + 1} - ${this.text(change)}`] : [];
    });
    if (changes.length) {
      await this.notices.ErrorAlertWithHeader('Generics.Confirm', changes.join('\n'), false);
      return false;
    }
    const told = await this.guard.run(async (press) => {
      this.press = press;
      this.show(nothing);
      const answer = await this.send(press, sent);
      // After a logout it is nobody's business any more.
      return press.isOwn ? this.settle(answer, sent.length) : undefined;
    });
    if (told && !this.isInSight()) await this.announce(told);
    return !!told;
  }

  private async send(
    press: Press,
    sent: readonly Line[],
  ): Promise<ResponseESportsBetDto | undefined> {
    // Until the answer the slip stands still, as it was sent.
    this.store._enabledUpdateOddsCar = false;
    try {
      return await press.answerTo(this.server.InserteSportBet, sent, (late) => {
        void this.tellLate(press, late, sent.length);
      });
    } catch (failure) {
      if (!press.isOwn) return undefined;
      report('Place bet', failure);
      const outcome = failedOutcome(failure);
      if (outcome === 'unknown') return undefined;
      const GlobalMsg = outcome === 'shut out' ? 'Generics.LogInAgain' : 'esports.ErrorBet';
      return { ErrorBets: sent, GlobalMsg };
    } finally {
      this.store._enabledUpdateOddsCar = true;
    }
  }

  /** The slip keeps only what was refused: all else is placed, or may be. */
  private settle(answer: ResponseESportsBetDto | undefined, count: number): Told {
    const told = toldBy(answer, count);
    this.show(told);
    this.lines.keep(told.refused, answer?.FreePlayAmount);
    this.data.changeUpdateBalanceStatus(true);
    return told;
  }

  /** The player was told that nobody knows: now somebody does. */
  private async tellLate(press: Press, answer: ResponseESportsBetDto, count: number) {
    const told = toldBy(answer, count);
    if (press === this.press) this.isUnknown.set(told.isUnknown);
    this._ListSuccessBet.update((others) => [...told.placed, ...others]);
    this.data.changeUpdateBalanceStatus(true);
    await this.announce({ ...told, isUnknown: false });
  }

  private show({ placed, message, isUnknown }: Told): void {
    this._ListSuccessBet.set(placed);
    this._GlobalMsg.set(message);
    this.isUnknown.set(isUnknown);
  }

  private async announce({ placed, refused, message, isUnknown }: Told): Promise<void> {
    const numbers = placed.map(({ TicketNumber }) => `# ${TicketNumber}`).join(', ');
    const texts = [
      numbers && `${this.text('BSCarSection.BetPlaced')} ${numbers}`,
      message && this.text(message),
      ...refused.map((line) => this.refusalOf(line)),
      isUnknown && this.text('BSCarSection.OutcomeUnknown'),
    ].filter(Boolean);
    if (!texts.length) return;
    await this.notices.ErrorAlertWithHeader('esports.BetSlip', texts.join('\n'), false);
  }

  private refusalOf(line: Line): string {
    const { Odd, Description, EndDescription = '' } = line;
    const reason = Description || changeOf(line);
    const why = reason ? `: ${this.text(reason)}${EndDescription}` : '';
    return `${this.text('BSCarSection.NotBooked')} - ${Odd.Title}${why}`;
  }

  private text(key: string): string {
    return String(this.translate.instant(key));
  }
}

/** An answer that lacks a line without a word for all of them leaves open what became of it. */
function toldBy(answer: ResponseESportsBetDto | undefined, count: number): Told {
  const errors = listOf(answer?.ErrorBets).filter(
    ({ Match, Market, Odd }) => Match && Market && Odd,
  );
  // Whatever has a ticket is placed.
  const placed = [...listOf(answer?.SuccessBets), ...errors.filter((line) => line.TicketNumber)];
  const refused = errors.filter((line) => !line.TicketNumber);
  const message = answer?.GlobalMsg ?? '';
  return {
    placed,
    refused,
    message,
    isUnknown: !message && placed.length + refused.length < count,
  };
}

/** The server may send one record in place of a list, or a list with a hole. */
const listOf = (list: readonly Line[] | undefined): readonly Line[] =>
  [list ?? []].flat().filter(Boolean);
