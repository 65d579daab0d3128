/*
 * Composes the home page's scenes, the breakfast and bank card pictures, and two icons from shared
 * shapes. The shape lists run from back to front and are built once, when the module loads. The
 * components only pass a finished list to Scene with a size and a viewBox, so the coordinates in a
 * list must suit the viewBox it is shown in.
 */
import { createLineIcon } from '@/vq-design-system/src/components/icons/createLineIcon';
import { evenOdd, filled } from '@/vq-design-system/src/components/icons/drawing';
import { area, circle, emblemAt, red, stroke } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import {
  bag,
  doughnut,
  GOLD,
  lit,
  PAPER,
  paperCup,
  placed,
  type SceneShape,
  shadow,
  steam,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';

const SUNRISE = '#F8D9A8';
const LEAF = '#1B7446';
const DARK = '#3F2021';

/**
 * Stands first in each scene's list, so that it lies behind everything else.
 */
const glow = area(SUNRISE, circle(200, 210, 185));

/**
 * The mark uses the scene's coordinates, not the disc's, so it has to be drawn around 300, 110 to
 * land on the disc.
 */
const badge = (color: string, mark: string): SceneShape[] => [
  area(color, circle(300, 110, 62)),
  stroke(PAPER, mark, 15),
];
const tick = badge(LEAF, 'M272 112l20 20 36-42');

/**
 * The wheels and their hubs share the centres 126, 290 and 288, 290, so they have to be moved
 * together.
 */
const car: readonly SceneShape[] = [
  shadow(205, 322, 150),
  lit(
    red,
    'M62 236q0-24 30-30l34-66q6-12 20-12h96q14 0 22 12l42 62q48 8 48 44v32q0 12-12 12h-268q-12 0-12-12z',
  ),
  area('#CFE6EA', 'M124 204l26-54h42v54zM206 204v-54h36l36 54z'),
  area(DARK, circle(126, 290, 34) + circle(288, 290, 34)),
  area(PAPER, circle(126, 290, 13) + circle(288, 290, 13)),
  area(GOLD, circle(336, 242, 10)),
];

/**
 * The scale applies before the shift: the middle at x 200 becomes 180 and then 200 again, so the
 * smaller cup stays centred.
 */
const cup = placed([shadow(200, 368, 85), ...paperCup, steam('#B9793F')], 'translate(20 25) scale(.9)');

/**
 * For discover, the cup that was already placed moves another 50 to the left to make room for the
 * doughnut. Using satisfies keeps the exact keys, from which SceneName is derived.
 */
const scenes = {
  pickup: [glow, ...cup, ...tick],
  orderPlaced: [glow, ...bag, ...badge(red, 'M300 78v34l24 14')],
  preparingOrder: [glow, ...cup],
  enRoute: [glow, ...car],
  delivered: [glow, ...bag, ...tick],
  discover: [glow, ...placed(cup, 'translate(-50 0)'), ...placed(doughnut, 'translate(125 135) scale(.75)')],
} satisfies Record<string, readonly SceneShape[]>;

export type SceneName = keyof typeof scenes;

export const HomeScene = ({ name, size }: { name: SceneName; size: number }) => (
  <Scene width={size} height={size} viewBox="0 10 400 400" shapes={scenes[name]} />
);

const breakfast = [
  area(SUNRISE, 'M120 372a300 300 0 0 1 600 0z'),
  stroke('#E2AC72', 'M70 376h700', 12),
  ...placed(doughnut, 'translate(380 84) scale(.9)'),
  ...placed([...paperCup, steam('#B9793F')], 'translate(130 4)'),
];

export const OrderPicture = () => <Scene width={143} height={68} viewBox="0 0 840 400" shapes={breakfast} />;

const bankCard = [
  lit(red, 'M190 40h460q30 0 30 30v260q0 30-30 30h-460q-30 0-30-30v-260q0-30 30-30z'),
  lit(GOLD, 'M220 150h90v70h-90z'),
  stroke(PAPER, 'M226 296h190', 18),
  emblemAt(570, 160, 150, PAPER),
];

export const FinancialPicture = ({ height }: { height: number }) => (
  <Scene width={125} height={height} viewBox="120 20 600 360" shapes={bankCard} />
);

/**
 * The disc and the cross are one path, and the even-odd rule turns the cross into a hole. The
 * small circle in the icon below is cut out the same way.
 */
export const OrderCancelled = createLineIcon(
  'OrderCancelled',
  filled(
    evenOdd(
      `${circle(12, 12, 10)}M8.6 7.2L12 10.6l3.4-3.4 1.4 1.4-3.4 3.4 3.4 3.4-1.4 1.4-3.4-3.4-3.4 3.4-1.4-1.4 3.4-3.4-3.4-3.4z`,
    ),
  ),
);

export const OffersFilled = createLineIcon(
  'OffersFilled',
  filled(
    evenOdd(
      `M4 3h7.6l9.4 9.4a1.5 1.5 0 0 1 0 2.1L14.500 21a1.500 1.500 0 0 1-2.100 0L3 11.600V4a1 1 0 0 1 1-1z${circle(8, 8, 1.75)}`,
    ),
  ),
);
