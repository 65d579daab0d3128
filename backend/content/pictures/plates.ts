/*
 * Puts together the SVG markup of sandwiches, wraps, bowls and snacks from the shapes in `svg.ts`.
 * What is written later covers what came before, so the joined strings run from back to front.
 * `sandwich` piles entries of `layers` on a bread from `breads`; small pieces such as `cube` are
 * drawn about the origin so that `bits` can strew them over a bowl. The functions return bare
 * shapes whose shading points at the gradients in `DEFS` by id, so the surrounding document has to
 * contain those.
 */
import { wavy } from './bakery.ts';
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
  turned,
} from './svg.ts';

/** One storey of a sandwich: how much it lifts the next one, and how it looks with its top at y. */
interface Layer {
  /**
   * Only the step up to the next layer; the drawing may hang lower. Pesto lifts by 6, but its
   * frill reaches about 15 below y, over the layer beneath.
   */
  height: number;
  draw(y: number): string;
}

/**
 * The sides of the filling before `sandwich` stretches it: 248 apart and centred on x = 200, the
 * point that the stretching leaves in place.
 */
const LEFT = 76;
const RIGHT = 324;
const WIDTH = RIGHT - LEFT;

/** A leafy or folded edge: a solid band with a frill that hangs below it. */
const edge = (y: number, count: number, depth: number, from = LEFT - 6, to = RIGHT + 6) => {
  const step = (to - from) / count;
  // The frill runs from right to left, as the path stands at `to` after the band. Each scallop
  // ends one `step` further left at the same height, so the last ends below `from` and `z` closes
  // the side.
  const frill = Array.from({ length: count }, (_, index) => {
    // Even scallops hang lower than odd ones. A curve with both handles at `drop` reaches three
    // quarters of it: a depth of 20 puts the handles at 22 and 15, and the scallops hang 16.5 and
    // 11.25.
    const drop = depth * (index % 2 ? 0.75 : 1.1);
    return `c${-step * 0.1} ${drop} ${-step * 0.9} ${drop} ${-step} 0`;
  });
  return `M${from} ${y}h${to - from}v${depth * 0.5}${frill.join('')}z`;
};

/**
 * `satisfies` checks each entry yet keeps the keys, so `sandwich` accepts just these names.
 */
const layers = {
  swiss: {
    height: 9,
    // Lifts by 9, but two corners hang down to y + 37 and y + 31 and so fold over what lies
    // beneath.
    draw: (y: number) =>
      solid(`M${LEFT - 2} ${y}h${WIDTH + 6}l-22 13h-54l-26 24l-28 -24h-80l-20 18l-18 -18z`, '#fbe08a'),
  },
  lettuce: {
    height: 13,
    draw: (y: number) =>
      solid(edge(y - 2, 9, 20, LEFT - 12, RIGHT + 12), '#7cb342') +
      line(`M${LEFT} ${y + 6}h${WIDTH}`, '#b5d96e', 4, 0.8),
  },
  tomato: {
    height: 16,
    // Three slices of 80 at a pitch of 82 run from x = 80 to 324, which is RIGHT. The corner
    // radius of 9 must stay within half the height of 19, or `box` would draw its sides backwards.
    draw: (y: number) =>
      [0, 1, 2]
        .map(
          (index) =>
            turned(box(LEFT + 4 + index * 82, y, 80, 19, 9), '#e0392f') +
            line(`M${LEFT + 16 + index * 82} ${y + 6}h52`, '#ff8a73', 4, 0.8),
        )
        .join(''),
  },
  bacon: {
    height: 15,
    draw: (y: number) => {
      // `t` mirrors the curve before it, so each repeat is a hump and a dip, 60 wide. Four of them
      // lead from x = 68 to 308, and the last curve ends at 326.
      const wave = `M${LEFT - 8} ${y + 9}${'q15 -17 30 0t30 0'.repeat(4)}q10 -8 18 0`;
      return line(wave, '#a53324', 17) + line(wave, '#f3b79a', 5) + line(wave, '#7c2118', 2, 0.4);
    },
  },
  turkey: {
    height: 30,
    // The lowest fold comes first, so each higher one covers its top. The folds gain scallops and
    // get narrower: 6 from 70 to 328, 7 from 74 to 323, 8 from 78 to 318.
    draw: (y: number) =>
      [18, 9, 0]
        .map((drop, index) =>
          solid(
            edge(y + drop, 6 + index, 15, LEFT - 6 + index * 4, RIGHT + 4 - index * 5),
            pick(['#eebb95', '#f4cfb0', '#e6ac85'], index),
          ),
        )
        .join(''),
  },
  chicken: {
    height: 32,
    draw: (y: number) =>
      turned(
        `M${LEFT + 2} ${y + 18}q6 -20 54 -17q60 -7 100 0q70 -6 84 16q2 20 -30 19h-176q-34 0 -32 -18z`,
        '#e6b06a',
      ) + [120, 162, 204, 246, 286].map((x) => line(`M${x} ${y + 4}l-13 27`, '#8a4a1f', 6, 0.7)).join(''),
  },
  pesto: { height: 6, draw: (y: number) => solid(edge(y, 8, 11), '#5c8f2f') },
  mayo: { height: 5, draw: (y: number) => solid(edge(y, 7, 9), '#fff6dc') },
  peppers: {
    height: 13,
    // Strips of 64 at a pitch of 62 overlap by 2, so no gap opens between them.
    draw: (y: number) =>
      [0, 1, 2, 3]
        .map((index) => turned(box(LEFT + index * 62, y, 64, 15, 7), pick(['#d93a2b', '#f0a12c'], index)))
        .join(''),
  },
} satisfies Record<string, Layer>;

/**
 * `bottom` is drawn downwards from y and `top` upwards, apart from a small overlap below y that
 * hides the joint.
 */
interface Bread {
  bottom: Layer;
  top(y: number): string;
}

/**
 * Two curves meet at the peak, at x = 200 and `height` above y. The underside goes down to y + 10
 * and covers the upper edge of the filling.
 */
const dome = (y: number, height: number, colour: string) =>
  `${solid(`M${LEFT - 6} ${y}c-4 -${height * 0.7} 50 -${height} ${WIDTH / 2 + 6} -${height}s${WIDTH / 2 + 10} ${height * 0.3} ${WIDTH / 2 + 6} ${height}q0 10 -12 10h-${WIDTH - 12}q-12 0 -12 -10z`, colour)}${line(`M${LEFT + 6} ${y + 2}h${WIDTH - 12}`, '#fbe6bf', 9)}${line(`M${LEFT + 26} ${y - height * 0.56}q22 -${height * 0.28} 62 -${height * 0.3}`, '#ffffff', 9, 0.5)}`;

const slice = (colour: string, crust: string): Bread => ({
  bottom: {
    height: 32,
    // The crust is 34 deep though the layer counts as 32, so on the ground line of 300 it ends at
    // 302.
    draw: (y) =>
      turned(box(LEFT - 8, y, WIDTH + 16, 34, 12), crust) + turned(box(LEFT, y, WIDTH, 25, 8), colour),
  },
  top: (y) =>
    turned(box(LEFT - 8, y - 34, WIDTH + 16, 38, 14), crust) +
    turned(box(LEFT, y - 20, WIDTH, 22, 8), colour) +
    line(`M${LEFT + 14} ${y - 27}h120`, '#ffffff', 5, 0.5),
});

const breads = {
  ciabatta: {
    bottom: {
      height: 36,
      draw: (y: number) =>
        turned(box(LEFT - 10, y, WIDTH + 20, 40, 14), '#deae6b') +
        line(`M${LEFT} ${y + 6}h${WIDTH}`, '#fdf0d4', 10),
    },
    top: (y: number) =>
      dome(y, 52, '#e2b271') +
      [130, 176, 222, 268].map((x) => line(`M${x} ${y - 40}l-12 26`, '#9c6128', 7, 0.5)).join(''),
  },
  sourdough: slice('#fbe7c2', '#b8712c'),
  toast: slice('#e9b563', '#a8611f'),
} satisfies Record<string, Bread>;

/** Stretches a sandwich upwards. */
const TALL = 1.34;

/** A sandwich from the side; the filling is named from the bottom up. */
export function sandwich(
  bread: keyof typeof breads,
  filling: readonly (keyof typeof layers)[],
  pickSeen = false,
): string {
  const { bottom, top } = breads[bread];
  const ground = 300;
  // The upper edge of the pile so far; it shrinks as the pile grows. Turkey, swiss and lettuce on
  // toast give 300 - 32 = 268, then 238, 229 and 216, where the top bread sits. With no filling
  // the breads meet at 268.
  let y = ground - bottom.height;
  const storeys = [bottom.draw(y)];
  for (const name of filling) {
    y -= layers[name].height;
    storeys.push(layers[name].draw(y));
  }
  // Goes before the top bread in the drawing: the stick's lower end at y - 30 lies within a slice
  // that reaches up to y - 34, so the bread hides it.
  const stick = pickSeen
    ? line(`M200 ${y - 30}v-62`, '#caa26a', 6) +
      solid(oval(200, y - 92, 13), '#7c9a3a') +
      flat(oval(204, y - 89, 4), '#c8102e')
    : '';
  const drawing = shadow(206, ground + 6, 172, 20) + storeys.join('') + stick + top(y);
  // Stretches about x = 200 and brings the ground to 300 * 1.34 - 66 = 336. This also limits the
  // pile: with the pick the drawing reaches up to y - 105, which leaves the grid once y falls
  // below about 154. On a slice the filling heights may therefore add up to about 113.
  return `<g transform="translate(${200 - 200 * 1.12} ${336 - ground * TALL}) scale(1.12 ${TALL})">${drawing}</g>`;
}

/**
 * One half, drawn about its own middle so that `wrap` can move and tilt it. The sleeve and the cut
 * face come after the roll because they cover its lower part and upper end. `filling` holds
 * colours used in turn and needs at least one. Two seeds are used up, `seed` and the next, so 4
 * and 9 give the halves four different patterns.
 */
const wrapHalf = (tortilla: string, filling: readonly string[], seed: number) => {
  const roll = 'M-58 -96c0 -22 116 -22 116 0v178q0 24 -58 24t-58 -24z';
  return (
    turned(roll, tortilla) +
    inside(
      roll,
      scatter(seed, 16, { x: 0, y: 0, rx: 56, ry: 92 })
        .map((spot) => flat(oval(spot.x, spot.y, 8, 5), '#a9692c', 0.32))
        .join(''),
    ) +
    turned('M-60 6q60 22 120 0v78q0 26 -60 26t-60 -26z', '#fffaf0') +
    line('M-54 24q54 20 108 0M-54 60q54 20 108 0', BRAND.red, 4, 0.55) +
    turned(oval(0, -96, 59, 31), tortilla) +
    flat(oval(0, -96, 49, 24), '#5e7f2d') +
    scatter(seed + 1, 26, { x: 0, y: -96, rx: 42, ry: 19 })
      .map((spot) => at(spot, solid(box(-9, -6, 18, 12, 4), pick(filling, spot.place))))
      .join('')
  );
};

/** Two halves of a rolled tortilla, cut faces up. */
export const wrap = (filling: readonly string[], tortilla = '#efcf98') =>
  shadow(206, 330, 150, 28) +
  at({ x: 262, y: 214, turn: 15 }, wrapHalf(tortilla, filling, 4)) +
  at({ x: 146, y: 220, turn: -13 }, wrapHalf(tortilla, filling, 9));

/** A bowl from a little above. */
export const bowl = ({
  ware = '#fffaf1',
  band = BRAND.red,
  content,
  topping = '',
}: {
  ware?: string;
  band?: string;
  /**
   * The paint of the surface, unlike `topping`, which is finished markup.
   */
  content: string;
  /**
   * May rise above the rim, up to y = -60. Below y = 180 it is cut along the front of the content,
   * whose lowest point is y = 236, so nothing spills over the ware.
   */
  topping?: string;
}) => {
  // The upper ends, x = 42 and 358, are those of the rim oval, 200 ± 158; the two have to change
  // together.
  const body = 'M42 176c4 104 66 160 112 164h92c46 -4 108 -60 112 -164z';
  return (
    shadow(204, 346, 138, 24) +
    turned(body, ware) +
    inside(body, flat('M20 232q180 52 360 0v15q-180 52 -360 0z', band, 0.92)) +
    turned(oval(200, 176, 158, 66), ware) +
    flat(oval(200, 180, 143, 56), content) +
    inside(
      oval(200, 180, 143, 56),
      flat('M40 100h320v44q-160 -30 -320 0z', '#4a1a08', 0.22) + flat(oval(150, 166, 92, 26), '#ffffff', 0.1),
    ) +
    inside(`M0 -60h400v240h-56a143 56 0 0 1 -286 0h-58z`, topping)
  );
};

/**
 * Smaller than the content oval of 143 by 56, so that pieces centred here keep off the rim.
 */
const SOUP = { x: 200, y: 180, rx: 112, ry: 38 };

/**
 * Sorting by y draws the far pieces first, so nearer ones overlap them. The kind follows `place`,
 * numbered before the sorting, so the order of drawing does not change which spot gets which kind.
 */
export const bits = (kinds: readonly string[], count = 16, seed = 2) =>
  scatter(seed, count, SOUP)
    .sort((a, b) => a.y - b.y)
    .map((spot) => at(spot, pick(kinds, spot.place)))
    .join('');

/**
 * (x, y) is where the three leaves join; each is drawn upwards from there, 44 long, and then
 * turned about that point.
 */
export const basil = (x: number, y: number) =>
  at(
    { x, y, turn: 0 },
    [-70, -10, 48]
      .map((turn) =>
        at(
          { x: 0, y: 0, turn },
          solid('M0 0c-16 -10 -14 -34 4 -44c18 14 16 36 -4 44z', '#4f9440') +
            line('M1 -4l2 -30', '#2f6d2c', 2.5, 0.7),
        ),
      )
      .join(''),
  );

export const creamSwirl = (colour = '#fff6e3') =>
  line('M120 176c12 -28 122 -36 152 -8c22 26 -60 48 -98 30c-24 -16 34 -34 58 -18', colour, 10, 0.92);

/**
 * Centred on the origin because `at` turns a drawing about that point; off centre, it would swing
 * away from its spot.
 */
export const cube = (colour: string, size = 20) => solid(box(-size / 2, -size / 2, size, size, 5), colour);
export const bean = (colour: string) =>
  solid('M-15 2c0 -14 28 -16 30 -2c0 12 -10 12 -15 8c-6 4 -15 4 -15 -6z', colour);
export const noodle = (colour: string) => line('M-32 4q16 -22 32 0t32 -2', colour, 8);
export const leaf = (colour: string) =>
  solid(wavy(0, 0, 26, 19, 6, 0.16, 3), colour) + line('M-18 4l34 -6', '#ffffff', 2.5, 0.4);
export const berry = (colour: string) =>
  solid(oval(0, 0, 12), colour) + flat(oval(-4, -4, 3), '#ffffff', 0.7);
/**
 * Flattened as if seen at a slant: a size of 20 gives an oval of 20 by 15.6 with an inner one of
 * 13.6 by 10.
 */
export const round = (colour: string, inner: string, size = 20) =>
  solid(oval(0, 0, size, size * 0.78), colour) + flat(oval(0, 0, size * 0.68, size * 0.5), inner, 0.85);
export const macaroni = () =>
  line('M-17 8a18 16 0 0 1 33 -2', '#f3b43c', 15) + line('M-14 4a16 14 0 0 1 22 -8', '#ffe08a', 4, 0.9);

/** Layers in a clear cup. */
export const parfait = () => {
  const cup = 'M112 104h176l-24 230q-2 16 -20 16h-88q-18 0 -20 -16z';
  // Each row is 90 deep and wider than the cup. The next row covers its lower part, so rows go
  // from top to bottom and may start at most 90 apart; the clip trims the sides.
  const row = (y: number, colour: string) => flat(`M90 ${y}q55 -12 110 0t110 0v90h-220z`, colour);
  return (
    shadow(206, 352, 106) +
    inside(
      cup,
      row(96, '#fffaf0') +
        row(160, '#c98b45') +
        scatter(4, 40, { x: 200, y: 182, rx: 92, ry: 14 })
          .map((spot) =>
            at(spot, flat(oval(0, 0, 7, 4), pick(['#e6b06a', '#9a5e28', '#f1cf93'], spot.place))),
          )
          .join('') +
        row(206, '#fffaf0') +
        row(258, '#d8344a') +
        row(296, '#fffaf0'),
    ) +
    `<path d="${cup}" fill="url(#round)" opacity=".85"/>` +
    line('M132 130l16 190', '#ffffff', 8, 0.65) +
    solid('M104 112q10 -38 96 -40t96 40q-90 22 -192 0z', '#fffdf6') +
    scatter(3, 24, { x: 206, y: 96, rx: 74, ry: 15 })
      .map((spot) =>
        at(spot, solid(box(-9, -6, 18, 11, 4), pick(['#d39a52', '#b5742f', '#edc583'], spot.place))),
      )
      .join('')
  );
};

export const avocadoToast = () =>
  shadow(206, 316, 170, 34) +
  solid(
    'M60 156c-28 -54 40 -84 82 -72c40 -18 96 -14 124 2c54 -12 96 34 66 80l-8 116q-4 22 -28 22h-196q-24 0 -28 -22z',
    '#a8611f',
  ) +
  solid(
    'M74 152c-18 -40 34 -62 70 -52c38 -16 88 -12 114 2c44 -8 76 26 54 62l-8 108q-2 18 -20 18h-178q-18 0 -20 -18z',
    '#eabf7c',
  ) +
  solid(wavy(194, 196, 108, 84, 9, 0.05, 6), '#9dbf4c') +
  line(
    'M112 176q40 -30 78 -6t92 -14M110 214q50 -24 90 0t86 -12M130 246q40 -16 74 2t64 -10',
    '#c9dc80',
    9,
    0.85,
  ) +
  [
    [136, 170, 20],
    [196, 148, -10],
    [252, 178, 30],
    [166, 226, 0],
    [232, 232, 40],
  ]
    .map(([x = 0, y = 0, turn = 0]) => at({ x, y, turn }, round('#d62f57', '#fff2f2', 23)))
    .join('') +
  scatter(8, 26, { x: 196, y: 196, rx: 92, ry: 68 })
    .map((spot) => at(spot, flat(box(-4, -2, 8, 4, 1), pick(['#b3261e', '#3b2418'], spot.place))))
    .join('');

export const hashBrowns = () => {
  // `x` is also the seed of the flakes, so the two patties differ, and moving one sideways
  // rearranges its flakes. The darker box lies 8 lower and shows as the edge.
  const patty = (x: number, y: number, turn: number) =>
    at(
      { x, y, turn },
      solid(box(-104, -48, 208, 104, 46), '#b06a22') +
        solid(box(-104, -56, 208, 104, 46), '#e0a03f') +
        scatter(x, 66, { x: 0, y: -4, rx: 92, ry: 40 })
          .map((spot) =>
            at(spot, line('M-10 0h20', pick(['#f6cd78', '#c27c28', '#edb654'], spot.place), 5, 0.9)),
          )
          .join(''),
    );
  return shadow(206, 318, 168, 30) + patty(226, 166, 16) + patty(180, 238, -9);
};

const pouch = (colour: string) =>
  turned('M92 196h216l-28 148q-3 14 -18 14h-124q-15 0 -18 -14z', colour) + emblem(200, 278, 92, BRAND.cream);

/**
 * Five wedges behind, then four in front, then the pouch. The middle one at the back ends near 106
 * + 66 = 172, above the pouch's edge at 196, so the front row has to stand before it.
 */
export const wedges = () =>
  shadow(206, 358, 118) +
  [
    [112, 150, -28],
    [150, 122, -14],
    [200, 106, 2],
    [250, 120, 14],
    [290, 152, 30],
    [134, 178, -18],
    [178, 158, -4],
    [226, 160, 8],
    [268, 180, 20],
  ]
    .map(([x = 0, y = 0, turn = 0], index) =>
      at(
        { x, y, turn },
        solid('M-24 66l-4 -128q2 -16 14 -16q26 4 40 22l-4 122z', '#b5691f') +
          solid('M-20 66l-2 -126q20 0 34 20l-4 106z', pick(['#f4c667', '#f0ba55'], index)) +
          scatter(index, 8, { x: -4, y: 0, rx: 12, ry: 50 })
            .map((spot) => flat(oval(spot.x, spot.y, 2.4), '#b3401c', 0.7))
            .join(''),
      ),
    )
    .join('') +
  pouch(BRAND.red);

/**
 * The emblem, 68 high about y = 128, ends at 162 and so clears the pale panel that begins at 176.
 */
export const chips = () =>
  shadow(206, 366, 118) +
  turned('M102 54q98 18 196 0l10 296q-108 22 -216 0z', '#2f5d62') +
  line('M104 70q96 16 192 0M96 336q104 18 208 0', '#ffffff', 5, 0.4) +
  turned('M98 176h206l3 96h-212z', BRAND.cream) +
  [
    [150, 226, -20],
    [204, 214, 10],
    [254, 232, 34],
  ]
    .map(([x = 0, y = 0, turn = 0]) =>
      at(
        { x, y, turn },
        solid(wavy(0, 0, 37, 27, 5, 0.08, x), '#f2b844') + line('M-22 -6q20 12 44 2', '#c9851f', 4, 0.6),
      ),
    )
    .join('') +
  emblem(200, 128, 68, BRAND.cream);

/** Cut sandwiches on a board. */
export const platter = (filling: readonly string[]) =>
  shadow(206, 330, 190, 34) +
  solid(oval(200, 268, 184, 70), '#a8683a') +
  solid(oval(200, 256, 184, 70), '#d39b62') +
  [
    [86, 214, 0],
    [160, 190, 1],
    [240, 190, 2],
    [314, 214, 3],
    [122, 256, 4],
    [200, 270, 5],
    [278, 256, 6],
  ]
    .map(([x = 0, y = 0, index = 0]) =>
      at(
        { x, y, turn: 0 },
        solid('M-44 26L0 -66L44 26z', '#b8712c') +
          solid('M-36 21L0 -54L36 21z', '#fbe7c2') +
          solid('M-46 26h92v11q-46 10 -92 0z', '#8cba47') +
          turned(box(-44, 33, 88, 11, 5), pick(filling, index)) +
          turned(box(-46, 43, 92, 17, 6), '#d99a4e'),
      ),
    )
    .join('');
