import type { RequestESportsBetDto } from '../../src/app/models/esports.ts';
import type {
  BsLeaguesLinesDto,
  BsLinesResultDto,
  RequestGetLinesDto,
} from '../../src/app/models/lines.ts';
import type { CPlayerParlayAuxDto } from '../../src/app/models/parlay.ts';
import type { TeaserWagerTypesModel } from '../../src/app/models/teaser.ts';
import type {
  CompileWagerDto,
  ListCompiledObjectList,
  ListCompileProcessObject,
} from '../../src/app/models/wager-compile.ts';
import { findAccount } from '../accounts.ts';
import { placeBets } from '../esports/place.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { compileList, compileOne, type Desk } from '../sportsbook/compile.ts';
import { compileFill } from '../sportsbook/fill.ts';
import { linesOf } from '../sportsbook/lines.ts';
import { postList, postProcess } from '../sportsbook/lists.ts';
import { stir } from '../sportsbook/market.ts';
import { plainMenu, treeMenu } from '../sportsbook/menu.ts';
import { confirm, post as book } from '../sportsbook/place.ts';
import {
  amountPerUnit,
  lineStyleOdds,
  parlayLimits,
  preferences,
  profile,
  teasers,
  wagerTypes,
} from '../sportsbook/terms.ts';
import type { ServerWager } from '../sportsbook/wager.ts';
import type { World } from '../world.ts';
import { playerOf } from './player.ts';

/** On the desk of a request lies the board, and the account that it is signed by. */
function deskOf(call: Call<unknown>): Desk {
  return { board: boardOf(call.world), account: playerOf(call) };
}

const calm = 20_000;

function boardOf(world: World): World['board'] {
  const now = Date.now();
  if (world.stirred !== undefined && now - world.stirred > calm) {
    world.stirred = now;
    stir(world.board, now);
  }
  return world.board;
}

function schedule({ world, body, origin }: Call<BsLeaguesLinesDto>): BsLinesResultDto {
  const leagues = linesOf(boardOf(world), body.Leagues, { origin });
  return { Data: { Event: leagues.map(({ Games }) => ({ Games })) } };
}

function treeOf({ world, credentials, origin }: Call) {
  const favorites = findAccount(world.accounts, credentials)?.favoriteLeagues ?? new Set<number>();
  return treeMenu(world.board, favorites, origin);
}

/** The board and the wagers on it. Visitors see the board too. */
export const sportsbookOperations: Readonly<Record<string, Operation>> = {
  'Wager/InserteSportBet': post<readonly RequestESportsBetDto[]>((call) =>
    placeBets(call.world, playerOf(call), call.body),
  ),

  'Lines/GetActiveLeagues': post(({ world }) => plainMenu(world.board)),
  'Lines/GetMenuLeagues': post((call) => treeOf(call)),
  'Lines/GetMenuWithTranslates': post((call) => treeOf(call)),
  'Lines/GetNewLines': post<RequestGetLinesDto>(({ world, body, origin, credentials }) => {
    const { lineStyle } = findAccount(world.accounts, credentials) ?? {};
    return linesOf(boardOf(world), body.LeagueList, { origin, lineStyle });
  }),
  'Lines/GetActiveEventsOfDigitalSports': get(({ world }) =>
    (world.board[0]?.games ?? []).map(({ id }) => ({ IdEvent: id })),
  ),
  'Guest/BsGetScheduleLeague': post(schedule),
  'Guest/GetWagerType': get(() => wagerTypes),

  'Player/GetProfileData': post((call) => playerOf(call) && profile),
  'Player/GetParlayLimitData': post<CPlayerParlayAuxDto>((call) => {
    playerOf(call);
    return parlayLimits.find(({ NumTeams }) => NumTeams === call.body.TotalTeams);
  }),
  'Player/GetAmountPerUnit': post((call) => playerOf(call) && amountPerUnit),
  'Player/GetBookPreferences': post((call) => playerOf(call) && preferences),
  'Wager/GetLineStyleOdds': get((call) => playerOf(call) && lineStyleOdds),
  'Wager/GetWagerType': post<TeaserWagerTypesModel>(({ body }) =>
    teasers
      .filter(({ TeaserSize }) => TeaserSize === Number(body.NumTeams))
      .map(({ IdWagerType, title }) => ({ IdWagerType, Description: title })),
  ),

  'Wager/WagerListCompile': post<CompileWagerDto>((call) => compileList(deskOf(call), call.body)),
  'Wager/WagerCompile': post<CompileWagerDto>((call) => compileOne(deskOf(call), call.body)),
  'Wager/WagerFillCompile': post<CompileWagerDto>((call) => compileFill(deskOf(call), call.body)),
  'Wager/WagerConfirm': post<ServerWager>((call) => confirm(deskOf(call), call.body)),
  'Wager/WagerPost': post<ServerWager>((call) =>
    book(deskOf(call), call.body, call.world.nextTicket),
  ),
  'Wager/WagerConfirmPost': post<ServerWager>((call) =>
    book(deskOf(call), call.body, call.world.nextTicket),
  ),
  'Wager/WagerListPost': post<ListCompiledObjectList>((call) =>
    postList(deskOf(call), call.body, call.world.nextTicket),
  ),
  'Wager/WagerListConfirmAndPost': post<ListCompiledObjectList>((call) =>
    postList(deskOf(call), call.body, call.world.nextTicket),
  ),
  'Wager/ConfirmAndPostListProcess': post<ListCompileProcessObject>((call) =>
    postProcess(deskOf(call), call.body, call.world.nextTicket),
  ),
};
