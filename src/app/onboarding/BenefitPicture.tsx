/*
 * Draws the illustration of one benefit from SVG shapes in a 400 by 400 space. Small builders make
 * path strings or placed groups, the pictures table combines them by name, and BenefitPicture lays
 * the chosen group over a common backdrop and shadow.
 */
import { brandColors } from '@/brand/palette';
import { area, circle, emblemAt, red, stroke } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import {
  backdrop,
  GOLD,
  lit,
  oval,
  PAPER,
  paperCup,
  placed,
  shadow,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';

const BROWN = brandColors.coffeeBrown;

/**
 * Builds a closed path for a rectangle with rounded corners, clockwise from the end of the top
 * left corner. For card(128, 70, 144, 260, 22) it starts at 150,70 and the straight sides are 100
 * and 216 long. The radius must be at most half of the shorter side, or a side turns negative. At
 * exactly half, as in card(156, 262, 88, 26, 13), the upright sides are 0 and a pill results.
 */
const card = (x: number, y: number, width: number, height: number, radius: number) => {
  // The signs give the direction in which the quarter circle moves the pen, 1, 1 being right and
  // down.
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx * radius} ${dy * radius}`;
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return `M${x + radius} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`;
};

const point = [
  lit(GOLD, circle(0, 0, 15)),
  area(PAPER, 'm0-8 2.4 5 5.4.7-4 3.8 1 5.5L0 4.3-4.8 7l1-5.5-4-3.8 5.4-.7z'),
];
/**
 * The star coin is drawn around 0,0, so scaling leaves its centre at x, y.
 */
const pointAt = (x: number, y: number, scale: number) =>
  placed(point, `translate(${x} ${y}) scale(${scale})`);
/**
 * SVG applies the last transform first: the cup's point 200,366 moves to the origin, is scaled
 * there and lands at x,330, the height of the shadow. Cups of different sizes thus stand on one
 * line.
 */
const cupAt = (x: number, scale: number) =>
  placed(paperCup, `translate(${x} 330) scale(${scale}) translate(-200 -366)`);

const phone = [lit(BROWN, card(128, 70, 144, 260, 22)), area(PAPER, card(138, 84, 124, 232, 14))];

/**
 * The insets of 6 and 11 centre the squares of 22 and 12 in the one of 34.
 */
const marker = (x: number, y: number) =>
  card(x, y, 34, 34, 6) + card(x + 6, y + 6, 22, 22, 3) + card(x + 11, y + 11, 12, 12, 2);
const code =
  marker(156, 146) +
  marker(210, 146) +
  marker(156, 200) +
  card(202, 192, 16, 16, 2) +
  card(228, 200, 16, 12, 2) +
  card(210, 218, 24, 16, 2);

/**
 * The square reaches 46 to either side of 0,0, so a rotation in place turns it about its own
 * centre.
 */
const tile = (color: string, letter: string, place: string) =>
  placed([lit(color, card(-46, -46, 92, 92, 16)), stroke(PAPER, letter, 10)], place);

/**
 * Later shapes cover earlier ones, so the order within a list matters.
 */
const pictures = {
  kelmsRewards: [
    ...cupAt(200, 0.8),
    ...pointAt(304, 128, 2.4),
    ...pointAt(98, 170, 1.7),
    ...pointAt(300, 250, 1.3),
  ],
  birthdayOffer: [
    lit('#D9964A', oval(200, 268, 122, 62)),
    lit('#E8758A', oval(200, 248, 114, 52)),
    area('#A8622C', oval(200, 244, 34, 13)),
    stroke(PAPER, 'M116 246l14-6M150 276l14 4M238 278l14-6M276 244l10 8M246 216l14 2M146 220l12-4', 6),
    lit(red, card(189, 140, 22, 110, 6)),
    lit(GOLD, 'M200 76c26 30 20 54 0 54s-26-24 0-54z'),
  ],
  contestsGames: [
    ...tile(BROWN, 'M-16 20L0-20l16 40M-9 7H9', 'translate(104 278) rotate(-8)'),
    ...tile(red, 'M-13 0H2a10 10 0 0 0 0-20h-15v40H4a10 10 0 0 0 0-20', 'translate(200 268)'),
    ...tile(BROWN, 'M15-13a20 20 0 1 0 0 26', 'translate(296 278) rotate(8)'),
    ...pointAt(200, 140, 3.6),
  ],
  scanPay: [...phone, area(BROWN, code), area(red, card(156, 262, 88, 26, 13)), ...pointAt(290, 108, 2.2)],
  mobileOrders: [
    ...placed(
      [
        ...phone,
        area(red, circle(200, 176, 44)),
        emblemAt(200, 176, 52, PAPER),
        area(red, card(156, 262, 88, 26, 13)),
      ],
      'translate(-40 0)',
    ),
    ...cupAt(270, 0.56),
  ],
};

/**
 * The names follow from the table, so a new picture extends the type by itself.
 */
export type Benefit = keyof typeof pictures;

export const BenefitPicture = ({
  name,
  size,
  ...props
}: {
  name: Benefit;
  size: number;
  testID?: string;
}) => (
  <Box alignSelf="center">
    <Scene
      width={size}
      height={size}
      viewBox="0 0 400 400"
      shapes={[...backdrop, shadow(200, 330, 120), ...pictures[name]]}
      {...props}
    />
  </Box>
);
