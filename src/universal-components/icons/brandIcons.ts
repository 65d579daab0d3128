/*
 * Registers the chain's own icons as soon as it is imported, which makes each key drawable as
 * "custom:" and that key. Some rows lend a shared drawing a second name, and others are put
 * together here from paths and rectangles. Shapes are painted in the order of their array, so the
 * ground of a flag has to come before what lies on it.
 */
import { evenOdd, filled, line, outlined, type Shape } from '@/vq-design-system/src/components/icons/drawing';
import { lineDrawings as drawn } from '@/vq-design-system/src/components/icons/icons';
import { area, circle } from '@/vq-design-system/src/components/icons/picture';
import { paymentDrawings } from '@/vq-design-system/src/components/payment-icons/paymentDrawings';
import { registerDrawings } from './createDrawing';

/**
 * Drawn around x = 18 and moved into place by the flag's transform, which scales first: 18 × 0.457
 * + 1.77 ≈ 10, the middle of a flag 20 wide.
 */
const MAPLE_LEAF =
  'M19.63 5.93l1.58-.85a.3.3 0 0 1 .44.33l-.67 3.49l1.62-1.73a.3.3 0 0 1 .5.09l.42 1.14l2.42-.46a.3.3 0 0 1 .35.38l-.79 2.59l1.15.58a.3.3 0 0 1 .05.5l-4.22 3.39l.53 1.43a.3.3 0 0 1 -.33.4l-3.99-.63v3.78a.3.3 0 0 1 -.3.3h-.78a.3.3 0 0 1 -.3-.3v-3.78l-3.99.63a.3.3 0 0 1 -.33-.4l.53-1.43l-4.22-3.39a.3.3 0 0 1 .05-.5l1.15-.58l-.79-2.59a.3.3 0 0 1 .35-.38l2.42.46l.42-1.14a.3.3 0 0 1 .5-.09l1.62 1.73l-.67-3.49a.3.3 0 0 1 .44-.33l1.58.85l1.36-2.57a.3.3 0 0 1 .54 0z';

/**
 * The flag is 11 high and has 13 stripes, so one is about 0.846 high.
 */
const STRIPE = 11 / 13;
/**
 * Holds the seven red stripes only; the white ground shows through as the six between them. The
 * last starts at 12 × 0.846 ≈ 10.15 and ends at the lower edge, 11.
 */
const stripes = [0, 2, 4, 6, 8, 10, 12].map(
  (row): Shape => ({ y: row * STRIPE, width: 20, height: STRIPE, fill: '#B22234' }),
);
/**
 * Three rows of four dots, joined into one white path later. The `y + 0.45` puts the rows at 1.45,
 * 2.95 and 4.45, inside the blue field, which is 8 wide and about 5.92 high.
 */
const stars = [1, 2.5, 4].flatMap((y) => [1.2, 3, 4.8, 6.6].map((x) => circle(x, y + 0.45, 0.42)));

/** The chain's own drawings. */
export const brandIcons = registerDrawings({
  VqAccount: drawn.Account,
  VqCanadaFlag: {
    viewBox: '0 0 20 11',
    shapes: [
      { width: 20, height: 11, fill: '#FF0000' },
      { x: 5, width: 10, height: 11, fill: 'white' },
      { d: MAPLE_LEAF, fill: '#FF0000', transform: 'translate(1.77 0.01) scale(0.457)' },
    ],
  },
  VqHome: drawn.Rewards,
  VqMailReceived: outlined(
    line(
      'M21.25 11.5v-5a1.75 1.75 0 0 0 -1.75-1.75h-15a1.75 1.75 0 0 0 -1.75 1.75v10.5a1.75 1.75 0 0 0 1.75 1.75h7.75',
    ),
    line('M3.25 5.75l8.75 6.75l8.75-6.75'),
    line('M15.25 18l2.25 2.25l4-4.5'),
  ),
  VqOffer: drawn.Offer,
  VqOrder: drawn.Order,
  VqOrderFilled: filled(
    evenOdd(
      'M5.65 7.5l.77-3.41a.75.75 0 0 1 .73-.59h9.7a.75.75 0 0 1 .73.59l.77 3.41h.9a.75.75 0 0 1 0 1.5h-.58l-1.18 10.74a2 2 0 0 1 -1.99 1.76h-6.99a2 2 0 0 1 -2.01-1.77l-1.17-10.73h-.58a.75.75 0 0 1 0-1.5zM16.4 16l.3-2.75h-9.4l.3 2.75z',
    ),
  ),
  VqQr: drawn.QrCode,
  VqKelmsCard: { viewBox: '0 -6 36 36', shapes: paymentDrawings.KelmsCard },
  VqUsFlag: {
    viewBox: '0 0 20 11',
    shapes: [
      { width: 20, height: 11, fill: 'white' },
      ...stripes,
      { width: 8, height: 7 * STRIPE, fill: '#3C3B6E' },
      area('white', stars.join('')),
    ],
  },
  KelmsCard: { viewBox: '0 -6 36 36', shapes: paymentDrawings.KelmsRewards },
});
