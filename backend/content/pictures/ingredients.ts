/*
 * Makes a small picture for each ingredient choice and gathers them in one table of SVG strings.
 * Helper functions draw a container or shape in given colours, and the table fills them in or
 * draws one-off shapes directly. Everything is built while the module loads, so a helper or
 * constant has to stand above the first one that uses it. Choices that look alike share one
 * string, such as the crossed circle for several ways of going without.
 */
import * as cups from './cups.ts';
import { box, flat, line, oval, place, shadow, solid, turned } from './svg.ts';

/**
 * One finished shadow that most pictures start with, so that they stand at the same height.
 */
const ground = shadow(200, 350, 120);

/**
 * The emblem is markup in the carton's own coordinates, and has to fit the coloured panel from
 * (125, 205) to (275, 310).
 */
const carton = (color: string, emblem: string) =>
  ground +
  solid('M125 150h150v200h-150z', '#fffaf1') +
  solid('M125 150l26 -66h98l26 66z', color) +
  flat(box(151, 60, 98, 26, 4), color) +
  flat('M125 205h150v105h-150z', color) +
  emblem;

const drop = flat('M200 220q30 38 30 52a30 28 0 0 1 -60 0q0 -14 30 -52z', '#fffaf1');
/**
 * One path with five strokes: the stalk and two pairs of side grains that meet it at y 250 and
 * 276.
 */
const oatEar = line(
  'M200 296v-74M200 250l-22 -18M200 250l22 -18M200 276l-22 -18M200 276l22 -18',
  '#fffaf1',
  11,
);
const almond = flat('M200 220q34 34 26 58a28 24 0 0 1 -52 0q-8 -24 26 -58z', '#f8e3c2');

/**
 * The handle comes before the body, which covers its ends.
 */
const jug = (color: string) =>
  ground +
  line('M272 180q66 0 56 60q-8 44 -52 48', color, 20) +
  turned('M92 120h178l14 200q0 30 -30 30h-108q-30 0 -30 -30l10 -150z', color) +
  flat(oval(184, 122, 84, 12), '#fffaf1');

/**
 * The spout is painted before the bottle so that its foot disappears behind the neck. The dot on
 * the label repeats the colour of the syrup.
 */
const syrup = (color: string) =>
  ground +
  line('M200 110v-48h56', '#3f2021', 16) +
  turned('M180 100h40v44q42 16 42 62v124q0 20 -20 20h-84q-20 0 -20 -20v-124q0 -46 42 -62z', color) +
  flat(box(156, 228, 88, 78, 8), '#fffaf1') +
  flat(oval(200, 267, 20), color);

const cube = (x: number, y: number, color: string, edge: string) =>
  solid(box(x, y, 118, 118, 18), color) + line(box(x, y, 118, 118, 18), edge, 5);
/**
 * Two cubes stand 12 apart, and the third is centred above that gap, ending at y 224, just over
 * their tops at 228.
 */
const cubes = (color: string, edge: string) =>
  ground + cube(76, 228, color, edge) + cube(206, 228, color, edge) + cube(142, 106, color, edge);

/**
 * The bean is drawn around (200, 200) before it is placed, so x and y are shifts and not its
 * centre; that is why a negative x is of use.
 */
const bean = (x: number, y: number, turn: number) =>
  place(
    solid(oval(200, 200, 78, 108), '#6b3a22') + line('M200 98q-30 52 0 102t0 102', '#3a1c10', 12),
    x,
    y,
    0.8,
    turn,
  );

/**
 * The holes take their own colour. Cheddar passes the same one for both, so that its holes do not
 * stand out.
 */
const wedge = (color: string, hole: string) =>
  ground +
  solid('M60 220l200 -110q70 30 80 110z', color) +
  solid('M60 220h280v120h-280z', color) +
  flat(oval(130, 278, 20) + oval(220, 300, 14) + oval(282, 262, 22), hole);

/**
 * The content ends at y 230 and the bowl, painted after it, begins at 226; the overlap of 4 hides
 * the lower edge.
 */
const dish = (content: string) =>
  ground +
  solid('M104 230q-6 -60 56 -66q4 -50 54 -64q-6 34 28 48q66 16 54 82z', content) +
  turned('M76 226h248l-26 106q-6 18 -24 18h-148q-18 0 -24 -18z', '#2f5d62');

/**
 * The skin and the flesh are colours, but the heart is markup laid on top. The rind is 126 - 108 =
 * 18 wide.
 */
const slice = (skin: string, flesh: string, heart: string) =>
  ground + solid(oval(200, 216, 126), skin) + flat(oval(200, 216, 108), flesh) + heart;
const seeds = (color: string) =>
  flat(oval(200, 160, 16, 26) + oval(152, 246, 26, 16) + oval(248, 246, 26, 16), color);

/** For going without. */
const nothing = line(oval(200, 210, 104), '#beaea5', 16) + line('M128 282l144 -144', '#beaea5', 16);

const egg =
  ground +
  solid('M70 230q-10 -110 110 -124q80 -20 136 60q44 90 -40 150q-190 60 -206 -86z', '#fffaf1') +
  solid(oval(200, 216, 58), '#f9b531');

/**
 * A stroke 62 wide forms the strip itself, and a thin one along the same path forms the fat, so
 * both bend together.
 */
const bacon = (x: number) =>
  line(`M${x} 90q-44 42 0 82t0 82t0 82`, '#a53324', 62) +
  line(`M${x} 90q-44 42 0 82t0 82t0 82`, '#f2c9a8', 14);

/**
 * Kept as a constant because it serves both as a milk and as a whitener, as the plain milk does.
 */
const oat = carton('#c99a4a', oatEar);
const milk = carton('#4f7fb8', drop);
const butter = dish('#fbd968');

/** Small pictures for what goes into a drink or a dish: by modifier, or by option group for all in it. */
export const ingredientPictures: Readonly<Record<string, string>> = {
  'milk-2-percent': milk,
  'milk-skim': carton('#8fbfd6', drop),
  'milk-oat': oat,
  'milk-almond': carton('#9a5f3a', almond),
  'whitener-none': cups.mug({ drink: '#2c1510' }),
  'whitener-milk': milk,
  'whitener-cream': jug('#e9c98f'),
  'whitener-oat': oat,
  sweetener: cubes('#fffaf1', '#dccfbd'),
  'flavour-none': nothing,
  'flavour-vanilla': syrup('#e9c46a'),
  'flavour-caramel': syrup('#c47a22'),
  'flavour-hazelnut': syrup('#7a4527'),
  shots: ground + bean(-22, 76, -24) + bean(106, 60, 28),
  'cheese-cheddar': wedge('#f5a623', '#f5a623'),
  'cheese-swiss': wedge('#fbe08a', '#e6bd55'),
  'cheese-none': nothing,
  'spread-none': nothing,
  'spread-butter': butter,
  'spread-cream-cheese': dish('#fff3dc'),
  'spread-peanut': dish('#c4853c'),
  'bread-none': nothing,
  'bread-roll':
    ground +
    solid('M66 290q0 -160 134 -160t134 160q0 56 -134 56t-134 -56z', '#dfa35a') +
    line('M140 180l26 54M200 166l10 60M258 180l-4 54', '#f8dfae', 14),
  'bread-crackers':
    ground +
    solid(box(90, 110, 220, 220, 22), '#ecc583') +
    flat([150, 200, 250].flatMap((x) => [170, 220, 270].map((y) => oval(x, y, 7))).join(''), '#b9853f'),
  toasted:
    ground +
    solid('M104 190q-50 -90 96 -96q146 6 96 96v156h-192z', '#c47c34') +
    line('M150 200l70 -50M146 256l108 -76M160 304l94 -66', '#7a4527', 14),
  'whipped-cream': dish('#fffaf1'),
  'add-bacon': ground + bacon(160) + bacon(250),
  'add-egg': egg,
  'add-avocado':
    ground +
    solid('M200 66q56 0 70 84q40 60 40 106q0 94 -110 94t-110 -94q0 -46 40 -106q14 -84 70 -84z', '#4f7a34') +
    flat('M200 86q42 0 52 72q38 56 38 98q0 74 -90 74t-90 -74q0 -42 38 -98q10 -72 52 -72z', '#d5e08a') +
    solid(oval(200, 252, 46), '#8a5426'),
  'add-tomato': slice('#d92b2b', '#ef5a48', seeds('#fbd78b')),
  'add-pickles': slice('#4f7a34', '#b7cc6a', seeds('#e9f0bf')),
  'add-onion': slice('#8a2f62', '#f6e3ee', line(oval(200, 216, 76) + oval(200, 216, 40), '#b8558c', 10)),
  'add-spinach':
    ground +
    solid('M110 300q-40 -190 200 -210q20 240 -200 210z', '#4f8a3a') +
    line('M84 332l170 -184M160 250l-4 -62M160 250l66 2', '#a8d160', 10),
  ice: cubes('#d8eef3', '#9fcbd6'),
};
