/*
 * Holds the payment drawings as plain data, each a list of shapes painted in array order, so the
 * card comes first and its marks lie over it. Some marks are cut by position from the wide
 * drawings, where `slice(1)` drops the first shape, so a new order there changes what is drawn
 * here. `onCard` brings those down to the small card: 36 × 0.6667 gives 24 and 24 × 0.6667 gives
 * 16. It sets its own transform and fill rule over a mark's, and keeps the mark's colour unless a
 * fill is passed.
 */
import type { Shape } from '@/vq-design-system/src/components/icons/drawing';
import { area, circle, stroke } from '@/vq-design-system/src/components/icons/picture';
import { paymentDrawings as wide } from '@/vq-design-system/src/components/payment-icons/paymentDrawings';
import type { DrawingData } from './createDrawing';

/**
 * In a square of 24 this leaves 4 units above and 4 below, as 4 + 16 + 4 = 24. It sets no `x`,
 * which SVG takes as 0, and `cardFrame` then replaces both `x` and `y`. The edge drawn there is 23
 * by 15 and inset by 0.5, so that a line one unit wide ends at the rim of the card and is not cut
 * off.
 */
const plainCard = (fill: string): Shape => ({ y: 4, width: 24, height: 16, rx: 2, fill });

/** A white card with a thin edge, moved by as much as it is told. */
const cardFrame = (x = 0, y = 0): Shape[] => [
  { ...plainCard('white'), x, y: 4 + y },
  {
    x: 0.5 + x,
    y: 4.5 + y,
    width: 23,
    height: 15,
    rx: 1.5,
    fill: 'white',
    stroke: 'black',
    strokeOpacity: 0.3,
  },
];

/** Marks drawn for a card of 36 by 24, on one of 24 by 16. */
const onCard = (marks: readonly Shape[], fill?: string, x = 0, y = 0): Shape[] =>
  marks.map((mark) => ({
    ...mark,
    fill: fill ?? mark.fill,
    fillRule: 'evenodd',
    transform: `translate(${x} ${4 + y}) scale(0.6667)`,
  }));

/**
 * Spread into both the frame and the marks of Visa, so that they move as one. `as const` keeps it
 * a pair, without which it could not be spread into the two parameters `x` and `y`. The card then
 * ends at 0.541 + 24 = 24.541, which fits that drawing's view box of 25 but would be cut by one of
 * 24.
 */
const visaOffset = [0.541016, 0.33984] as const;
/**
 * Taken apart by position because each is painted in another colour: the wedge goes down first in
 * orange, then the name in black.
 */
const [, discoverName, discoverWedge] = wide.Discover;
/**
 * Drawn twice for Paypal, the second time 1.7 lower and further right. The darker shape laid over
 * both starts at y 8.1, which is 6.4 + 1.7, so a change to this path or to that shift means
 * redrawing the shape as well.
 */
const letterP = 'M9.4 6.4h4.3c2.3 0 3.4 1.3 3 3.3c-.4 2.3-2 3.4-4.2 3.4h-1.6l-.6 3.5h-2.7z';

/** The cards and services with which guests pay. Their colours are fixed. */
export const paymentMarks = {
  AddCard: { rootFill: 'none', shapes: [...cardFrame(), stroke('#1F1F1F', 'M12 8.25v7.5M8.25 12h7.5', 1.5)] },
  Amex: { shapes: [plainCard('#1F72CD'), ...onCard(wide.Amex.slice(1))] },
  Applepay: { shapes: [...cardFrame(), ...onCard(wide.ApplePay.slice(1), 'black')] },
  Cash: {
    rootFill: 'none',
    shapes: [
      plainCard('#198737'),
      stroke(
        '#F5EBDC',
        'M14.1 10.2a2.1 1.7 0 0 0 -2.1-1.3c-1.2 0-2.1.6-2.1 1.5c0 2.1 4.3 1.1 4.3 3.2c0 .9-.9 1.5-2.2 1.5a2.2 1.7 0 0 1 -2.2-1.3M12 7.4v9.2M3.5 7.5h1M19.5 7.5h1M3.5 16.5h1M19.5 16.5h1',
        1.1,
      ),
    ],
  },
  Diners: {
    shapes: [
      ...cardFrame(),
      area(
        '#145095',
        `${circle(12, 12, 6.2)}${circle(12, 12, 5.1)}M10.9 8a4.15 4.15 0 0 0 0 8zM13.1 8a4.15 4.15 0 0 1 0 8z`,
      ),
    ],
  },
  Discover: {
    viewBox: '0 0 25 25',
    shapes: [
      ...cardFrame(),
      ...onCard([discoverWedge], '#FD6020'),
      ...onCard([discoverName], 'black'),
      area('#FD6020', circle(12.68, 10.94, 1.45)),
    ],
  },
  GooglePay: {
    viewBox: '0 0 753 400',
    shapes: [
      { width: 753, height: 400, rx: 200, fill: '#fff' },
      { x: 8, y: 8, width: 737, height: 384, rx: 192, stroke: '#3C4043', strokeWidth: 16, fill: 'none' },
      { ...wide.GooglePay[2], fill: '#3C4043', transform: 'translate(-66 -76) scale(22)' },
      { d: 'M247 200A62 62 0 0 1 228.8 243.8M185 200h76', stroke: '#4285F4', strokeWidth: 30, fill: 'none' },
      { d: 'M228.8 243.8A62 62 0 0 1 130.3 229.1', stroke: '#34A853', strokeWidth: 30, fill: 'none' },
      { d: 'M130.3 229.1A62 62 0 0 1 131.3 169', stroke: '#FABB05', strokeWidth: 30, fill: 'none' },
      { d: 'M131.3 169A62 62 0 0 1 228.8 156.2', stroke: '#E94235', strokeWidth: 30, fill: 'none' },
    ],
  },
  Jcb: {
    rootFill: 'none',
    shapes: [
      ...cardFrame(),
      { x: 4.5, y: 6.75, width: 4.5, height: 10.5, rx: 1.5, fill: '#0E4C96' },
      { x: 9.75, y: 6.75, width: 4.5, height: 10.5, rx: 1.5, fill: '#C8202F' },
      { x: 15, y: 6.75, width: 4.5, height: 10.5, rx: 1.5, fill: '#2E8B3D' },
      stroke('white', 'M7.7 10.2v2.7a1 1 0 0 1 -2 0', 0.9),
      stroke('white', 'M13.1 10.8a1.3 1.3 0 1 0 0 2.4', 0.9),
      stroke('white', 'M16.2 10.2v3.6h1.2a.9.9 0 0 0 0-1.8h-1.2h1a.9.9 0 0 0 0-1.8z', 0.8),
    ],
  },
  Mastercard: {
    shapes: [
      ...cardFrame(),
      area('#ED0006', circle(9.6, 12, 4.5)),
      area('#F9A000', circle(14.4, 12, 4.5)),
      area('#FF5E00', 'M12 8.2a4.5 4.5 0 0 1 0 7.6a4.5 4.5 0 0 1 0-7.6z'),
    ],
  },
  PaymentMethods: {
    viewBox: '0 0 24 17',
    rootFill: 'none',
    shapes: [
      {
        x: 0.512695,
        y: 3.16873,
        width: 22.3885,
        height: 9.66667,
        rx: 1.5,
        stroke: '#1F1F1F',
      },
      { x: 0.512695, y: 5.5, width: 22.3885, height: 2.25, stroke: '#1F1F1F' },
    ],
  },
  Paypal: {
    shapes: [
      ...cardFrame(),
      area('#253B80', letterP),
      { ...area('#179BD7', letterP), transform: 'translate(1.7 1.7)' },
      area('#222D65', 'M11.7 8.1h4.9c.2.5.2 1 .1 1.6c-.4 2.3-2 3.4-4.2 3.4h-1.6z'),
      area('#253B80', 'M10.9 13.1l-.6 3.5h-.1l.6-3.5z'),
    ],
  },
  Visa: {
    viewBox: '0 0 25 25',
    shapes: [...cardFrame(...visaOffset), ...onCard(wide.Visa.slice(1), '#1434CB', ...visaOffset)],
  },
} satisfies Record<string, DrawingData>;
