/*
 * Assembles the table that gives each menu id its finished picture. The single items come first,
 * each a string of SVG markup made by the drawing modules with the colours and toppings of that
 * item. The box of doughnuts and the combos are then composed from those same strings, so a change
 * to a single item shows up wherever it is reused. All of it runs once, while the module loads,
 * and later lookups just read strings. That also fixes the order: single items, then the
 * assortment for the box, then the exported table that spreads the single items and adds the
 * composed ones.
 */
import * as bakery from './bakery.ts';
import * as cups from './cups.ts';
import * as griddle from './griddle.ts';
import * as plates from './plates.ts';
import { together } from './scenes.ts';
import { line } from './svg.ts';
import * as things from './things.ts';

/**
 * The colours for the sprinkles of one doughnut. As the finished string of that doughnut is also
 * used for the box, changing a colour here changes both pictures. The colours are given in full
 * form, with the #, just like the other colours that are passed to the drawing functions here.
 */
const SPRINKLES = ['#f7c948', '#4fb0c6', '#ffffff', '#8bc34a', '#ef6c4d'];

/**
 * Has no type annotation on purpose of use: the compiler then knows the exact ids, and a misspelt
 * one in the assortment or a combo fails to compile, which a Record with string keys would let
 * through. Extras use the coordinates of the picture they are added to. The cinnamon stick at
 * (236, 166), for instance, has its foot in a drink centred on (190, 164) and leans out over the
 * rim. The layers of a glass are listed from the bottom, so the iced coffee is dark up to about
 * 0.62 and pale above. Within a sum, the later part lies on top, as with the basil on the soup.
 */
const single = {
  'house-coffee': cups.paperCup(),
  'midnight-roast': cups.paperCup({ sleeve: '#3f2021', cup: '#f3e3cb', lid: '#2b1817' }),
  latte: cups.mug({ drink: '#c98a54', art: 'heart' }),
  cappuccino: cups.mug({ drink: '#b8733f', art: 'foam', band: '#2f5d62' }),
  'maple-oat-latte': cups.mug({ drink: '#cf9560', art: 'leaf', band: '#d9822b' }),
  mocha: cups.mug({
    drink: '#5b2d1b',
    art: 'cream',
    band: '#3f2021',
    extra: line('M136 150q20 12 44 0t46 0M152 120q20 10 38 0t34 0', '#5b2d1b', 6),
  }),
  'chai-latte': cups.mug({
    drink: '#dcb080',
    cup: '#d9773f',
    band: '#fff3df',
    extra: cups.cinnamonStick(236, 166, 32) + cups.starAnise(166, 168),
  }),
  'hot-chocolate': cups.mug({ drink: '#6b3a22', art: 'cream', cup: '#f9dcd3' }),
  'earl-grey': cups.mug({ drink: '#b5591f', band: '#5a6ea8', extra: cups.teaTag('#5a6ea8') }),
  'mint-tea': cups.mug({
    drink: '#c9c25a',
    band: '#5f9a3c',
    extra: cups.teaTag('#5f9a3c') + cups.mintLeaf(196, 172, 8) + cups.mintLeaf(204, 176, 78, 0.9),
  }),
  'iced-coffee': cups.glass({
    layers: [
      ['#6b3a20', 0.62],
      ['#c99a6c', 0.94],
    ],
  }),
  'cold-brew': cups.glass({ layers: [['#2c1510', 0.92]], straw: '#f7c948' }),
  'iced-caramel-latte': cups.glass({
    layers: [
      ['#f5dfc0', 0.42],
      ['#a9683a', 0.92],
    ],
    top: cups.domeOfCream(cups.caramelLines('#c47a22')),
  }),
  'frosted-coffee': cups.glass({ layers: [['#b58258', 0.98]], iced: false, top: cups.domeOfCream() }),
  'strawberry-lemonade': cups.glass({
    layers: [
      ['#ef5a68', 0.4],
      ['#fbd78b', 0.92],
    ],
    garnish: cups.lemonSlice(132, 92, 10, 1.1),
    drops: cups.strawberry(182, 304, 20, 0.8) + cups.strawberry(228, 284, -30, 0.7),
    straw: '#5f9a3c',
  }),
  'mango-smoothie': cups.glass({
    layers: [
      ['#f59d2a', 0.5],
      ['#fbc04f', 0.98],
    ],
    iced: false,
    garnish: cups.mintLeaf(146, 86, -20, 1.2) + cups.mintLeaf(150, 88, 46),
    straw: '#2f5d62',
  }),
  'orange-juice': cups.bottle({
    drink: '#f8a127',
    cap: '#5f9a3c',
    label: cups.mintLeaf(208, 224, 6, 0.65) + cups.orangeSlice(200, 254, 10, 1.1),
  }),
  'sparkling-water': cups.can('#4fa3b5', '#2f7f92'),

  'maple-bacon-muffin': griddle.eggMuffin(),
  'sausage-bagel': griddle.eggBagel(),
  'farmhouse-wrap': plates.wrap(['#fbd24b', '#e0392f', '#f4e2b0', '#fbd24b', '#8cba47']),
  'avocado-toast': plates.avocadoToast(),
  'berry-oatmeal': plates.bowl({
    content: '#ecd9b4',
    band: '#5a6ea8',
    topping: plates.bits(
      [plates.berry('#3f4f92'), plates.berry('#d2273f'), plates.berry('#3f4f92'), plates.berry('#7a2348')],
      20,
    ),
  }),
  'yogurt-parfait':
    plates.parfait() + cups.strawberry(176, 74, -24, 0.95) + cups.strawberry(228, 70, 18, 0.95),
  'hash-brown': plates.hashBrowns(),

  'turkey-club': plates.sandwich('sourdough', ['lettuce', 'turkey', 'tomato', 'bacon', 'lettuce'], true),
  'grilled-cheese': griddle.grilledCheese(),
  'pesto-chicken': plates.sandwich('ciabatta', ['pesto', 'chicken', 'swiss', 'peppers', 'pesto']),
  blt: plates.sandwich('toast', ['lettuce', 'bacon', 'tomato', 'bacon', 'mayo', 'lettuce'], true),
  'chipotle-wrap': plates.wrap(['#d9963f', '#3b2418', '#f7c948', '#c4452c', '#e6b06a']),
  'garden-wrap': plates.wrap(['#e0392f', '#f0a12c', '#f3e6c4', '#8cba47', '#b7d06a'], '#c3d394'),

  'tomato-soup': plates.bowl({ content: '#d8452b', topping: plates.creamSwirl() + plates.basil(206, 186) }),
  'chicken-noodle': plates.bowl({
    content: '#efc25b',
    band: '#2f5d62',
    topping:
      plates.bits(
        [
          plates.noodle('#fbe7b0'),
          plates.round('#ef7d23', '#f79b45', 15),
          plates.cube('#f2d2ae', 22),
          plates.noodle('#fff0c2'),
        ],
        24,
      ) + plates.basil(226, 178),
  }),
  'squash-soup': plates.bowl({
    content: '#ee9a2c',
    band: '#7b8f3c',
    topping:
      plates.creamSwirl('#fff0cf') +
      plates.bits(['<path d="M-10 0q10 -10 20 0q-10 10 -20 0z" fill="#6f8f3a"/>'], 15, 7),
  }),
  'beef-chili': plates.bowl({
    content: '#9d3417',
    band: '#3f2021',
    topping: plates.bits(
      [
        plates.bean('#6d1d16'),
        plates.cube('#7a4023', 17),
        plates.cube('#d93a2b', 14),
        plates.bean('#8a2a1c'),
        plates.cube('#f7c948', 11),
      ],
      34,
    ),
  }),
  'harvest-bowl': plates.bowl({
    content: '#d8b878',
    band: '#5f7f34',
    topping:
      plates.bits(
        [
          plates.leaf('#4f8a3a'),
          plates.cube('#ee8a2c', 26),
          plates.berry('#e6c27c'),
          plates.leaf('#6aa046'),
          plates.round('#c2375a', '#f3c2cf', 19),
          plates.berry('#dcb468'),
        ],
        27,
      ) + line('M110 172q40 18 80 -4t98 8', '#fff3d8', 7),
  }),
  'mac-and-cheese': plates.bowl({
    content: '#eda42f',
    ware: '#2f5d62',
    band: '#fffaf1',
    topping:
      plates.bits([plates.macaroni()], 34) +
      plates.bits(['<path d="M-4 0h8" stroke="#9a5a1f" stroke-width="6" stroke-linecap="round"/>'], 20, 5),
  }),
  'potato-wedges': plates.wedges(),
  'kettle-chips': plates.chips(),
  'garden-salad': plates.bowl({
    content: '#79a845',
    band: '#5f9a3c',
    topping: plates.bits(
      [
        plates.leaf('#8fc04f'),
        plates.leaf('#5f9a3c'),
        plates.round('#7fb04a', '#e3f0bf', 21),
        plates.berry('#e0392f'),
        plates.leaf('#a8d160'),
        plates.berry('#d92b2b'),
      ],
      32,
    ),
  }),

  'maple-dip': bakery.doughnut({ icing: '#c47c34', topping: bakery.drizzle('#eab66b') }),
  'honey-glazed': bakery.doughnut({ icing: '#eebf78' }),
  'chocolate-dip': bakery.doughnut({ icing: '#4f2617' }),
  'birthday-sprinkle': bakery.doughnut({ icing: '#f48fa8', topping: bakery.sprinkles(SPRINKLES) }),
  'raspberry-filled': bakery.filledDoughnut({
    top: '#f3cf98',
    filling: '#c31f45',
    topping: bakery.sugarDust(),
  }),
  'vanilla-custard': bakery.filledDoughnut({ top: '#4f2617', filling: '#fbd968' }),
  'apple-fritter': bakery.fritter(),
  'doughnut-bites': bakery.bites(),
  'everything-bagel': bakery.bagel(['#fff3d6', '#2f2620', '#f6e2b4', '#2f2620', '#d9b46a']),
  'sesame-bagel': bakery.bagel(['#fff3d6', '#f8e3b6']),
  'cinnamon-raisin-bagel': bakery.bagel([], bakery.cinnamonSwirl()),
  'butter-croissant': bakery.croissant(),
  'blueberry-muffin': bakery.muffin({ crumb: '#e3ae62', paper: '#6c7fb8', bits: ['#38457f', '#4a5796'] }),
  'carrot-muffin': bakery.muffin({
    crumb: '#c07b38',
    paper: '#e58a2e',
    bits: ['#8a5426', '#e8792a', '#a56a35'],
    icing: '#fffaf0',
  }),
  'cinnamon-roll': bakery.cinnamonRoll(),
  'chocolate-chunk-cookie': bakery.cookie(['#4a2415', '#5b2f1b', '#3c1c10']),
  'oat-raisin-cookie': bakery.cookie(['#5a3036', '#f0d6a4', '#6b3a40', '#e8c78c'], '#cf9a5c'),

  cutlery: things.cutlery(),
  napkins: things.napkins(),
  'donation-1': things.donation(1),
  'donation-2': things.donation(2),
  'donation-5': things.donation(5),
  'coffee-carafe': cups.carafe(),
  'sandwich-platter': plates.platter(['#e0392f', '#f2c9a8', '#f9b531', '#a53324']),
};

/**
 * Five different doughnuts for the box, handed over in this order. The const assertion keeps the
 * ids as literal types; as plain strings they could not index the single items under strict
 * checking. It reads from the single items and not from the exported table, because that table
 * contains the box and does not exist yet when this line runs. To offer another doughnut here, its
 * id must first be an entry among the single items. The map copies nothing but finished strings,
 * so no doughnut is drawn a second time for the box.
 */
const assorted = (
  ['maple-dip', 'birthday-sprinkle', 'chocolate-dip', 'honey-glazed', 'raspberry-filled'] as const
).map((id) => single[id]);

/** A picture for each entry of the menu, by its id. Drinks in several sizes share one. */
export const menuPictures: Readonly<Record<string, string>> = {
  ...single,
  'doughnut-dozen': bakery.boxOfDoughnuts(assorted),
  'sunrise-combo': together(
    [single['house-coffee'], 140, 2, 0.74],
    [single['hash-brown'], -8, 40, 0.54],
    [single['maple-bacon-muffin'], 24, 106, 0.76],
  ),
  'club-combo': together(
    [single['iced-coffee'], 164, 2, 0.72],
    [single['potato-wedges'], -30, 4, 0.7],
    [single['turkey-club'], 38, 104, 0.8],
  ),
  'soup-and-melt': together(
    [single['earl-grey'], 164, -8, 0.6],
    [single['grilled-cheese'], 0, 14, 0.62],
    [single['tomato-soup'], 52, 82, 0.84],
  ),
  'coffee-break': together([single['house-coffee'], 84, 0, 0.94], [single['chocolate-dip'], -10, 134, 0.74]),
};
