export const LIGHT_BRAND_COLOR = 'rgba(213, 23, 60, 1)';
export const LIGHT_BRAND_COLOR_TRANSPARENT = 'rgba(213, 23, 60, 0)';
export const DARK_BRAND_COLOR = '#910018';
export const GOLD = '#fcb700';
/** The ground of bands that are set off from white. */
export const BAND_COLOR = '#f6f3ef';
