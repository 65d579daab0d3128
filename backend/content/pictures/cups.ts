/*
 * Builds drinks and their trimmings as strings of SVG markup, joined in painting order, so that
 * what comes later in a sum covers what came before. The larger functions draw a whole vessel at
 * fixed coordinates and take colours and ready-made markup, while the small ones return pieces for
 * a caller to pass in. The mug picks its surface by name, and the glass turns its layers into a
 * gradient. Pieces meant for one vessel fit it by their numbers alone, so moving a vessel means
 * moving them too.
 */
import {
  at,
  BRAND,
  box,
  emblem,
  flat,
  inside,
  line,
  oval,
  pick,
  scatter,
  shadow,
  solid,
  steam,
  turned,
} from './svg.ts';

const CREAM = '#fff8ec';

/** A swirl of whipped cream, sitting on (x, y). */
const whippedCream = (x: number, y: number, width: number, topping = '') => {
  const w = width / 2;
  // Starts at x - half, runs straight for 2 * half - height between two round ends, and sags back
  // to the start. The minus signs are written into the text, so a negative size would give a
  // doubled sign and break the path.
  const layer = (cy: number, half: number, height: number) =>
    turned(
      `M${x - half} ${cy}c-${height * 0.5} -${height * 0.5} -${height * 0.2} -${height} ${height * 0.5} -${height}h${2 * half - height}c${height * 0.7} 0 ${height} ${height * 0.5} ${height * 0.5} ${height}q-${half} ${height * 0.45} -${half * 2} 0z`,
      CREAM,
    );
  // Lowest layer first, so that each one above overlaps it. For a width of 140 at y 96, w is 70:
  // the layers stand at 96, 72.2 and 51.2, and the curl starts at 34.4 and ends at 9.2.
  return (
    layer(y, w, w * 0.46) +
    layer(y - w * 0.34, w * 0.74, w * 0.42) +
    layer(y - w * 0.64, w * 0.46, w * 0.36) +
    turned(
      `M${x - w * 0.2} ${y - w * 0.88}q${w * 0.06} -${w * 0.3} ${w * 0.3} -${w * 0.36}q-${w * 0.04} ${w * 0.22} ${w * 0.1} ${w * 0.36}z`,
      CREAM,
    ) +
    topping
  );
};

/** Coffee to take away: a paper cup with a lid, a sleeve and the brand on it. */
export const paperCup = ({ sleeve = BRAND.red, cup = CREAM, lid = '#fffdf8' } = {}) =>
  shadow(206, 366, 120) +
  turned('M122 122h156l-20 232q-2 12 -14 12h-88q-12 0 -14 -12z', cup) +
  turned('M128 186h144l-9.500 108h-125z', sleeve) +
  emblem(200, 240, 72, CREAM) +
  turned('M112 104q0 -8 8 -8h160q8 0 8 8v14q0 8 -8 8h-160q-8 0 -8 -8z', lid) +
  turned('M126 96l7 -24q2 -8 10 -8h114q8 0 10 8l7 24z', lid) +
  flat(oval(232, 71, 12, 3.5), BRAND.brown, 0.55) +
  steam(200, 54);

/**
 * A new name here also needs an entry in the surfaces of the mug, or the Record there fails to
 * compile.
 */
type Art = 'heart' | 'foam' | 'cream' | 'plain' | 'leaf';

const heart = (x: number, y: number, colour: string) =>
  flat(
    `M${x} ${y + 22}c-46 -12 -66 -34 -36 -42c18 -5 32 3 36 11c4 -8 18 -16 36 -11c30 8 10 30 -36 42z`,
    colour,
  ) + line(`M${x - 21} ${y - 4}q21 12 42 0`, '#c58d58', 3, 0.55);

/**
 * Four pairs of leaflets, each 11 higher and 7 narrower per side than the last: half widths 34,
 * 27, 20 and 13. A step of 5 would make 34 - 35 = -1 and put two minus signs in the path, so more
 * leaflets need smaller decrements.
 */
const fern = (x: number, y: number, colour: string) =>
  [0, 1, 2, 3]
    .map((step) =>
      flat(
        `M${x} ${y + 24 - step * 11}c-${42 - step * 8} -2 -${46 - step * 9} -14 -${34 - step * 7} -14c16 0 28 4 ${34 - step * 7} 9c6 -5 18 -9 ${34 - step * 7} -9c12 0 8 12 -${34 - step * 7} 14z`,
        colour,
      ),
    )
    .join('') + line(`M${x} ${y + 26}v-50`, '#c58d58', 2.5, 0.7);

/** A drink served in a cup with a saucer, seen from a little above. */
export function mug({
  cup = '#fffaf1',
  band = BRAND.red,
  drink,
  art = 'plain',
  extra = '',
}: {
  cup?: string;
  band?: string;
  /**
   * A colour, not markup; it fills the oval that the art then lies on.
   */
  drink: string;
  art?: Art;
  /**
   * Painted last, so it can cross the rim. It uses the mug's own coordinates, where the drink is
   * centred on (190, 164).
   */
  extra?: string;
}): string {
  // All five are built on each call, and one is used.
  const surfaces: Record<Art, string> = {
    plain: line('M120 158q44 22 96 20', '#ffffff', 5, 0.35),
    heart: heart(190, 164, '#fff3df'),
    leaf: fern(190, 166, '#fff3df'),
    foam:
      flat(oval(190, 164, 92, 29), '#fff3df') +
      flat(oval(196, 168, 60, 16), '#f3dcbc') +
      scatter(4, 26, { x: 194, y: 166, rx: 56, ry: 14 })
        .map((spot) => flat(oval(spot.x, spot.y, 2.6, 1.6), '#8a4f2a', 0.75))
        .join(''),
    cream: whippedCream(190, 176, 150),
  };
  // The saucer and handle come before the body, which hides the ends of the handle. A stroke of 25
  // under one of 19 gives the handle its edge. The drink is smaller than the rim oval, which
  // leaves a ring of cup 11 wide at the sides, 9 at the back and 5 at the front.
  return (
    shadow(200, 350, 168, 30) +
    turned(oval(196, 334, 150, 28), cup) +
    flat(oval(196, 329, 112, 17), '#4a1a08', 0.1) +
    line('M296 196c56 -10 62 66 -16 74', '#e2cdb4', 25) +
    line('M296 194c52 -8 56 62 -14 70', cup, 19) +
    turned('M76 162c0 96 22 166 74 170h80c52 -4 74 -74 74 -170z', cup) +
    inside(
      'M76 162c0 96 22 166 74 170h80c52 -4 74 -74 74 -170z',
      flat('M60 232q130 34 260 0v22q-130 34 -260 0z', band, 0.92),
    ) +
    turned(oval(190, 162, 114, 40), cup) +
    flat(oval(190, 164, 103, 33), drink) +
    inside(oval(190, 164, 103, 33), flat('M80 120h220v26q-110 -22 -220 0z', '#4a1a08', 0.25)) +
    surfaces[art] +
    extra
  );
}

/** A teabag's string and tag over the rim. */
export const teaTag = (colour: string) =>
  line('M120 176q-14 24 -10 62', '#fffdf6', 3) +
  at(
    { x: 110, y: 252, turn: -6 },
    solid(box(-15, -16, 30, 34, 4), colour) + flat('M0 -7c10 5 8 15 0 18c-8 -3 -10 -13 0 -18z', '#fffdf6'),
  );

/**
 * Drawn around (0, 0), so that the cube turns about its middle. At size 40 the highlight runs from
 * (-13, 11) up to (-13, -11) and right to (7, -11); a size of 20 or less would leave no run to the
 * right.
 */
const ice = (x: number, y: number, turn: number, size = 40) =>
  at(
    { x, y, turn },
    flat(box(-size / 2, -size / 2, size, size, 8), '#ffffff', 0.42) +
      line(`M${-size / 2 + 7} ${size / 2 - 9}v${-size + 18}h${size - 20}`, '#ffffff', 4, 0.75),
  );

interface Glass {
  /** From the bottom up, with the height at which each ends (0 to 1). */
  layers: readonly [colour: string, end: number][];
  iced?: boolean;
  /** What rises out of the cup, and what sits on its rim. */
  top?: string;
  /**
   * Added after the rim, whereas top goes in before it and has its foot covered.
   */
  garnish?: string;
  /**
   * A colour, unlike the markup fields around it.
   */
  straw?: string;
  /**
   * Clipped to the inside of the cup and painted over the ice.
   */
  drops?: string;
}

/**
 * Used twice: as the pale cup behind the drink, and as the gloss over it, which needs a gradient
 * with the id round in the same SVG.
 */
const GLASS = 'M120 92h160l-20 254q-2 16 -18 16h-84q-16 0 -18 -16z';
const FILL = { top: 112, bottom: 352 };

/** A cold drink in a clear cup. */
export function glass({
  layers,
  iced = true,
  top = '',
  garnish = '',
  straw = BRAND.red,
  drops = '',
}: Glass): string {
  // SVG counts y downwards, so a share of 0 gives 352, 0.5 gives 232 and 1 gives 112.
  const heightOf = (share: number) => FILL.bottom - (FILL.bottom - FILL.top) * share;
  const stops = layers
    .map(([colour, end], index) => {
      // A layer starts where the one before it ends, so the ends must rise through the list.
      const start = layers[index - 1]?.[1] ?? 0;
      // Each colour holds steady from 0.07 after its start to 0.07 before its end, and neighbours
      // blend in between. With ends 0.62 and 0.94 the first holds from 0.07 to 0.55 and the second
      // from 0.69 to 0.87. Past its last stop the final colour carries on to the top. In a layer
      // thinner than 0.14 the stops would cross, and SVG lifts the second to the first.
      return `<stop offset="${Math.min(1, start + 0.07)}" stop-color="${colour}"/><stop offset="${Math.max(start, end - 0.07)}" stop-color="${colour}"/>`;
    })
    .join('');
  // Drops the # of each colour, which would upset the url reference. The ends are not part of the
  // id, so glasses of the same colours on one page should have the same ends.
  const id = `drink${layers.map(([colour]) => colour.slice(1)).join('')}`;
  const cubes = [
    ice(160, 142, 12),
    ice(212, 134, -18, 44),
    ice(248, 158, 20, 34),
    ice(184, 186, 34, 38),
    ice(232, 206, -8, 40),
    ice(160, 236, -14, 34),
  ].join('');
  // The straw comes first, so that the cup and the drink cover its lower part. The rectangle is
  // wider than the cup and gets its slanted sides from the clip.
  return (
    shadow(204, 362, 108) +
    line('M222 130l33 -106', '#4a1a08', 15, 0.15) +
    line('M220 130l33 -106', straw, 13) +
    line('M217 128l32 -102', '#ffffff', 3, 0.5) +
    flat(GLASS, '#e9f1f2', 0.75) +
    `<linearGradient id="${id}" x1="0" y1="1" x2="0" y2="0">${stops}</linearGradient>` +
    inside(
      'M124 92h152l-20 250q-2 12 -16 12h-80q-14 0 -16 -12z',
      `<rect x="110" y="${heightOf(1)}" width="180" height="${heightOf(0) - heightOf(1)}" fill="url(#${id})"/>` +
        (iced ? cubes : '') +
        drops +
        flat(oval(200, FILL.top, 78, 9), '#ffffff', 0.35),
    ) +
    `<path d="${GLASS}" fill="url(#round)" opacity=".8"/>` +
    line('M142 130l14 186', '#ffffff', 8, 0.5) +
    top +
    turned('M112 88q0 -7 7 -7h162q7 0 7 7v5q0 7 -7 7h-162q-7 0 -7 -7z', '#f4fafa') +
    garnish
  );
}

/**
 * The foot at y 96 lies within the rim of the glass, which spans 81 to 100.
 */
export const domeOfCream = (drizzle = '') => whippedCream(200, 96, 140) + drizzle;

/**
 * Drawn to fit the three layers of the dome; the lines start at y 92, 68 and 46.
 */
export const caramelLines = (colour: string) =>
  line('M150 92q20 14 40 0t40 0t24 -2', colour, 6) +
  line('M160 68q16 12 34 0t36 0', colour, 6) +
  line('M178 46q12 8 26 0', colour, 5);

/**
 * Fixes the colours first and returns a function that places the slice. Eight wedges 45 degrees
 * apart start 3 away from the centre, which keeps pale gaps between them.
 */
const citrusSlice =
  (peel: string, flesh: string) =>
  (x: number, y: number, turn = 0, size = 1) =>
    at(
      { x, y, turn },
      `<g transform="scale(${size})">${solid(oval(0, 0, 34), peel)}${flat(oval(0, 0, 29), '#fff6df')}${[0, 45, 90, 135, 180, 225, 270, 315].map((angle) => `<path transform="rotate(${angle})" d="M0 -3L-9 -24q9 -5 18 0z" fill="${flesh}"/>`).join('')}</g>`,
    );

export const lemonSlice = citrusSlice('#f7c938', '#fbdc62');
export const orangeSlice = citrusSlice('#ee7612', '#f78f1e');

/**
 * The origin is the foot of the stick, so it leans from (x, y).
 */
export const cinnamonStick = (x: number, y: number, turn: number) =>
  at({ x, y, turn }, turned(box(-11, -120, 22, 120, 5), '#9a4f24') + line('M-2 -116v112', '#5f2c12', 3, 0.7));

/**
 * The flattening wraps the finished star, so a petal of 40 pointing up shrinks to 22 while one
 * pointing sideways keeps its length.
 */
export const starAnise = (x: number, y: number) =>
  `<g transform="translate(${x} ${y}) scale(1 .55)">${[0, 45, 90, 135, 180, 225, 270, 315]
    .map((turn) =>
      at(
        { x: 0, y: 0, turn },
        flat('M0 0q-13 -22 0 -40q13 18 0 40z', '#5f2c12') + flat(oval(0, -22, 3, 6), '#d9a566'),
      ),
    )
    .join('')}</g>`;

export const strawberry = (x: number, y: number, turn = 0, size = 1) =>
  at(
    { x, y, turn },
    `<g transform="scale(${size})">${solid('M0 34c-24 -10 -36 -34 -28 -48c6 -12 20 -12 28 -8c8 -4 22 -4 28 8c8 14 -4 38 -28 48z', '#dd2f3d')}${scatter(
      9,
      12,
      { x: 0, y: 0, rx: 20, ry: 22 },
    )
      .map((spot) => flat(oval(spot.x, spot.y, 1.7, 2.6), '#ffd9a0'))
      .join('')}${flat('M0 -20l-20 -7q10 -8 18 -3l2 -9l4 9q10 -4 17 4z', '#5f9a3c')}</g>`,
  );

/**
 * The leaf grows from its stem at the origin, so two calls with nearby points and different turns
 * make a sprig.
 */
export const mintLeaf = (x: number, y: number, turn: number, size = 1) =>
  at(
    { x, y, turn },
    `<g transform="scale(${size})">${solid('M0 0c-4 -22 14 -38 40 -36c4 24 -14 42 -40 36z', '#5fa052')}${line('M4 -4l26 -24', '#3d7a38', 2.5, 0.7)}</g>`,
  );

/** Small drinks that come packed. */
export const bottle = ({ drink, cap, label }: { drink: string; cap: string; label: string }) =>
  shadow(204, 370, 84) +
  turned(
    'M172 74h56v26c0 22 34 30 34 70v174q0 22 -22 22h-80q-22 0 -22 -22v-174c0 -40 34 -48 34 -70z',
    drink,
  ) +
  turned(box(164, 38, 72, 38, 8), cap) +
  turned('M138 196h124v104h-124z', CREAM) +
  label +
  line('M154 168q2 -26 16 -40', '#ffffff', 9, 0.55);

/**
 * The accent band starts and ends exactly on the sides, at x 130 and 270, and so needs no clip.
 * Bubbles have a radius of 3, 5 or 7.
 */
export const can = (colour: string, accent: string) =>
  shadow(204, 366, 90) +
  turned('M140 74h120l10 22v236l-12 30h-116l-12 -30v-236z', colour) +
  turned('M140 74q60 -18 120 0l-4 10q-56 12 -112 0z', '#d8dde0') +
  turned('M130 332h140l-12 30q-58 10 -116 0z', '#c7ced2') +
  flat('M130 180q70 34 140 -10v84q-70 40 -140 10z', accent, 0.9) +
  scatter(6, 22, { x: 200, y: 220, rx: 56, ry: 92 })
    .map((spot) => flat(oval(spot.x, spot.y, 3 + pick([0, 2, 4], spot.place)), '#ffffff', 0.5))
    .join('') +
  emblem(200, 224, 64, CREAM);

/** A carton with a spout for a whole table. */
export const carafe = () =>
  shadow(214, 358, 158, 26) +
  turned('M96 150l44 -54h140l30 54v192q0 10 -10 10h-194q-10 0 -10 -10z', '#e9cfa8') +
  flat('M96 150h214l-30 -54h-140z', '#f5e2c4') +
  line('M160 96q44 -52 96 0', BRAND.brown, 10) +
  turned('M96 214h214v76h-214z', BRAND.red) +
  emblem(204, 252, 58, CREAM) +
  turned('M62 292h40v24h-18v16h-22z', BRAND.brown) +
  `<g transform="translate(6 208) scale(.42)">${turned('M122 122h156l-20 232q-2 12 -14 12h-88q-12 0 -14 -12z', CREAM)}${turned('M128 186h144l-9.500 108h-125z', BRAND.red)}${flat(oval(200, 122, 78, 16), '#5b2f1a')}</g>`;
