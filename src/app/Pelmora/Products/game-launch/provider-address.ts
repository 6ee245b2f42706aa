import type { GameByDeviceDto, GameDto } from '../../../models/casino';
import type { PlayerDto } from '../../../models/player';
import type { ReponseBanksProvidersDto } from '../../../models/product-launch';
import type { ConfigSite } from '../../../models/site-config';

interface ProviderAddress {
  /** Undefined where the site or the game lacks something for it. */
  readonly address: string | undefined;
  readonly takesScreen: boolean;
}

type Bank = number | undefined;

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

/** The address of a game whose provider the server isn't asked about; undefined for all other games. */
export function providerAddress(
  config: ConfigSite,
  banks: ReponseBanksProvidersDto | undefined,
  { IdLanguage }: PlayerDto,
  { BonusInfo, ProductId }: GameDto,
  version: GameByDeviceDto,
): ProviderAddress | undefined {
  const language = getLanguage(IdLanguage, version);
  const { BetsoftBankId, NucleusBankId, Token } = banks ?? {};
  const source = version.SourceId ?? '';

  /** The parts are joined as the configuration has them. */
  const play = (start: string | undefined, bank: Bank): string | undefined =>
    start && bank && Token
      ? `${start}${bank}&gameId=${source}&mode=real&token=${Token}&lang=${language}`
      : undefined;
  const playBonus = (cash: string | undefined, rounds: string | undefined, bank: Bank) => {
    const start = { 1: cash, 2: rounds }[BonusInfo?.BonusTypeId ?? 0];
    const bonus = BonusInfo?.ExternalBonusId ?? '';
    return start && bank && Token
      ? `${start}gameId=${source}&bonusId=${bonus}&token=${Token}&lang=${language}&bankId=${bank}`
      : undefined;
  };
  const betsoftBonus = (): string | undefined =>
    playBonus(config.BetSoftUrlCashBonus, config.BetSoftUrlRoundsBonus, BetsoftBankId);

  switch (ProductId) {
    case config.CasionoBetSoftId:
      return {
        address: BonusInfo ? betsoftBonus() : play(config.BetSoftUrl, BetsoftBankId),
        takesScreen: false,
      };
    case config.CasinoNucleusId: {
      const { NucleusUrl, NucleusUrlCashBonus, NucleusUrlRoundsBonus } = config;
      const address = BonusInfo
        ? playBonus(NucleusUrlCashBonus, NucleusUrlRoundsBonus, NucleusBankId)
        : play(NucleusUrl, NucleusBankId);
      return { address, takesScreen: true };
    }
    case config.CasinoConceptId: {
      const start = config.ConceptUrl;
      const address = start && Token && `${start}${Token}&game_id=${source}&language=${language}`;
      return { address, takesScreen: true };
    }
    case config.PatagoniaId: {
      const start = config.PatagoniaUrl;
      const address = start && Token && `${start}${Token}&pn=tolo&lang=${language}&game=${source}`;
      return { address: BonusInfo ? betsoftBonus() : address, takesScreen: true };
    }
    default:
      return undefined;
  }
}
