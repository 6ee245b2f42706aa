/** Where menu and slip have room beside the page; the style sheets know the same width. */
export const isWide = (): boolean => matchMedia('(min-width: 1024px)').matches;
