import type { TeaserProfileInfoDto } from '../models/teaser.ts';

/** The points by which a teaser moves a spread or a total of a sport; undefined for other sports. */
export function teaserShift(
  teaser: TeaserProfileInfoDto,
  sport: string | undefined,
  isTotal: boolean,
): number | undefined {
  const shifts: Readonly<Record<string, readonly (number | undefined)[]>> = {
    NFL: [teaser.NFLSide, teaser.NFLTotal],
    CFB: [teaser.CFBSide, teaser.CFBTotal],
    NBA: [teaser.NBASide, teaser.NBATotal],
    CBB: [teaser.CBBSide, teaser.CBBTotal],
  };
  return shifts[sport ?? '']?.[isTotal ? 1 : 0];
}
