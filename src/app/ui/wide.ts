/** Where menu and slip have room beside the page; the style sheets know the same width. */
export const wide = (): MediaQueryList => matchMedia('(min-width: 1024px)');

export const isWide = (): boolean => wide().matches;
