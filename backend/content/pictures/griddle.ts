/*
 * Draws warm sandwiches as SVG strings, painting from the back and the bottom so that each filling
 * overlaps what lies under it. The two egg sandwiches set a leaning upper half behind a flat lower
 * one and pile the filling on that, with a smaller y for what sits higher. The grilled cheese
 * draws one half around its own origin and places it twice.
 */
import { wavy } from './bakery.ts';
import { at, flat, inside, line, oval, pick, pierced, scatter, shadow, solid, turned } from './svg.ts';

/** Something round and flat that lies on the table, with its top at y. */
const disc = (y: number, rx: number, height: number, side: string, top: string) =>
  turned(`M${190 - rx} ${y}v${height}a${rx} ${rx * 0.42} 0 0 0 ${2 * rx} 0v${-height}z`, side) +
  solid(oval(190, y, rx, rx * 0.42), top);

/**
 * The draw callback works around (0, 0) and gets the spot's place, from which it can choose a
 * colour; the result is then moved to the spot.
 */
const specks = (
  seed: number,
  count: number,
  area: Parameters<typeof scatter>[2],
  draw: (place: number) => string,
) =>
  scatter(seed, count, area)
    .map((spot) => at(spot, draw(spot.place)))
    .join('');

/**
 * The side corners at x 44 and 336 stick out 10 beyond the muffin half, which spans 54 to 326.
 */
const cheese = (y: number) =>
  solid(
    `M44 ${y + 6}L176 ${y - 58}L336 ${y - 4}L322 ${y + 22}L216 ${y + 72}q-10 6 -20 0L56 ${y + 26}z`,
    '#f9b531',
  );

/**
 * The darker white is 2 larger and 6 lower than the pale one, and shows as its edge.
 */
const friedEgg = (y: number) =>
  solid(wavy(190, y + 6, 118, 48, 7, 0.07, 4), '#ecd9b8') +
  flat(wavy(190, y, 116, 47, 7, 0.07, 4), '#fffdf7') +
  solid(`M144 ${y}c0 -44 88 -44 88 0c0 28 -88 28 -88 0z`, '#fba812') +
  line(`M162 ${y - 12}q8 -10 22 -11`, '#ffffff', 6, 0.8);

const baconStrip = (x: number, y: number, turn: number) => {
  // Three waves of 96 give a length of 288, from -144 to 144. The way back mirrors the way out,
  // which keeps both edges parallel.
  const ribbon = (top: number, width: number) =>
    `M-144 ${top}${'q24 -12 48 0t48 0'.repeat(3)}v${width}${'q-24 12 -48 0t-48 0'.repeat(3)}z`;
  return at(
    { x, y, turn },
    solid(ribbon(-17, 34), '#a53324') + flat(ribbon(-8, 6), '#f3b79a') + flat(ribbon(5, 4), '#e08a68'),
  );
};

/** The upper half leans behind the sandwich, so that the egg can be seen. */
const leaning = (half: string) => at({ x: 256, y: 166, turn: 18 }, half);

export const eggMuffin = () =>
  shadow(206, 338, 180, 30) +
  leaning(
    solid(oval(10, 8, 112, 104), '#e3c48f') +
      solid(oval(0, 0, 112, 104), '#f5e2b8') +
      flat(wavy(0, 0, 86, 79, 9, 0.03, 2), '#dba35a') +
      flat(wavy(0, 0, 56, 50, 7, 0.06, 5), '#c98a40', 0.7) +
      specks(8, 70, { x: 0, y: 0, rx: 104, ry: 96 }, () => flat(oval(0, 0, 2), '#fff4d9', 0.9)),
  ) +
  disc(268, 136, 28, '#edd3a1', '#f8e9c6') +
  cheese(258) +
  baconStrip(190, 250, -8) +
  baconStrip(186, 272, 9) +
  friedEgg(236);

/**
 * The hole sits off the centre of the dark ring, so the inner wall looks 11 thick on the left and
 * 3 on the right. Scaling the egg by 0.88 would pull it towards the corner; the shift of (23, 24)
 * brings its middle back to x 190.2.
 */
export const eggBagel = () =>
  shadow(206, 342, 180, 30) +
  leaning(
    pierced(
      oval(4, -14, 25, 23),
      solid(oval(10, 8, 114, 108), '#a9631f') +
        solid(oval(0, 0, 114, 108), '#c98536') +
        flat(oval(0, -17, 32, 30), '#a9631f') +
        specks(2, 60, { x: 0, y: -6, rx: 100, ry: 92, hole: 0.45 }, () =>
          flat(oval(0, 0, 6, 3.4), '#fff1cf'),
        ),
    ),
  ) +
  disc(276, 140, 26, '#c07c31', '#fbe6bf') +
  cheese(268) +
  disc(246, 124, 18, '#7a4023', '#96552f') +
  specks(3, 44, { x: 190, y: 252, rx: 118, ry: 52, hole: 0.7 }, (place) =>
    flat(oval(0, 0, 4, 2.6), pick(['#5f2e17', '#b0703f'], place)),
  ) +
  `<g transform="translate(23 24) scale(.88)">${friedEgg(236)}</g>`;

/** Half a toasted sandwich, with the cut towards the guest. */
function toastedHalf() {
  const top = 'M-140 0L-14 -116q14 -12 28 0L140 0z';
  const cut = (y: number) =>
    solid(`M-140 ${y}h280v16q0 6 -6 6h-268q-6 0 -6 -6z`, '#b8712c') +
    flat(`M-132 ${y + 3}h264v14h-264z`, '#fbe7c2');
  // The lower slice spans y 40 to 62 and the upper one 0 to 22. The cheese starts at 20 and
  // reaches past 40, so it closes the gap and drips over the lower slice, yet tucks under the
  // upper one.
  return (
    cut(40) +
    solid(
      'M-138 20h276v22h-24c0 22 -22 22 -22 2h-44c0 40 -28 40 -28 2h-56c0 18 -22 18 -22 -2h-26c0 30 -24 30 -24 -2h-30z',
      '#fbb62f',
    ) +
    line('M-120 30h110', '#ffe39a', 5, 0.9) +
    cut(0) +
    solid(top, '#b8712c') +
    solid('M-120 -3L-9 -104q9 -8 18 0L120 -3z', '#e6ac55') +
    inside(top, [-110, -66, -22, 22].map((x) => line(`M${x} -6l120 -110`, '#8a4a1f', 9, 0.55)).join(''))
  );
}

export const grilledCheese = () =>
  shadow(206, 326, 184, 30) +
  at({ x: 236, y: 196, turn: 12 }, toastedHalf()) +
  at({ x: 166, y: 262, turn: -5 }, toastedHalf());
