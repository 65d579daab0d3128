/** The widths of cards in a carousel. */
export const ItemWidth = {
  MARKETING_CAROUSEL_ITEM_MOBILE: 253,
  MARKETING_CAROUSEL_ITEM_WEB: 276,
  VERTICAL_CAROUSEL_ITEM_MOBILE: 150,
  VERTICAL_CAROUSEL_ITEM_WEB: 227,
} as const;

export const Sizes = { SPACER: 8, CARDS_PER_SLIDE_TABLET: 3, CARDS_PER_SLIDE_DESKTOP: 4 } as const;
