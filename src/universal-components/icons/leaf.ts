import type { Shape } from '@/vq-design-system/src/components/icons/drawing';
import { paymentDrawings } from '@/vq-design-system/src/components/payment-icons/paymentDrawings';

const [, leaf] = paymentDrawings.KelmsRewards;
/** Where the leaf stands in the drawing that it is taken from. */
const CENTRE = { x: 18, y: 12 };
const HEIGHT = 17.5;

/** The brand's solid leaf about a point. */
export const leafAt = (x: number, y: number, height: number, fill: string): Shape => {
  const scale = height / HEIGHT;
  return {
    ...leaf,
    fill,
    transform: `translate(${x - CENTRE.x * scale} ${y - CENTRE.y * scale}) scale(${scale})`,
  };
};
