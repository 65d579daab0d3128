/*
 * Registers the chain's logos when imported, for `BrandLogo` to find by key. Three of them combine
 * the same word with an emblem, placed above, after or before it.
 */
import { emblemAt } from '@/vq-design-system/src/components/icons/picture';
import { logoDrawings } from '@/vq-design-system/src/components/logos/logoDrawings';
import { registerDrawings } from './createDrawing';

/**
 * Given to the emblem by hand, while the word inherits the drawing's root fill. Both end up in the
 * colour passed to the logo.
 */
const color = 'currentColor';
const word = { d: logoDrawings.KelmsNoTrademark.d };

/** The chain's logos, in the colour that they are given. Each is a variant of `BrandLogo`. */
export const brandLogos = registerDrawings({
  VqLogoPrimary: { viewBox: logoDrawings.Script.viewBox, shapes: [{ d: logoDrawings.Script.d }] },
  VqLogoKelms: { viewBox: logoDrawings.Kelms.viewBox, shapes: [{ d: logoDrawings.Kelms.d }] },
  VqLogoKelmsLeaf: { viewBox: '0 -28 47.5 47.5', shapes: [emblemAt(24.5, -13, 27, color), word] },
  VqLogoRewards: { viewBox: '0.2 0.8 63 15.9', shapes: [word, emblemAt(55.5, 9, 14, color)] },
  VqLogoRewardsV2: { viewBox: '-16 0.8 63 15.9', shapes: [emblemAt(-8, 9, 14, color), word] },
});
