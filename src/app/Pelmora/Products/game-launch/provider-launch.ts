import type { GameByDeviceDto, GameDto } from '../../../models/casino';
import type { PlayerDto } from '../../../models/player';
import type { ReponseBanksProvidersDto } from '../../../models/product-launch';
import type { ConfigSite } from '../../../models/site-config';

type Banks = ReponseBanksProvidersDto;

/** How a game opens whose address the server isn't asked for. */
interface ProviderLaunch {
  readonly takesScreen: boolean;
  /** Undefined where the site or the game lacks something for it. */
  address(banks: Banks): string | undefined;
}

/** What the providers call a player's language. */
const languages: Readonly<Record<number, string>> = {
  0: 'en',
  1: 'es',
  2: 'zh-cn',
  4: 'fr',
  6: 'pt',
  7: 'it',
};

function getLanguage(IdLanguage: number | undefined, { Languages }: GameByDeviceDto): string {
  const language = languages[IdLanguage ?? 0] ?? 'en';
  return Languages?.includes(language) ? language : 'en';
}

/** Undefined for the games of all providers but four. */
export function providerLaunch(
  config: ConfigSite,
  { IdLanguage }: PlayerDto,
  { BonusInfo, ProductId }: GameDto,
  version: GameByDeviceDto,
): ProviderLaunch | undefined {
  const { SourceId: source = '' } = version;
  const language = getLanguage(IdLanguage, version);

  // The parts are joined as the configuration has them.
  const usual = (start: string | undefined, rest: string) => (banks: Banks) =>
    start && banks.Token && start + banks.Token + rest;
  const atBank =
    (name: 'BetsoftBankId' | 'NucleusBankId', start?: string, cash?: string, rounds?: string) =>
    ({ [name]: bank, Token }: Banks): string | undefined => {
      if (!bank || !Token) return undefined;
      if (!BonusInfo) {
        const rest = `&gameId=${source}&mode=real&token=${Token}&lang=${language}`;
        return start && start + bank + rest;
      }
      const { BonusTypeId, ExternalBonusId = '' } = BonusInfo;
      const query = `gameId=${source}&bonusId=${ExternalBonusId}&token=${Token}&lang=${language}`;
      const bonusStart = { 1: cash, 2: rounds }[BonusTypeId];
      return bonusStart && `${bonusStart}${query}&bankId=${bank}`;
    };
  const betsoft = atBank(
    'BetsoftBankId',
    config.BetSoftUrl,
    config.BetSoftUrlCashBonus,
    config.BetSoftUrlRoundsBonus,
  );

  switch (ProductId) {
    case config.CasionoBetSoftId:
      return { takesScreen: false, address: betsoft };
    case config.CasinoNucleusId: {
      const { NucleusUrl, NucleusUrlCashBonus, NucleusUrlRoundsBonus } = config;
      const address = atBank(
        'NucleusBankId',
        NucleusUrl,
        NucleusUrlCashBonus,
        NucleusUrlRoundsBonus,
      );
      return { takesScreen: true, address };
    }
    case config.CasinoConceptId: {
      const rest = `&game_id=${source}&language=${language}`;
      return { takesScreen: true, address: usual(config.ConceptUrl, rest) };
    }
    case config.PatagoniaId: {
      const rest = `&pn=tolo&lang=${language}&game=${source}`;
      // Its bonuses are the first provider's.
      return { takesScreen: true, address: BonusInfo ? betsoft : usual(config.PatagoniaUrl, rest) };
    }
    default:
      return undefined;
  }
}
