import { computed, inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { DataService } from '../Services/DataService';

/** What a theme arranges in its own way. */
export interface Theme {
  /** Under every page: the site's own buttons and the slip, or who plays and with how much. */
  readonly bottomBar?: 'buttons' | 'player';
  /** What the header of the sportsbook begins and ends with. */
  readonly header?: { readonly start: 'back' | 'logo'; readonly end: 'menu' | 'logout' };
  /** The menu of leagues is a tree below a bar of sports, and no plain list. */
  readonly hasLeagueTree?: true;
  /** The lines have a way back to the leagues of their own. */
  readonly hasWayBackAtLines?: true;
}

/** By the names that sites know them by. Every other one is as usual in all this. */
const themes: Readonly<Record<string, Theme>> = {
  defaultTheme: { header: { start: 'back', end: 'menu' } },
  theme3: {
    bottomBar: 'buttons',
    header: { start: 'logo', end: 'logout' },
    hasLeagueTree: true,
    hasWayBackAtLines: true,
  },
  theme6: { bottomBar: 'player', header: { start: 'logo', end: 'logout' } },
};

/** Undefined without a name: the site has told none yet. */
export function themeOf(name: string): Theme | undefined {
  return name ? (themes[name] ?? {}) : undefined;
}

/** The theme of the site. Asked where a page injects. */
export function siteTheme(): Signal<Theme | undefined> {
  const name = toSignal(inject(DataService).BestLipTheme, { requireSync: true });
  return computed(() => themeOf(name()));
}
