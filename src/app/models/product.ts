/** Products that the client knows by their ids; a player may use those in `PlayerDto.Products`. */
export const ProductEnum = {
  LiveDealer: 5,
  Platinum: 8,
  Racebook: 10,
  Betsoft: 15,
  Nucleus: 16,
  TomHorn: 17,
  VivoGaming: 23,
  BetConnectionSports: 25,
  DigitalSport: 30,
  /** The propositions under a game of the board. */
  DigitalSportProps: 31,
  ESports: 32,
  EvolutionGaming: 34,
  VIG: 36,
  BetGames: 37,
  Poker: 68,
  /** As a site's home product it brings open wagers to fill and bonus points. */
  Sportsbook: 71,
  Hipismo: 77,
  GamingArtTech: 87,
} as const;
