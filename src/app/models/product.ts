/** Products that the client knows by their ids; a player may use those in `PlayerDto.Products`. */
export const ProductEnum = {
  LiveDealer: 5,
  Platinum: 8,
  Betsoft: 15,
  Nucleus: 16,
  TomHorn: 17,
  VivoGaming: 23,
  DigitalSport: 30,
  /** The propositions under a game of the board. */
  DigitalSportProps: 31,
  ESports: 32,
  BetGames: 37,
  GamingArtTech: 87,
} as const;
