/*
 * Builds SVG markup for things other than dishes: tableware, a bag, a pager, cards, a map and
 * street scenes. Each function returns bare shapes in painting order, on the grid of 400 by 400
 * unless its comment names another size. Shading refers to the gradients in `DEFS` by id, so the
 * document around the shapes must hold them. Lettering stays as text elements and therefore
 * depends on the fonts available where the picture is rendered, whereas the emblem is an outline
 * and does not.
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
  turned,
} from './svg.ts';

/**
 * Each piece is drawn upright about its own origin and then turned by -10, 0 or 10 degrees, which
 * spreads the three like a fan. The fork's head ends at y = -8, past the start of its handle at
 * -10, so no gap shows between them.
 */
export const cutlery = () =>
  shadow(206, 352, 130) +
  at(
    { x: 128, y: 200, turn: -10 },
    turned('M-8 -10h16v150q0 12 -8 12t-8 -12z', '#d9a866') +
      turned('M-26 -140h10v70h8v-70h16v70h8v-70h10v98q0 34 -26 34t-26 -34z', '#d9a866'),
  ) +
  at(
    { x: 200, y: 200, turn: 0 },
    turned('M-9 -10h18v150q0 12 -9 12t-9 -12z', '#cf9a55') +
      turned('M-14 0v-134q34 8 32 70q0 44 -18 64z', '#cf9a55'),
  ) +
  at(
    { x: 272, y: 200, turn: 10 },
    turned('M-8 -20h16v160q0 12 -8 12t-8 -12z', '#d9a866') +
      turned(oval(0, -84, 30, 54), '#d9a866') +
      flat(oval(2, -80, 19, 40), '#4a1a08', 0.14),
  );

/**
 * Each napkin lies 13 higher than the one before and is turned 4 degrees further: the first is at
 * y = 226 with -8 degrees, the fourth at 187 with 4. The middle of the diamond is 30 below its
 * origin, so the top one is centred on 217 and the emblem on 216. Another napkin would mean moving
 * the emblem too.
 */
export const napkins = () =>
  shadow(206, 316, 160, 30) +
  [0, 1, 2, 3]
    .map((index) =>
      at(
        { x: 200, y: 226 - index * 13, turn: -8 + index * 4 },
        solid('M-130 40L0 -44L130 40L0 104z', pick(['#f0e2cc', '#fffaf0'], index)),
      ),
    )
    .join('') +
  emblem(198, 216, 64, BRAND.red);

/**
 * The amount is centred across by `text-anchor`, but its y is the baseline, so it sits 24 below
 * the coin's middle at 208 to look centred. The lettering stays at 66 however long the number is,
 * while the inner disc is 98 across, so there is room for short amounts only.
 */
export const donation = (amount: number) =>
  shadow(206, 346, 124) +
  solid(
    'M200 330c-112 -62 -150 -142 -122 -196c24 -46 92 -44 122 4c30 -48 98 -50 122 -4c28 54 -10 134 -122 196z',
    BRAND.red,
  ) +
  line('M104 158q8 -34 42 -38', '#ffffff', 12, 0.55) +
  solid(oval(200, 208, 62), '#f7c948') +
  flat(oval(200, 208, 49), '#fbdc7a') +
  `<text x="200" y="${232}" text-anchor="middle" font-family="Figtree, DejaVu Sans, sans-serif" font-weight="700" font-size="66" fill="${BRAND.brown}">${amount}</text>`;

/**
 * The same oval twice, 10 apart, gives the plate its thickness. The crumbs take their widths of 7,
 * 4 and 5 in turn and come before the face, so that they cannot cover it. The mouth bends upwards
 * in the middle, which makes it a sad one.
 */
export const emptyPlate = () =>
  shadow(206, 306, 186, 40) +
  turned(oval(200, 214, 172, 112), '#efe4d3') +
  turned(oval(200, 204, 172, 112), '#fffdf7') +
  flat(oval(200, 206, 122, 76), '#f1e7d7') +
  scatter(5, 15, { x: 216, y: 206, rx: 76, ry: 44 })
    .map((spot) => at(spot, flat(oval(0, 0, pick([7, 4, 5], spot.place), 4), '#c98536')))
    .join('') +
  line('M160 190q8 -10 18 0M222 190q8 -10 18 0M176 236q24 -16 48 0', BRAND.brown, 7);

/**
 * The things inside come first and the bag after them, because the bag has to hide their lower
 * ends: the cup reaches about y = 174 and the roll about 158, both below the bag's edge at 132.
 * The twelve strokes of the jagged edge are 18 wide each and lead from x = 92 to 308; the shaded
 * corners at the foot rely on those two sides.
 */
export const paperBag = () =>
  shadow(206, 362, 128) +
  at(
    { x: 252, y: 104, turn: 16 },
    turned('M-26 -60h52l-4 130h-44z', BRAND.cream) +
      turned('M-24 -30h48l-2 50h-44z', BRAND.red) +
      turned('M-30 -72h60v14h-60z', '#fffdf8'),
  ) +
  at(
    { x: 150, y: 116, turn: -14 },
    solid(box(-54, -34, 108, 76, 26), '#d98f3c') + line('M-30 -18q20 -12 50 -8', '#ffffff', 8, 0.5),
  ) +
  turned(
    'M92 132l18 -14l18 14l18 -14l18 14l18 -14l18 14l18 -14l18 14l18 -14l18 14l18 -14l18 14v206q0 18 -18 18h-180q-18 0 -18 -18z',
    '#dcb27c',
  ) +
  flat('M92 300l20 56h-2q-18 0 -18 -18zM308 300l-20 56h2q18 0 18 -18z', '#4a1a08', 0.12) +
  emblem(200, 248, 120, BRAND.red);

/**
 * The darker box lies 16 lower than the upper one and shows as the side of the device.
 */
export const beeper = () =>
  shadow(206, 326, 150, 30) +
  solid(box(74, 118, 252, 200, 44), '#2b1817') +
  solid(box(74, 102, 252, 200, 44), BRAND.brown) +
  Array.from({ length: 10 }, (_, index) => {
    // Ten lamps, 36 degrees apart, on an oval of 104 by 78 that stays within the case. The first
    // is at (304, 202) and the sixth opposite at (96, 202). An even number is needed for the two
    // colours to alternate all the way round; with eleven, the last and the first would match.
    const angle = (index / 10) * Math.PI * 2;
    return flat(
      oval(200 + Math.cos(angle) * 104, 202 + Math.sin(angle) * 78, 8),
      pick(['#ff5a4f', '#ffd0c9'], index),
    );
  }).join('') +
  turned(oval(200, 202, 58, 52), BRAND.red) +
  `<text x="200" y="222" text-anchor="middle" font-family="Figtree, DejaVu Sans, sans-serif" font-weight="700" font-size="56" fill="#fff">24</text>` +
  line('M66 92q-26 26 -28 58M334 92q26 26 28 58', BRAND.red, 10);

/** A card of 600 by 380. */
export const giftCard = (withMark = true) =>
  inside(
    box(0, 0, 600, 380, 28),
    `<rect width="600" height="380" fill="${BRAND.red}"/><circle cx="520" cy="60" r="190" fill="#d93a4f"/><circle cx="90" cy="380" r="170" fill="#a80d26"/>` +
      scatter(4, 34, { x: 330, y: 170, rx: 300, ry: 190 })
        .map((spot) =>
          at(spot, line('M-9 0h18', pick(['#ffd166', '#fff6e6', '#f59fae'], spot.place), 8, 0.9)),
        )
        .join(''),
  ) +
  (withMark ? emblem(300, 190, 230, '#fff') : '') +
  `<rect width="600" height="380" rx="28" fill="url(#light)"/>`;

/** The name for the balance line, 480 by 120. */
export const giftCardLabel = () =>
  `${emblem(70, 60, 92, BRAND.red)}<text x="134" y="82" font-family="Figtree, DejaVu Sans, sans-serif" font-weight="700" font-size="58" fill="${BRAND.brown}">KelmCard</text>`;

/** A pass in a phone's wallet, 480 by 320. */
export const walletPass = () =>
  `<rect x="40" y="30" width="400" height="260" rx="30" fill="#3b4a52"/><rect x="70" y="56" width="340" height="70" rx="16" fill="#f7c948"/><rect x="70" y="92" width="340" height="70" rx="16" fill="#5aa469"/>` +
  `<rect x="70" y="128" width="340" height="120" rx="16" fill="${BRAND.red}"/>${emblem(240, 184, 76, '#fff')}<path d="M40 210h120q20 0 24 18t26 18h60q22 0 26 -18t24 -18h120v50q0 30 -30 30h-340q-30 0 -30 -30z" fill="#2b373d"/><rect x="40" y="30" width="400" height="260" rx="30" fill="url(#light)"/>`;

/**
 * The tip is the origin, so (x, y) is the place marked, and `size` scales about it without
 * shifting it. The head reaches 130 above the tip before scaling: at size 1.25 that is 162.5, so a
 * pin at y = 190 ends at 27.5, still on the map.
 */
const pin = (x: number, y: number, size: number, colour = BRAND.red) =>
  at(
    { x, y, turn: 0 },
    `<g transform="scale(${size})">${flat(oval(4, 2, 20, 6), '#4a1a08', 0.25)}${solid('M0 0c-36 -44 -46 -62 -46 -84a46 46 0 0 1 92 0c0 22 -10 40 -46 84z', colour)}${flat(oval(0, -84, 20), '#fff')}</g>`,
  );

/** A town from above, 600 by 400. */
export const map = () =>
  `<rect width="600" height="400" rx="24" fill="#f3e9d8"/>` +
  inside(
    box(0, 0, 600, 400, 24),
    flat('M-20 300q120 -60 220 10t420 -40v160h-640z', '#a9d3dd') +
      flat('M330 40h150v110h-150z', '#bfd79a') +
      line('M-20 120L620 40M-20 240L620 190M120 -20L170 420M300 -20L330 420M510 -20L480 420', '#ffffff', 22) +
      line('M-20 180L620 110', '#fbd98d', 26) +
      [
        [40, 40],
        [200, 50],
        [60, 160],
        [200, 170],
        [370, 190],
        [540, 150],
        [530, 30],
      ]
        .map(([x = 0, y = 0], index) => flat(box(x, y, 56, 36, 5), pick(['#e2d2b8', '#d9c4a4'], index)))
        .join('') +
      scatter(5, 10, { x: 405, y: 95, rx: 60, ry: 42 })
        .map((spot) => solid(oval(spot.x, spot.y, 13), '#7fae5a'))
        .join(''),
  ) +
  pin(240, 190, 1.25) +
  pin(440, 250, 0.8, BRAND.brown) +
  pin(110, 110, 0.7, BRAND.brown);

/** Somebody on a scooter with a bag, 400 by 400. */
export const courier = () =>
  shadow(206, 334, 170, 22) +
  solid(box(60, 120, 116, 106, 14), BRAND.red) +
  emblem(118, 172, 72, '#fff') +
  solid(
    'M50 240q6 -20 40 -20h100q24 0 30 34h30l26 -96h-26v-20h44l30 138q-4 18 -26 18h-222q-26 0 -26 -54z',
    '#f7c948',
  ) +
  solid('M176 232c-4 -60 14 -92 42 -92c26 0 30 24 28 40l40 12v22h-50l-10 50h-30z', BRAND.brown) +
  solid(oval(228, 104, 34), '#e8b48c') +
  solid('M190 104c-4 -50 80 -52 78 -6l14 8h-92z', BRAND.red) +
  [106, 300].map((x) => solid(oval(x, 298, 38), '#33261f') + flat(oval(x, 298, 17), '#e9dcc8')).join('');

/** Our house at the corner, 600 by 400. */
export const restaurant = () =>
  `<rect width="600" height="400" fill="#cfe6ea"/><circle cx="490" cy="80" r="42" fill="#ffe3a1"/>` +
  flat(oval(120, 90, 70, 18), '#fff', 0.8) +
  flat(oval(170, 76, 50, 18), '#fff', 0.8) +
  flat('M0 330h600v70h-600z', '#d9cbb6') +
  flat('M0 350h600v50h-600z', '#8d857c') +
  solid('M90 130h420v206h-420z', '#f4e3c8') +
  solid('M80 104h440v34h-440z', BRAND.brown) +
  solid('M180 60h240v60h-240z', BRAND.red) +
  emblem(300, 90, 46, '#fff') +
  [110, 386]
    .map(
      (x) =>
        flat(`M${x} 184h104v108h-104z`, '#5b6f74') +
        flat(`M${x} 184h104l-104 80z`, '#fff', 0.25) +
        flat(`M${x + 12} 250h80v42h-80z`, '#ffd98a', 0.65),
    )
    .join('') +
  solid('M246 190h108v146h-108z', '#7a4630') +
  flat('M258 202h84v84h-84z', '#ffe2a6') +
  flat(oval(334, 300, 5), '#f7c948') +
  [0, 1, 2, 3, 4, 5, 6, 7]
    .map((index) => flat(`M${92 + index * 52} 150h52v20q-26 22 -52 0z`, pick([BRAND.red, '#fffaf0'], index)))
    .join('') +
  [56, 548]
    .map((x) => solid(`M${x - 20} 304h40l-6 34h-28z`, '#b5692c') + solid(oval(x, 282, 30, 32), '#6f9f4c'))
    .join('');
