/*
 * Holds the state that pages hand to each other, for as long as the app runs, since the root
 * injector keeps one instance. Each topic is a trio: a private LastValue with its initial content,
 * a public face to read from, and a public function that publishes the next value. The topics are
 * independent: publishing one changes no other, so code that needs two of them in step has to
 * publish both. Readers must expect the initial values too, such as null, 'nodata' or the
 * placeholder location.
 */
import { Injectable } from '@angular/core';
import type { PlayerAppPushNotifications } from '../models/app-message';
import type { LineCompile } from '../models/wager-compile';
import type { LocationDto } from '../models/location';
import type { AccessSite, PlayerDto, PlayerTransferDto } from '../models/player';
import type { SearchWagerFillOpenDto, WagerFillDto } from '../models/wager';
import type {
  HomeProductRequest,
  MenuEditableButtonsByRoutes,
  WebConfigDto,
} from '../models/site-config';
import { LastValue } from './last-value';

/** The address of a caller who has not been located yet. */
export const notLocated = '192.168.0.1';

/**
 * The first value of locationSession. Its ip is notLocated, so a comparison of the ip tells this
 * filler from a real location; the other fields look like a place but say nothing about the
 * caller.
 */
export const placeholderLocation: LocationDto = {
  ip: notLocated,
  country_code: 'US',
  region_code: 'WA',
  city: 'DC',
  latitude: '37.3483',
  longitude: '121.9844',
  postal: '95051',
  region: 'washinton d.c',
  country: 'United States',
  error: null,
};

/** The buttons of a site that hasn't told them yet. */
export const noButtonsYet: readonly MenuEditableButtonsByRoutes[] = [];

/** The state that pages share. A page never changes what it gets here: it publishes a changed copy. */
@Injectable({ providedIn: 'root' })
export class DataService {
  // Session, site and player

  private readonly keptUserSession = new LastValue<PlayerDto | null>(null);
  /**
   * Field initializers run from top to bottom and this one reads the private field, so that field
   * has to stay above it. The same order holds in the trios below.
   */
  readonly UserSession = this.keptUserSession.face;
  /**
   * Handed over without its LastValue: a call through this service has the service as "this", so
   * publish must not depend on how it is called.
   */
  readonly changeDataUserSession = this.keptUserSession.publish;

  private readonly keptAccessSite = new LastValue<AccessSite | null>(null);
  readonly AccessSite = this.keptAccessSite.face;
  readonly changeDataAccessSite = this.keptAccessSite.publish;

  /**
   * Separate from UserSession, with a type of its own: publishing a new session leaves the old
   * player info in place.
   */
  private readonly keptPlayerInfo = new LastValue<PlayerTransferDto | null>(null);
  readonly PlayerInfo = this.keptPlayerInfo.face;
  readonly changePlayerInfo = this.keptPlayerInfo.publish;

  /**
   * There is no false here. Both 'nodata' and true are truthy, so a reader has to compare with
   * true instead of testing the value.
   */
  private readonly keptUpdateBalance = new LastValue<'nodata' | true>('nodata');
  readonly UpdateBalance = this.keptUpdateBalance.face;
  readonly changeUpdateBalanceStatus = this.keptUpdateBalance.publish;

  private readonly keptLanguage = new LastValue<string>('en');
  readonly Language = this.keptLanguage.face;
  readonly changeLanguage = this.keptLanguage.publish;

  /**
   * Never null, unlike the session and the site: a reader needs no null check, but has to compare
   * the ip with notLocated.
   */
  private readonly keptLocationSession = new LastValue<LocationDto>(placeholderLocation);
  readonly locationSession = this.keptLocationSession.face;
  readonly SetLocationSelected = this.keptLocationSession.publish;

  private readonly keptHomeProduct = new LastValue<HomeProductRequest | null>(null);
  readonly homeProduct = this.keptHomeProduct.face;
  readonly ChangeHomeProduct = this.keptHomeProduct.publish;

  private readonly keptSiteconfig = new LastValue<WebConfigDto | null>(null);
  readonly Siteconfig = this.keptSiteconfig.face;
  readonly changeSiteconfig = this.keptSiteconfig.publish;

  private readonly keptValidateUpdate = new LastValue<boolean>(false);
  readonly ValidateUpdate = this.keptValidateUpdate.face;
  readonly changeUpdateStatus = this.keptValidateUpdate.publish;

  // Theme, menus and navigation

  private readonly keptBestLipTheme = new LastValue<string>('');
  readonly BestLipTheme = this.keptBestLipTheme.face;
  readonly changeBestlipTheme = this.keptBestLipTheme.publish;

  /**
   * Starts with the exported constant itself, so a comparison with noButtonsYet can tell a site
   * that hasn't answered from one that published an empty list of its own.
   */
  private readonly keptEditableBottons = new LastValue(noButtonsYet);
  readonly editableBottons = this.keptEditableBottons.face;
  readonly changeEditableBottons = this.keptEditableBottons.publish;

  private readonly keptCurrentNavRoute = new LastValue<string>('');
  readonly CurrentNavRoute = this.keptCurrentNavRoute.face;
  readonly changeCurrentNavRoute = this.keptCurrentNavRoute.publish;

  private readonly keptNavbar = new LastValue<string>('');
  readonly navbar = this.keptNavbar.face;
  readonly changeNavbar = this.keptNavbar.publish;

  private readonly keptBackToLobby = new LastValue<boolean>(false);
  readonly BackToLobby = this.keptBackToLobby.face;
  readonly changeNavigateToLobby = this.keptBackToLobby.publish;

  /**
   * Starts as true, unlike the other flags: the product counts as shown until someone publishes
   * false.
   */
  private readonly keptShowHomeLottoProduct = new LastValue<boolean>(true);
  readonly _ShowHomeLottoProduct = this.keptShowHomeLottoProduct.face;
  readonly ChangeHomeLottoLobbyProducts = this.keptShowHomeLottoProduct.publish;

  // Leagues, lines and the bet slip

  private readonly keptCurrentLeagueSelected = new LastValue<'nodata' | readonly number[]>(
    'nodata',
  );
  /**
   * Check for 'nodata' before using the list: a string also has a length, here 6, and can be
   * looped over. An empty array is a different state, a published selection without leagues.
   */
  readonly currentLeagueSelected = this.keptCurrentLeagueSelected.face;
  readonly changeLeagueSelected = this.keptCurrentLeagueSelected.publish;

  /**
   * The array is readonly, so a line is added by publishing a new one, such as [...list, line].
   * Pushing into the old one would tell no subscriber.
   */
  private readonly keptCurrentLineSelectedList = new LastValue<readonly LineCompile[]>([]);
  readonly CurrentLineSelectedList = this.keptCurrentLineSelectedList.face;
  readonly changeLineSelectedList = this.keptCurrentLineSelectedList.publish;

  private readonly keptLeagueToggleMenu = new LastValue<boolean>(false);
  readonly leagueToggleMenu = this.keptLeagueToggleMenu.face;
  readonly changeleagueMenuToggle = this.keptLeagueToggleMenu.publish;

  private readonly keptReloadLeaguesMenu = new LastValue<boolean>(false);
  readonly reloadLeaguesMenu = this.keptReloadLeaguesMenu.face;
  readonly ChangeActionReloadMenu = this.keptReloadLeaguesMenu.publish;

  /**
   * Three states: null lasts until someone publishes true or false. Since null is falsy as well, a
   * plain negation can't tell it from false.
   */
  private readonly keptCarBsSelections = new LastValue<boolean | null>(null);
  readonly carBsSelections = this.keptCarBsSelections.face;
  readonly changeCarBsToggle = this.keptCarBsSelections.publish;

  private readonly keptWagerFillOpen = new LastValue<WagerFillDto | null>(null);
  readonly WagerFillOpen = this.keptWagerFillOpen.face;
  readonly ChangeWagerFillOpen = this.keptWagerFillOpen.publish;

  private readonly keptSearchWagerFillOpen = new LastValue<SearchWagerFillOpenDto | null>(null);
  readonly SearchWagerFillOpen = this.keptSearchWagerFillOpen.face;
  readonly ChangeSearchWagerFillOpen = this.keptSearchWagerFillOpen.publish;

  /**
   * Nothing here derives this number from the wagers above; it changes only when it is published.
   */
  private readonly keptFillOpenWagersLength = new LastValue<number>(0);
  readonly FillOpenWagersLength = this.keptFillOpenWagersLength.face;
  readonly ChangeFillOpenWagersLength = this.keptFillOpenWagersLength.publish;

  private readonly keptFillOpenChoose = new LastValue<boolean>(false);
  readonly FillOpenChoose = this.keptFillOpenChoose.face;
  readonly changeFillopenChoose = this.keptFillOpenChoose.publish;

  // Messages, and the quick access to the cashier, which no page of the client shows

  private readonly keptPushNotifications = new LastValue<readonly PlayerAppPushNotifications[]>([]);
  /**
   * NotificationCenterPage reads this with requireSync, so it must deliver a value at the moment
   * of subscribing. The empty list that it starts with sends that page to its loading, empty or
   * failed text.
   */
  readonly PushNotifications = this.keptPushNotifications.face;
  readonly changePushNotifications = this.keptPushNotifications.publish;

  /**
   * Not computed from PushNotifications: whoever changes the list has to publish this number as
   * well.
   */
  private readonly keptMsgTogleCounter = new LastValue<number>(0);
  readonly MsgTogleCounter = this.keptMsgTogleCounter.face;
  readonly changeMsgTogleCounter = this.keptMsgTogleCounter.publish;

  /**
   * The flag, the title and the step are published one at a time, so a subscriber to several of
   * them also sees the states in between. Setting the flag back to false resets neither the title
   * nor the step.
   */
  private readonly keptGoQuickAccess = new LastValue<boolean>(false);
  readonly _goQuickAccess = this.keptGoQuickAccess.face;
  readonly changeActionModalQuickAccess = this.keptGoQuickAccess.publish;

  private readonly keptQuickAccessTitle = new LastValue<string>('');
  readonly _quickAccessTitle = this.keptQuickAccessTitle.face;
  readonly changeTitleQuickAccess = this.keptQuickAccessTitle.publish;

  private readonly keptGoQuickStep = new LastValue<number>(0);
  readonly _goQuickStep = this.keptGoQuickStep.face;
  readonly changeStepQuickAccess = this.keptGoQuickStep.publish;
}
