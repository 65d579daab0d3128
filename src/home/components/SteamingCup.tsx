/*
 * Builds the cup from two discs, the shared cup shapes and white steam, listed from back to front.
 * The list is made once, when the module loads.
 */
import { brandColors } from '@/brand/palette';
import { area, circle } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import { paperCup, steam } from '@/vq-design-system/src/components/illustrations/sceneShapes';

const shapes = [
  area(brandColors.alwaysRedDark, circle(200, 250, 138)),
  area('#F8D9A8', circle(200, 250, 108)),
  ...paperCup,
  steam(brandColors.white),
];

/** The cup on the chain's red. */
export const SteamingCup = () => <Scene width={180} height={231} viewBox="40 0 312 400" shapes={shapes} />;
