import { computed, inject, Injectable, signal } from '@angular/core';
import { from } from 'rxjs';
import { RiskWin } from '../../../models/wager-compile';
import type { TeaserProfileInfoDto, TeaserWagerTypeDto } from '../../../models/teaser';
import { BsWagerTypeEnum as Type } from '../../../models/wager-type';
import { NoticationService } from '../../../Services/notication.service';
import { WagerService } from '../../../Services/wager.service';
import { Selection } from '../selection';
import { withFirst } from './line-choices';
import { Placing } from './placing';
import { PlayerTerms } from './player-terms';
import { SingleWager } from './single-wager';
import { SlipServer } from './slip-server';

/** A teaser in three steps: its kind, its amount, and the last word on what the server confirmed. */
@Injectable()
export class Teaser {
  private readonly notices = inject(NoticationService);
  private readonly placing = inject(Placing);
  private readonly selection = inject(Selection);
  private readonly server = inject(SlipServer);
  private readonly services = inject(WagerService);
  private readonly single = inject(SingleWager);
  private readonly terms = inject(PlayerTerms);

  /** 0 for the kind, 1 for the amount. */
  readonly TeaserSteps = signal(0);
  readonly Teaser_WagerTypeList = signal<readonly TeaserWagerTypeDto[]>([]);
  readonly WagerTypeDll = signal<number | undefined>(undefined);
  readonly _OpenSpotTeaser = signal(0);
  readonly TeaserAmount = signal<number | undefined>(undefined);
  readonly BuyPointsDll = signal('0');
  /** The amount is the win of a large teaser, or the risk of one with two teams. */
  readonly isOtherAmount = signal(false);

  readonly _TotalTeaserTeams = computed(
    () => this.selection.picks().length + this._OpenSpotTeaser(),
  );
  readonly _OpenSpots = computed(() =>
    spotsFor(this.selection.picks().length, this.terms._Teaser_WagerTypeListByProfile()),
  );

  /** A single pick makes a teaser only with an open spot: the player is asked first. */
  async presentAlertConfirm(): Promise<void> {
    const question = this.notices.confirm('BSCarSection.TeaserQuestion');
    if (await this.server.untilRestart(from(question))) await this.Teaser_GetWagerTypes(1);
    else this.placing.tell('ErrorMessages.error_Msg_AtLeast2Lines');
  }

  ChangeSpots(openSpots: number): void {
    this.begin(() => this.Teaser_GetWagerTypes(openSpots));
  }

  choose(IdWagerType: number): void {
    this.begin(() => this.Teaser_Compile(IdWagerType));
  }

  /** Loads the kinds for so many teams, and compiles the first of them. */
  async Teaser_GetWagerTypes(openSpots: number): Promise<void> {
    this._OpenSpotTeaser.set(openSpots);
    const { IdProfile } = this.server.player;
    const question = { IdProfile, WagerType: Type.Teaser, NumTeams: this._TotalTeaserTeams() };
    const types = await this.server.latestAnswerTo(this.services.GetWagerTypes, question);
    if (!types) {
      this.placing.refuse(undefined);
      return;
    }
    const offered = types.filter((type) => !openSpots || this.leavesSpots(type));
    this.Teaser_WagerTypeList.set(offered);
    await this.Teaser_Compile(offered[0]?.IdWagerType);
  }

  private async Teaser_Compile(IdWagerType: number | undefined): Promise<void> {
    this.WagerTypeDll.set(IdWagerType);
    if (!IdWagerType) {
      this.placing.tell('ErrorMessages.NoTeaser');
      return;
    }
    const OpenSpots = this._OpenSpotTeaser();
    const picks = this.selection.picks();
    await this.single.compile(this.server.wagerOf(picks, Type.Teaser, { IdWagerType, OpenSpots }));
  }

  reset(): void {
    this.TeaserSteps.set(0);
    this.Teaser_WagerTypeList.set([]);
    this.WagerTypeDll.set(undefined);
    this._OpenSpotTeaser.set(0);
    this.resetAmount();
  }

  /** Has the server price the amount, for the last step. */
  async Teaser_Confirm(): Promise<void> {
    const compiled = this.single.CompiledObjectResult();
    const Amount = this.TeaserAmount();
    if (!compiled || !Amount) {
      this.placing.warnAmount();
      return;
    }
    const isRisk = this._TotalTeaserTeams() > 2 !== this.isOtherAmount();
    const chosen = {
      Amount,
      RiskWin: isRisk ? RiskWin.Risk : RiskWin.Win,
      TeaserPointPurchased: this.BuyPointsDll(),
    };
    const UserFreePlayAvailable = this.single._GenericUseFreePlay();
    await this.single.confirm(
      withFirst({ ...compiled, UserFreePlayAvailable }, (wager) => ({ ...wager, ...chosen })),
    );
  }

  /** Another teaser has another price: nothing of the last one can go on. */
  private begin(steps: () => Promise<void>): void {
    this.server.restart();
    this.placing.reset();
    this.single.reset();
    this.resetAmount();
    void this.server.compile(steps);
  }

  private resetAmount(): void {
    this.TeaserAmount.set(undefined);
    this.BuyPointsDll.set('0');
    this.isOtherAmount.set(false);
  }

  private leavesSpots({ IdWagerType }: TeaserWagerTypeDto): boolean {
    return this.terms
      ._Teaser_WagerTypeListByProfile()
      .some(
        (profile) =>
          profile.IdWagerType === IdWagerType &&
          profile.TeaserSize === this._TotalTeaserTeams() &&
          !!profile.MaxOpenSpots,
      );
  }
}

/** How many spots may stay open: only counts for which the player's profile has a size. */
function spotsFor(picks: number, profiles: readonly TeaserProfileInfoDto[]): number[] {
  const sizeOf = (teams: number) => profiles.find(({ TeaserSize }) => TeaserSize === teams);
  const most = sizeOf(Math.max(2, picks))?.MaxOpenSpots ?? 0;
  const counts = Array.from({ length: most + 1 }, (_, spots) => spots);
  return counts.filter((spots) => (spots ? !!sizeOf(picks + spots)?.MaxOpenSpots : picks > 1));
}
