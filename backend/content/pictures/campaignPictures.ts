/*
 * Draws the pictures of a prize campaign: a cup whose lid comes off frame by frame, the prizes in
 * their rays, two banners and a strip of sponsors' marks. One number from 0 to 1 drives the cup,
 * and all its moving parts are worked out from that, so frames can be drawn in any order. The
 * layers of the cup are split into inside and front to let a coin rise between them. Squares and
 * banners reuse the same pieces, shrunk and turned, along with dishes from the menu. Sizes of the
 * papers are set elsewhere and have to agree with those named here.
 */
import { paperCup } from './cups.ts';
import { menuPictures } from './menuPictures.ts';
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
  place,
  scatter,
  shadow,
  solid,
  steam,
  turned,
} from './svg.ts';
import { giftCard } from './things.ts';

const GOLD = '#fcb700';
const PALE_GOLD = '#ffe9a8';
const CREAM = '#fff8ec';
/**
 * Shared by the moving lid and by `goldCup`, so the frames and the still cup match.
 */
const LID = '#54292a';

/** From 0 to 1 while `value` goes from one end to the other. */
const between = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
/**
 * Starts fast and slows to a stop: half of the way in time is 0.875 of the way in distance. It
 * expects a share from 0 to 1, which `between` sees to.
 */
const settling = (share: number) => 1 - (1 - share) ** 3;

/**
 * The opacity is set on the group, so shapes that overlap inside it fade as one and do not show
 * through each other.
 */
const faded = (opacity: number, drawing: string) => `<g opacity="${opacity.toFixed(2)}">${drawing}</g>`;

/**
 * The four curves all bend towards the centre, which gives a star with four thin points.
 */
const sparkle = (x: number, y: number, size: number, colour = '#ffffff') =>
  flat(
    `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}z`,
    colour,
  );

/** Rays about a point, which fade before they reach `radius`. */
function sunburst(x: number, y: number, radius: number, turn = 0) {
  // A triangle with its tip in the centre, widening to 0.26 of the radius. Twelve of them at 30
  // degrees go once round.
  const ray = `M0 0L${-radius * 0.13} ${-radius}h${radius * 0.26}z`;
  const rays = Array.from(
    { length: 12 },
    (_, index) => `<path d="${ray}" transform="rotate(${turn + index * 30})"/>`,
  );
  // The gradient's id is fixed, so a drawing should hold a single sunburst, as those below do. A
  // second one with another radius would share the id and could get the first one's colours. The
  // gradient's centre is 0 0 because it is measured inside the moved group.
  return (
    `<radialGradient id="rays" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${radius}"><stop offset=".15" stop-color="${PALE_GOLD}"/><stop offset=".55" stop-color="${GOLD}" stop-opacity=".5"/><stop offset="1" stop-color="${GOLD}" stop-opacity="0"/></radialGradient>` +
    `<g transform="translate(${x} ${y})" fill="url(#rays)"><circle r="${radius}" opacity=".45"/>${rays.join('')}</g>`
  );
}

/** `face` turns the coin: 1 is seen from the front, 0 from the edge. */
const coin = (x: number, y: number, radius: number, face = 1) =>
  flat(oval(x + radius * 0.08, y + radius * 0.03, radius * face, radius), '#c27c00') +
  `<g transform="translate(${x} ${y}) scale(${face} 1)">${
    solid(oval(0, 0, radius), GOLD) +
    line(oval(0, 0, radius * 0.8), PALE_GOLD, radius * 0.06) +
    emblem(0, 0, radius * 1.05, '#a85f00')
  }</g>`;

/**
 * Height of the cup's edge, from which the inside, lid, coin and confetti take their places. The
 * gold band and the emblem in `cupFront` have heights of their own and would not move along.
 */
const RIM = 322;
const CUP = `M92 ${RIM}l27 232q2 14 16 18q65 15 130 0q14 -4 16 -18l27 -232q-108 40 -216 0z`;

/**
 * Drawn before the coin. `light` is the opacity of the glow, and 0 leaves the cup dark.
 */
const cupInside = (light: number) =>
  turned(oval(200, RIM, 114, 24), CREAM) +
  flat(oval(200, RIM, 103, 18), '#5b2f1a') +
  flat(oval(200, RIM + 2, 98, 15), PALE_GOLD, light);

/**
 * Drawn after the coin, which hides the part still in the cup. The rim's front half comes last,
 * over the shade at the top of the cup.
 */
const cupFront = () =>
  turned(CUP, CREAM) +
  inside(
    CUP,
    turned('M92 396q108 36 216 0v112q-108 36 -216 0z', GOLD) +
      line('M92 405q108 36 216 0M92 499q108 36 216 0', CREAM, 2.5, 0.8) +
      flat(`M80 ${RIM}h240v14q-120 44 -240 0z`, '#4a1a08', 0.13),
  ) +
  emblem(200, 470, 68, BRAND.red) +
  line(`M91 ${RIM}a109 21 0 0 0 218 0`, '#fffdf8', 10);

/** About its middle. A lifted lid shows its underside. */
const lid = (underside: number) =>
  turned('M-122 -10a122 24 0 0 1 244 0v14a122 25 0 0 1 -244 0z', LID) +
  flat(oval(0, -10, 122, 24), '#6b3837') +
  turned('M-102 -14l9 -34h186l9 34a102 19 0 0 1 -204 0z', LID) +
  solid(oval(0, -48, 93, 17), '#7a4340') +
  flat(oval(0, -49, 78, 11), LID, 0.7) +
  flat(box(-19, -39, 38, 6, 3), '#22100f') +
  line('M-108 4q22 11 58 14', '#ffffff', 3.5, 0.28) +
  line('M-116 11a122 25 0 0 0 232 0', PALE_GOLD, 3, underside);

const CONFETTI = [GOLD, '#ffffff', '#f9d3d6', '#bfe3df'];

function burst(spread: number) {
  // Without this, the areas would shrink to nothing and all thirty pieces would lie in a heap at
  // the rim while the lid is still on its way up.
  if (spread === 0) return '';
  // The seed stays the same from frame to frame, so the pieces move outwards with the growing area
  // and do not jump about.
  return scatter(5, 30, { x: 200, y: RIM - 110 * spread, rx: 180 * spread, ry: 160 * spread, hole: 0.58 })
    .map((spot) => {
      const colour = pick(CONFETTI, spot.place);
      // Places that divide by 3 become sparkles, the others strips. With four colours, both kinds
      // come in all of them.
      const piece = spot.place % 3 ? flat(box(-8, -3, 16, 6, 3), colour) : sparkle(0, 0, 13, colour);
      // The added turn, up to 160 degrees, makes the pieces tumble as they fly.
      return at({ ...spot, turn: spot.turn + spread * 160 }, piece);
    })
    .join('');
}

/**
 * The cup, 400 by 600, with its lid `progress` of the way off. Up to 0.6 the lid rises with the guest's finger; then
 * it flies off and a coin comes out.
 */
function liftedLid(progress: number) {
  const lift = between(progress, 0, 0.6);
  // Stays 0 until the lid has been lifted fully, then drives the lid, coin and confetti together.
  const flight = settling(between(progress, 0.6, 1));
  const light = between(progress, 0.02, 0.35);
  // The coin turns once round in the last part and ends facing front. Edge on, at a progress of
  // 0.7, the floor of 0.14 keeps it from vanishing.
  const spin = Math.max(0.14, Math.abs(Math.cos(between(progress, 0.6, 1) * Math.PI * 2)));
  // The centre goes from 388, behind the cup's front, to 310 at a progress of 0.6 and to 212 at
  // the end.
  const coinY = RIM + 66 - 78 * between(progress, 0.22, 0.6) - 98 * flight;
  // Shut, the lid sits at (200, 320). At 0.6 it is at (208, 192) and tilted by 13 degrees; at the
  // end it is at (284, 80), tilted by 30 and shrunk to 0.74.
  const lidAt = `translate(${200 + 8 * lift + 76 * flight} ${RIM - 2 - 128 * lift - 112 * flight}) rotate(${13 * lift + 17 * flight}) scale(${1 - 0.26 * flight})`;
  return (
    shadow(204, 576, 140, 20) +
    faded(light, sunburst(200, RIM - 30 - 80 * flight, 120 + 78 * lift, progress * 50)) +
    cupInside(light) +
    faded(light * (1 - flight), steam(136, RIM - 14 - 26 * lift) + steam(266, RIM - 8 - 20 * lift)) +
    burst(flight) +
    (progress > 0.22 ? coin(200, coinY, 50 + 20 * flight, spin) : '') +
    cupFront() +
    `<g transform="${lidAt}">${lid(light)}</g>` +
    faded(between(progress, 0.85, 1), sparkle(152, 164, 24))
  );
}

/**
 * Frames are divided by one less than this, so `cup-frame0` is shut and `cup-frame29` fully open.
 * Another count changes the list of names, and the app's own list has to follow.
 */
const CUP_FRAME_COUNT = 30;

/** 400 by 600. `FrameAnimation.tsx` of the app lists these names too. */
export const cupFrames = Object.fromEntries(
  Array.from({ length: CUP_FRAME_COUNT }, (_, frame) => [
    `cup-frame${frame}`,
    liftedLid(frame / (CUP_FRAME_COUNT - 1)),
  ]),
);

/**
 * The cast tells the type checker that the drawing exists, so an id used here must be one of
 * `menuPictures`.
 */
const dish = (id: string) => menuPictures[id] as string;
const goldCup = () => paperCup({ sleeve: GOLD, lid: LID });
/**
 * The cream border stands out 14 on all sides of a card of 600 by 380, which makes 628 by 408.
 */
const card = () => flat(box(-14, -14, 628, 408, 40), CREAM) + giftCard();

/**
 * A side of -1 mirrors the bud, tilt included, so one drawing serves both ears.
 */
const earbud = (x: number, y: number, side: 1 | -1) =>
  `<g transform="translate(${x} ${y}) scale(${side} 1) rotate(-14)">${
    solid(oval(30, 12, 21, 18), BRAND.brown) +
    solid(oval(0, 0, 36, 33), '#7fc0bd') +
    flat(oval(-5, -2, 17, 16), '#effbf6', 0.7)
  }</g>`;

const earbuds = () =>
  shadow(204, 346, 130) +
  turned(box(84, 196, 232, 146, 58), '#7fc0bd') +
  line('M90 246h220', '#3d7a78', 4) +
  flat(oval(200, 282, 6), CREAM) +
  earbud(134, 130, 1) +
  earbud(268, 114, -1);

/**
 * The arcs in the sides are half circles of radius 24 that cut notches, and the dashes mark the
 * stub.
 */
const ticket = () =>
  solid(
    'M66 124h268q12 0 12 12v40a24 24 0 0 0 0 48v40q0 12 -12 12h-268q-12 0 -12 -12v-40a24 24 0 0 0 0 -48v-40q0 -12 12 -12z',
    GOLD,
  ) +
  `<path d="M268 134v134" stroke="#a85f00" stroke-width="4" stroke-dasharray="9 9"/>` +
  emblem(172, 200, 96, '#a85f00') +
  sparkle(298, 200, 18, CREAM);

const paperPlane = () =>
  line('M44 330q70 10 60 -44t44 -36', '#79A1BF', 6, 0.7) +
  flat('M352 84L96 176l82 40z', '#bcd6e8') +
  flat('M352 84L178 216l8 84 30 -60z', '#52738C') +
  flat('M216 240l-30 60 66 -42z', '#21384A') +
  flat('M352 84L216 240l94 46z', '#dcebf5');

/** A prize in its own light. */
const shining = (drawing: string) =>
  sunburst(200, 200, 198) +
  drawing +
  sparkle(70, 92, 18) +
  sparkle(338, 300, 13) +
  sparkle(326, 70, 10, PALE_GOLD);

/** 400 by 400. */
export const campaignSquares: Record<string, string> = {
  'prize-coffee': shining(place(goldCup(), 24, 16, 0.88)),
  'prize-doughnut': shining(place(dish('birthday-sprinkle'), 24, 0, 0.88)),
  'prize-points': shining(coin(116, 256, 52, 0.8) + coin(292, 244, 44, 0.7) + coin(200, 190, 96)),
  'prize-kelmcard': shining(place(card(), 66, 112, 0.46, -10)),
  'prize-earbuds': shining(place(earbuds(), 20, 0, 0.9)),
  'prize-ballot': shining(place(ticket(), 0, 0, 1, -10)),
  'campaign-cup': goldCup(),
  'campaign-plane': paperPlane(),
  'campaign-empty-cup': `<g transform="translate(-34 -232) scale(1.04)">${shadow(230, 576, 170, 20)}${cupInside(0)}${cupFront()}<g transform="translate(326 548) rotate(-8) scale(.66)">${lid(0)}</g></g>`,
};

/** 600 by 400. */
export const campaignBanners: Record<string, string> = {
  'campaign-hero':
    place(card(), 408, 190, 0.28, 12) +
    place(dish('birthday-sprinkle'), 10, 150, 0.56) +
    place(liftedLid(1), 164, -6, 0.68),
  'campaign-prizes':
    sunburst(300, 200, 198) +
    place(card(), 330, 96, 0.36, 12) +
    place(earbuds(), 24, 90, 0.62) +
    place(goldCup(), 124, 14, 0.88) +
    place(dish('birthday-sprinkle'), 330, 186, 0.54) +
    coin(186, 336, 40),
};

/** 600 by 120: the marks of the town's firms that give prizes. */
export const sponsorMarks = () =>
  [
    [0, 1, 2, 3, 4]
      .map((bar) =>
        line(
          `M${80 + bar * 20} ${60 - pick([10, 24, 36, 20, 8], bar)}v${pick([20, 48, 72, 40, 16], bar)}`,
          '#3d7a78',
          11,
        ),
      )
      .join(''),
    flat(oval(300, 60, 44), BRAND.red) + emblem(300, 60, 54, CREAM),
    flat('M430 96l38 -70 22 38 14 -22 34 54z', '#52738C') + flat(oval(516, 28, 10), GOLD),
  ].join('');
