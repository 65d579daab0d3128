/*
 * Draws the baked goods as strings of SVG markup, in units of a square about 400 wide. The
 * functions stack shapes from the back to the front, starting with a shadow, so the order in which
 * strings are joined decides what covers what. Seeds are written into the calls for wavy outlines
 * and scattered bits, and two layers that must match in shape are given the same seed. Toppings,
 * swirls and whole doughnuts are passed in as finished markup and set among the other layers.
 */
import {
  at,
  BRAND,
  box,
  dice,
  emblem,
  flat,
  inside,
  line,
  oval,
  pick,
  pierced,
  place,
  scatter,
  shadow,
  solid,
  turned,
} from './svg.ts';

/** A closed wavy outline around a middle: icing, cookies, salad leaves. */
export function wavy(
  x: number,
  y: number,
  rx: number,
  ry: number,
  waves: number,
  depth: number,
  seed = 1,
): string {
  // The outline hangs on this seed and on the order of the rolls, one for each point. Callers that
  // need the same shape twice, such as an icing and its shade, repeat the seed and the other
  // measures.
  const roll = dice(seed);
  // Two points make a wave, a crest at an even index and a dip at an odd one. With 11 waves there
  // are 22 points.
  const points = Array.from({ length: waves * 2 }, (_, index) => {
    const angle = (index / (waves * 2)) * Math.PI * 2;
    // The roll makes the waves uneven. With a depth of 0.035 and a roll of 1.3, a crest reaches
    // 1.0455 times the radius and a dip 0.9545 times.
    const reach = 1 + (index % 2 ? -depth : depth) * roll(0.5, 1.3);
    return [x + Math.cos(angle) * rx * reach, y + Math.sin(angle) * ry * reach] as const;
  });
  // The curves meet halfway between neighbouring points, where both run along the line that joins
  // those points. That is why the outline has no corners.
  const middle = (index: number) => {
    const [a, b] = [pick(points, index), pick(points, index + 1)];
    return `${((a[0] + b[0]) / 2).toFixed(1)} ${((a[1] + b[1]) / 2).toFixed(1)}`;
  };
  // The points themselves serve as control points, so the line bends towards them without touching
  // them. The last curve asks for points past the end of the list and needs `pick` to go round to
  // the start again.
  const curves = points.map((_, index) => {
    const next = pick(points, index + 1);
    return `Q${next[0].toFixed(1)} ${next[1].toFixed(1)} ${middle(index + 1)}`;
  });
  // The last curve ends at the middle where the path began, so closing it adds no straight edge.
  return `M${middle(0)}${curves.join('')}z`;
}

/**
 * Its lowest point is at 190 + 31 = 221, the same as that of OPENING at 198 + 23. The two meet at
 * the front, and the far wall shows as a strip up to 16 high at the back, from 159 to 175.
 */
const HOLE = oval(200, 190, 40, 31);
/** The part of the hole through which the table shows. The rest is the hole's far wall. */
const OPENING = oval(200, 198, 34, 23);
/**
 * Puts both outlines into one path. With the even-odd rule of `ringPath`, the part inside both of
 * them stays unpainted.
 */
const holed = (outline: string) => `${outline} ${HOLE}`;

/**
 * Paints the ring twice, in its colour and then with the shading called `light`, which the
 * finished SVG has to define. `d` must hold the outer and the inner outline together.
 */
const ringPath = (d: string, fill: string) =>
  `<path fill-rule="evenodd" d="${d}" fill="${fill}"/><path fill-rule="evenodd" d="${d}" fill="url(#light)"/>`;

/**
 * The spots and their colours depend on the seed, so two doughnuts with the same list of colours
 * need different seeds to look different. The result is bare markup, meant to lie on a ring about
 * (200, 184).
 */
export const sprinkles = (colours: readonly string[], seed = 3, count = 54) =>
  scatter(seed, count, { x: 200, y: 184, rx: 122, ry: 94, hole: 0.5 })
    .map((spot) => at(spot, line('M-6 0h12', pick(colours, spot.place), 6)))
    .join('');

/** Thin lines of icing over the icing. */
export const drizzle = (colour: string) =>
  inside(
    `${oval(200, 184, 136, 104)}`,
    [0, 1, 2, 3, 4, 5, 6].map((row) => line(`M${70 + row * 40} 60l${-44 + row * 4} 250`, colour, 7)).join(''),
  ) +
  flat(oval(200, 186, 46, 36), '#dd9a4e') +
  flat(HOLE, '#b8702c');

/** A ring doughnut, seen from above at a slant. */
export const doughnut = ({
  dough = '#dd9a4e',
  icing,
  topping = '',
  shine = true,
}: {
  dough?: string;
  /**
   * Without a colour here, neither the icing nor the dark shade beneath it is drawn.
   */
  icing?: string;
  /**
   * Finished markup, laid over the icing and under the shine. It goes through `pierced` with the
   * rest, so it is cut where the table shows.
   */
  topping?: string;
  /**
   * Set to false, it leaves out both white strokes, those on the upper left edge.
   */
  shine?: boolean;
}) =>
  shadow(206, 300, 176, 40) +
  pierced(
    OPENING,
    `<path d="${oval(200, 216, 156, 122)}" fill="#b8702c"/>` +
      `<path d="${oval(200, 216, 156, 122)}" fill="url(#light)"/>` +
      ringPath(holed(oval(200, 200, 156, 122)), dough) +
      flat(HOLE, '#b8702c') +
      line('M52 226a156 122 0 0 0 296 0', '#f6d49c', 9, 0.75) +
      (icing
        ? `<path fill-rule="evenodd" d="${wavy(200, 192, 143, 111, 11, 0.035, 5)} ${oval(200, 188, 45, 35)}" fill="#4a1a08" opacity=".22" transform="translate(3 6)"/>` +
          ringPath(`${wavy(200, 188, 143, 111, 11, 0.035, 5)} ${oval(200, 186, 46, 36)}`, icing)
        : '') +
      topping +
      (shine
        ? line('M92 150a118 88 0 0 1 74 -54', '#ffffff', 11, 0.6) +
          line('M186 90q10 -2 18 -2', '#ffffff', 11, 0.6)
        : ''),
  );

/** A doughnut without a hole, with something inside. */
export const filledDoughnut = ({
  top,
  filling,
  topping = '',
}: {
  top: string;
  /**
   * Colour of the blob at the lower right. It is drawn after the topping and hides what lies
   * beneath it.
   */
  filling: string;
  topping?: string;
}) =>
  shadow(206, 302, 170, 38) +
  solid(
    'M52 208c0 -84 66 -128 148 -128s148 44 148 128c0 66 -58 100 -148 100s-148 -34 -148 -100z',
    '#d98f45',
  ) +
  line('M56 226c40 34 248 34 288 0', '#f8dcae', 16) +
  flat(wavy(200, 168, 132, 80, 10, 0.04, 8), '#4a1a08', 0.16) +
  solid(wavy(200, 162, 132, 80, 10, 0.04, 8), top) +
  topping +
  solid(
    'M244 236c-6 -22 16 -34 34 -24c20 -6 36 12 24 30c0 18 -10 34 -20 34c-8 0 -8 -14 -16 -14c-14 0 -24 -12 -22 -26z',
    filling,
  ) +
  line('M256 226q10 -8 20 -4', '#ffffff', 5, 0.6) +
  line('M104 132q26 -26 62 -32', '#ffffff', 10, 0.5);

/**
 * The dots fill an area of 128 by 74 about (200, 160), just within the icing of `filledDoughnut`,
 * which is 132 by 80 about (200, 162) before its waves.
 */
export const sugarDust = () =>
  scatter(5, 90, { x: 200, y: 160, rx: 128, ry: 74 })
    .map((spot) => flat(oval(spot.x, spot.y, 2.6), '#ffffff', 0.9))
    .join('');

export const fritter = () => {
  // The place of a spot also gives the lump its seed and its colour, so neighbouring lumps differ
  // in outline. The pale glaze is laid over them at about a third of full strength, which lets
  // them show through.
  const lumps = scatter(12, 15, { x: 200, y: 196, rx: 124, ry: 88 });
  return (
    shadow(206, 302, 174, 38) +
    solid(wavy(200, 212, 160, 104, 9, 0.06, 4), '#a86125') +
    solid(wavy(200, 196, 156, 104, 9, 0.07, 4), '#c07c34') +
    lumps
      .map((spot) =>
        solid(
          wavy(spot.x, spot.y, 36, 26, 5, 0.1, spot.place + 2),
          pick(['#cf8f42', '#b9752f', '#d79c50'], spot.place),
        ),
      )
      .join('') +
    scatter(7, 8, { x: 200, y: 196, rx: 110, ry: 74 })
      .map((spot) => at(spot, solid(box(-11, -8, 22, 17, 5), '#f2dc9b')))
      .join('') +
    flat(wavy(200, 188, 146, 92, 13, 0.08, 9), '#fff7e6', 0.34) +
    line('M84 168q34 -56 92 -64', '#ffffff', 9, 0.6)
  );
};

const bite = (x: number, y: number, look: number) => {
  const colours = ['#e0a257', '#54291a', '#e7b473'];
  const ball = solid(oval(x, y, 44, 41), pick(colours, look));
  // Worked out for any ball but used just for look 2. Adding x to the seed gives balls of the same
  // look a different pattern.
  const dust = scatter(look + x, 26, { x, y: y - 4, rx: 38, ry: 34 })
    .map((spot) => flat(oval(spot.x, spot.y, 2), '#ffffff', 0.9))
    .join('');
  return ball + (look % 3 === 2 ? dust : '') + line(`M${x - 25} ${y - 12}q6 -14 20 -18`, '#ffffff', 6, 0.6);
};

/**
 * The triples are x, y and look. They are sorted by y so that balls further down are drawn later
 * and overlap those behind them: the one at 142 comes first, the one at 284 last.
 */
export const bites = () =>
  shadow(204, 326, 166, 34) +
  [
    [112, 268, 0],
    [204, 284, 1],
    [292, 266, 2],
    [156, 208, 2],
    [248, 206, 0],
    [94, 206, 1],
    [310, 204, 1],
    [202, 146, 1],
    [134, 144, 0],
    [268, 142, 2],
  ]
    .sort((a, b) => (a[1] ?? 0) - (b[1] ?? 0))
    .map(([x = 0, y = 0, look = 0]) => bite(x, y, look))
    .join('');

/**
 * An empty list of seeds sets the count to 0, so no colour is asked of an empty list. The swirl
 * lies over the crust and under the seeds, and neither passes through `pierced`.
 */
export const bagel = (seeds: readonly string[], swirl = '') =>
  shadow(206, 304, 176, 40) +
  pierced(
    oval(200, 195, 31, 20),
    solid(oval(200, 214, 158, 120), '#a9631f') +
      ringPath(`${oval(200, 196, 158, 120)} ${oval(200, 187, 38, 28)}`, '#c98536'),
  ) +
  flat('M60 180a150 110 0 0 1 170 -90q-90 20 -120 100q-20 40 -50 -10z', '#e3a758', 0.5) +
  swirl +
  scatter(2, seeds.length ? 78 : 0, { x: 200, y: 188, rx: 140, ry: 102, hole: 0.36 })
    .map((spot) => at(spot, flat(oval(0, 0, 6.4, 3.6), pick(seeds, spot.place))))
    .join('') +
  line('M92 150q30 -44 82 -56', '#ffffff', 10, 0.45);

export const cinnamonSwirl = () =>
  line('M92 214c10 46 190 60 216 -8c14 -50 -60 -100 -136 -84', '#8a4a1c', 9, 0.75) +
  scatter(8, 14, { x: 200, y: 192, rx: 128, ry: 92, hole: 0.42 })
    .map((spot) => at(spot, solid(oval(0, 0, 10, 7), '#4b2a2a')))
    .join('');

/**
 * Sets nine pieces along an arch from the left tip over the top to the right tip, and turns them
 * to follow the curve.
 */
export const croissant = () => {
  const count = 9;
  const segments = Array.from({ length: count }, (_, index) => {
    // Runs from 0 to 1 with both ends included, which is why the divisor is one less than the
    // count.
    const share = index / (count - 1);
    // Goes from 1.04π down to -0.04π, a little more than a half circle. The middle piece has 0.5π,
    // which puts it upright at (200, 150).
    const angle = Math.PI * (1.04 - share * 1.08);
    // Full size in the middle, about 0.43 at both tips.
    const size = Math.sin(Math.PI * (0.14 + share * 0.72));
    return {
      x: 200 + Math.cos(angle) * 132,
      y: 262 - Math.sin(angle) * 112,
      size,
      turn: 90 - (angle * 180) / Math.PI,
      order: Math.abs(share - 0.5),
    };
  }).sort((a, b) => b.order - a.order);
  // The pieces are now sorted with the tips first, so the large middle one is drawn last and lies
  // on top of its neighbours.
  return (
    shadow(204, 306, 182, 34) +
    segments
      .map(({ x, y, size, turn }) =>
        at(
          { x, y, turn },
          `<g transform="scale(${size.toFixed(2)})">${solid('M-40 -54c20 -16 60 -16 80 0c12 34 10 84 -8 112c-18 10 -46 10 -64 0c-18 -28 -20 -78 -8 -112z', '#d98f3c')}${line('M-20 -50q-12 48 0 98', '#f3c579', 7, 0.8)}${line('M4 -56q-2 52 2 108', '#b96d22', 4, 0.55)}${line('M24 -50q10 46 0 96', '#a75d1a', 5, 0.5)}</g>`,
        ),
      )
      .join('')
  );
};

/**
 * The pleats lean inwards with the paper: the one that starts at x 128 ends at 200 - 72 * 0.78,
 * about 143.8. The crumb is drawn after them and covers their upper ends.
 */
export const muffin = ({
  crumb,
  paper,
  bits,
  icing,
}: {
  crumb: string;
  paper: string;
  bits: readonly string[];
  /**
   * Colour of a cap on the crumb, under the bits. Left out, there is no cap.
   */
  icing?: string;
}) =>
  shadow(204, 360, 116) +
  turned('M104 214h192l-24 132q-3 14 -18 14h-108q-15 0 -18 -14z', paper) +
  [128, 152, 176, 200, 224, 248, 272]
    .map((x) => line(`M${x} 220L${200 + (x - 200) * 0.78} 354`, '#4a1a08', 4, 0.13))
    .join('') +
  solid(
    'M84 220c-34 -20 -20 -66 14 -70c4 -46 54 -74 102 -74s98 28 102 74c34 4 48 50 14 70c-60 22 -172 22 -232 0z',
    crumb,
  ) +
  (icing ? solid(wavy(200, 134, 88, 46, 8, 0.07, 3), icing) : '') +
  scatter(11, 17, { x: 200, y: 152, rx: 98, ry: 56 })
    .map((spot) => at(spot, solid(oval(0, 0, 11, 9.5), pick(bits, spot.place))))
    .join('') +
  line('M120 134q20 -36 58 -42', '#ffffff', 9, 0.45);

export const cinnamonRoll = () => {
  const turns = (from: number, to: number) => {
    const points: string[] = [];
    // Steps of a quarter radian give about 25 points a turn, enough for short straight lines to
    // look round. The line stops at the last whole step: from 0.4 to 16.6 it ends at 16.4.
    for (let angle = from; angle <= to; angle += 0.25) {
      // The spiral widens by 7.6 for a radian, about 48 for a whole turn, which leaves dough
      // between windings of the 20 wide dark line. At 16.6 it reaches about 136, still within the
      // 152 of the dough.
      const reach = 10 + angle * 7.6;
      points.push(
        `${(200 + Math.cos(angle) * reach).toFixed(1)} ${(196 + Math.sin(angle) * reach * 0.8).toFixed(1)}`,
      );
    }
    return `M${points.join('L')}`;
  };
  return (
    shadow(206, 304, 172, 38) +
    solid(oval(200, 216, 152, 118), '#b8722f') +
    solid(oval(200, 198, 152, 120), '#e2a961') +
    line(turns(0.4, 16.6), '#7d3f17', 20) +
    line(turns(0.2, 16.8), '#f6d29a', 4, 0.5) +
    line(
      'M84 158q40 46 84 -14t92 -10q40 34 66 -4M76 216q50 40 92 -8t96 4q34 30 68 -6M112 270q36 12 70 -18t92 10',
      '#fffaf0',
      17,
    ) +
    line('M120 142q28 -28 66 -30', '#ffffff', 8, 0.9)
  );
};

/**
 * Both outlines share a seed and differ by 12 in height, so the darker one shows below as an even
 * edge. The bits take their seeds from their places, and so vary in shape.
 */
export const cookie = (bits: readonly string[], dough = '#d59a55') =>
  shadow(206, 296, 172, 38) +
  solid(wavy(200, 208, 152, 116, 12, 0.018, 7), '#a9672b') +
  solid(wavy(200, 196, 152, 116, 12, 0.018, 7), dough) +
  line('M110 236q30 22 60 16M236 130q30 4 42 26M150 140q16 -10 30 -8', '#a9672b', 4, 0.5) +
  scatter(6, 17, { x: 200, y: 194, rx: 126, ry: 92 })
    .map((spot) => at(spot, solid(wavy(0, 0, 17, 13, 4, 0.14, spot.place + 1), pick(bits, spot.place))))
    .join('') +
  line('M84 160q24 -46 74 -58', '#ffffff', 9, 0.4);

/** A dozen in its open box. */
export const boxOfDoughnuts = (kinds: readonly string[]) =>
  shadow(204, 346, 190, 30) +
  solid('M54 152L86 42h228l32 110z', '#f3dfc0') +
  flat('M70 146L96 54h208l26 92z', '#e6cba2') +
  solid('M30 152h340l-14 186q-1 10 -12 10h-288q-11 0 -12 -10z', '#f6e6cc') +
  flat('M44 160h312l-5 70h-302z', '#d9b98b') +
  Array.from({ length: 12 }, (_, index) => {
    // Twelve places fill three rows of four. Index 6 is column 2 of row 1.
    const [column, row] = [index % 4, Math.floor(index / 4)];
    // With six kinds the first row gets numbers 0, 5, 4 and 3, as `pick` goes round. A list of
    // five would give a row a single kind, since index * 5 then drops out. Later rows overlap
    // earlier ones, and the red front, drawn last, hides the foot of the third.
    return place(pick(kinds, index * 5 + row), 34 + column * 75 + row * 1.5, 108 + row * 39, 0.265);
  }).join('') +
  solid('M30 262h340l-6 76q-1 10 -12 10h-304q-11 0 -12 -10z', BRAND.red) +
  emblem(200, 304, 62, BRAND.cream);
