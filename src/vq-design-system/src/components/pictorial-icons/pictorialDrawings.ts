/*
 * Holds the vector data of the pictorial icons: each key maps to a list of shapes, made from SVG
 * path strings by small helpers that set their colours. The lists run from back to front, so order
 * matters: in PayBill the red circle follows the receipt it lies on, and the light tick on that
 * circle comes last. Outlines used more than once are constants above the map. The map is checked
 * with satisfies instead of being annotated, which keeps its literal keys for the key type derived
 * from it.
 */
import type { Shape } from '../icons/drawing';
import { area, circle, cream, detail, ink, light, outlinedArea, red, stroke } from '../icons/picture';

/**
 * A sheet from x 7 to 25 with rounded top corners and a zigzag bottom edge, shared by PayBill and
 * SplitTheBill. From (25, 28) the edge runs left in steps of 3, switching between y 25.5 and 28.
 * Five steps are written out and end at (10, 25.5); the closing z draws the sixth, back to (7,
 * 28). A change of width has to fit these steps.
 */
const receipt = 'M7 28V5a1 1 0 0 1 1-1h16a1 1 0 0 1 1 1v23l-3-2.5-3 2.5-3-2.5-3 2.5-3-2.5z';
/**
 * The body narrows from x 8 to 24 at the top to x 9.6 to 22.4 above its rounded bottom corners.
 * Order uses the path twice, first as the cream area and then as an ink line listed after the red
 * area, so that the outline follows both fills.
 */
const cup = 'M8 11h16l-1.6 16.2a2 2 0 0 1-2 1.8h-8.8a2 2 0 0 1-2-1.8z';

/**
 * The coin and badge common to AddFunds and WithdrawFunds, which add a light plus or bar centred
 * on the badge at (23.5, 8.5). Moving the badge means moving both signs. The two centres lie 10
 * apart in x and in y, about 14.1 in all, which is less than the radii together, 9.5 + 6 = 15.5.
 * So the circles overlap, and the badge has to come after the coin.
 */
const badgedCoin = [
  outlinedArea(cream, circle(13.5, 18.5, 9.5)),
  detail(
    'M16.5 15.5c-.5-1-1.5-1.5-3-1.5-1.7 0-3 .8-3 2.2 0 3.1 6.2 1.5 6.2 4.7 0 1.4-1.4 2.2-3.2 2.2-1.5 0-2.8-.6-3.2-1.7M13.5 12.25v1.7M13.5 23.1v1.7',
    1.75,
  ),
  area(red, circle(23.5, 8.5, 6)),
];

/** On a grid of 32 by 32. Content names these keys. */
export const pictorialDrawings = {
  AddFunds: [...badgedCoin, stroke(light, 'M23.5 5.5v6M20.5 8.5h6')],
  Community: [
    outlinedArea(cream, circle(6.5, 13, 3)),
    outlinedArea(cream, circle(25.5, 13, 3)),
    ink('M2.5 25c0-3.5 1.5-5.5 4-5.5M29.5 25c0-3.5-1.5-5.5-4-5.5'),
    outlinedArea(light, circle(16, 10, 4.5)),
    outlinedArea(red, 'M8 27c0-5.5 3-9 8-9s8 3.5 8 9z'),
  ],
  Delivery: [
    outlinedArea(red, 'M4 7h9a1 1 0 0 1 1 1v6H3V8a1 1 0 0 1 1-1z'),
    ink('M17 7h3.5l3 10.5M10.5 24h10c0-3.5 1.2-5.5 3-6.5M3 18h11a2 2 0 0 1 2 2v4'),
    outlinedArea(cream, circle(7.5, 24, 3.5)),
    outlinedArea(cream, circle(24.5, 24, 3.5)),
  ],
  Donut: [
    area(cream, circle(16, 16, 12) + circle(16, 16, 4)),
    area(
      red,
      `M16 5.5c2.5 0 4 1.5 6 2.5s3.2 2.5 3.7 5 .6 4-.2 6-2.5 3.2-4.5 4.5-3.5 2.3-6 2-4-1.6-6-3-2.8-3-3.2-5.5 0-4.3 1.2-6.2S10 8.5 11.5 7.2 14 5.5 16 5.5z${circle(16, 16, 5)}`,
    ),
    stroke(
      light,
      'M15 8.5l2 .5M21.5 11.5l1 1.7M23 18.5l-1.2 1.5M17.5 22.7l-2 .3M10.5 20.5l-1-1.5M8.7 14.2l.8-1.7',
      1.75,
    ),
    ink(circle(16, 16, 12) + circle(16, 16, 4)),
  ],
  Games: [
    outlinedArea(
      cream,
      'M10.5 9h11a7 7 0 0 1 6.8 5.5l1.2 6.5a3.6 3.6 0 0 1-6.5 2.7L20.5 21h-9L9 23.7A3.6 3.6 0 0 1 2.5 21l1.2-6.5A7 7 0 0 1 10.5 9z',
    ),
    detail('M11 12.5v5M8.5 15h5'),
    area(red, circle(19.5, 16.5, 1.75) + circle(23, 13.5, 1.75)),
  ],
  Gifts: [
    outlinedArea(cream, 'M6 15h20v12a1 1 0 0 1-1 1H7a1 1 0 0 1-1-1z'),
    outlinedArea(cream, 'M5 10h22a1 1 0 0 1 1 1v4H4v-4a1 1 0 0 1 1-1z'),
    area(red, 'M13.5 11h5v16h-5z'),
    outlinedArea(red, 'M16 10c-1.5-4-3.5-6-5.5-6a3 3 0 0 0 0 6zM16 10c1.5-4 3.5-6 5.5-6a3 3 0 0 1 0 6z'),
    ink('M4 15h24'),
  ],
  JoinOurTeam: [
    outlinedArea(light, circle(16, 12, 5.5)),
    outlinedArea(red, 'M10 10.5C10 6.5 12.5 4 16 4s6 2.5 6 6.5zM22 10.5h4.5'),
    outlinedArea(cream, 'M5.5 28c0-5.5 4-8 10.5-8s10.5 2.5 10.5 8z'),
    detail('M12 20.5v7M20 20.5v7'),
  ],
  KelmsWordGame: [
    outlinedArea(cream, 'M5 6h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2z'),
    detail('M7.5 10v6.5M12.5 10l-5 4M9.7 12.3l2.8 4.2'),
    outlinedArea(red, 'M17 13h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H17a2 2 0 0 1-2-2V15a2 2 0 0 1 2-2z'),
    stroke(light, 'M18.5 17l1.7 6.5 1.8-5 1.8 5 1.7-6.5'),
  ],
  Lltw: [
    outlinedArea(cream, 'M8.5 15h15l-1.4 12a2 2 0 0 1-2 1.8h-8.2a2 2 0 0 1-2-1.8z'),
    outlinedArea(red, 'M6.5 10.5l18.5-5M9.5 9.7l.2-4 11-3 1.8 3.5z'),
    area(red, 'M16 17.5l1.25 2.75 3 .3-2.25 2 .65 3L16 24l-2.65 1.55.65-3-2.25-2 3-.3z'),
  ],
  Mobile: [
    outlinedArea(cream, 'M10 3h12a2 2 0 0 1 2 2v22a2 2 0 0 1-2 2H10a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z'),
    area(red, 'M12 10.5h8l-.8 8a1 1 0 0 1-1 .9h-4.4a1 1 0 0 1-1-.9z'),
    stroke(red, 'M11.5 9h9'),
    detail('M14.5 25h3'),
  ],
  Offers: [
    outlinedArea(cream, 'M17 4.5h8.5a2 2 0 0 1 2 2V15L15.4 27.1a2 2 0 0 1-2.8 0l-7.7-7.7a2 2 0 0 1 0-2.8z'),
    area(red, circle(22.5, 9.5, 2)),
    stroke(red, 'M11 17.5l7 2.5'),
    area(red, `${circle(15.75, 15.5, 1.5)}${circle(13.25, 22, 1.5)}`),
  ],
  Order: [
    area(cream, cup),
    area(red, 'M9 15.5h14l-.8 8H9.8z'),
    ink(cup),
    outlinedArea(light, 'M6.5 11h19M8.5 11l1-5.5h13l1 5.5z'),
  ],
  PayBill: [
    outlinedArea(cream, receipt),
    detail('M11.5 9h9M11.5 13.5h5'),
    area(red, circle(23, 20, 6)),
    stroke(light, 'M20.25 20.25l2 2 3.5-4'),
  ],
  Payments: [
    outlinedArea(cream, 'M5 7h22a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2z'),
    area(red, 'M4 11h24v4H4z'),
    detail('M7.5 20.5h5'),
  ],
  SendOrRequest: [
    area(cream, circle(16, 16, 12.5)),
    stroke(red, 'M7.5 12.5H24M19.5 8l4.5 4.5-4.5 4.5', 2.25),
    detail('M24.5 20.5H8M12.5 16L8 20.5l4.5 4.5', 2.25),
  ],
  Shop: [
    outlinedArea(red, 'M6.5 11h19l1.3 15.8a2 2 0 0 1-2 2.2H7.2a2 2 0 0 1-2-2.2z'),
    ink('M11 15V8.5a5 5 0 0 1 10 0V15'),
  ],
  SplitTheBill: [
    outlinedArea(cream, receipt),
    stroke(red, 'M16 6.5v2M16 11.5v2M16 16.5v2M16 21.5v1'),
    detail('M10.5 10h2M10.5 14.5h2M19.5 10h2M19.5 14.5h2'),
  ],
  StoreLocator: [
    outlinedArea(cream, 'M4 16l7-3 10 3 7-3v12.5l-7 3-10-3-7 3z'),
    detail('M11 13v12.5M21 16v12.5'),
    outlinedArea(red, 'M16 20.5c-4.3-4.3-6.5-7.3-6.5-10.5a6.5 6.5 0 0 1 13 0c0 3.2-2.2 6.2-6.5 10.5z'),
    area(light, circle(16, 10, 2.25)),
  ],
  Support: [
    outlinedArea(
      cream,
      'M6 5h20a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-9l-6.5 5.5V23H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2z',
    ),
    stroke(red, 'M13 11.5a3 3 0 1 1 4.5 2.6c-1 .6-1.5 1.1-1.5 2', 2.25),
    area(red, circle(16, 19.25, 1.4)),
  ],
  WithdrawFunds: [...badgedCoin, stroke(light, 'M20.5 8.5h6')],
} satisfies Record<string, readonly Shape[]>;
