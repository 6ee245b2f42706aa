/** Where the slip has room beside the page; the style sheets know the same width. */
export const wide = (): MediaQueryList => matchMedia('(min-width: 1024px)');

export const isWide = (): boolean => wide().matches;

/** Where there is room for the menu, too. */
export const widest = '(min-width: 1280px)';
