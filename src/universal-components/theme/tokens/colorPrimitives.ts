import { brandColors, daylight } from '@/brand/palette';
import { spacing } from '@/brand/spacing';

const shade = (rgb: string, share: number) => `rgba(${rgb},${share})`;
/** Brown instead of black, which looks better on the chain's cream background. */
const coffee = (share: number) => shade('63,32,33', share);
const milk = (share: number) => shade('255,255,255', share);

export const blackOpacity = { 5: coffee(0.05), 10: coffee(0.1), 30: coffee(0.3), 80: coffee(0.8) };
export const whiteOpacity = { 10: milk(0.1), 30: milk(0.3), 50: milk(0.5) };

/** Plain values for code that draws outside the kit. Lengths carry their unit, so that they can join a shorthand. */
export const primitive = {
  $white: brandColors.white,
  $black: brandColors.black,
  $error: daylight.error,
  $blackOpacity10: blackOpacity[10],
  $blackOpacity30: blackOpacity[30],
  $whiteOpacity10: whiteOpacity[10],
  $whiteOpacity30: whiteOpacity[30],
  $spacing1: `${spacing[1]}px`,
  $spacing2: `${spacing[2]}px`,
  $spacing3: `${spacing[3]}px`,
  $spacing4: `${spacing[4]}px`,
  $spacing5: `${spacing['4.5']}px`,
  $spacing6: `${spacing[5]}px`,
  vq: {
    $coffeeBrown: brandColors.coffeeBrown,
    $alwaysRed: brandColors.alwaysRed,
    $alwaysRedDarken10: brandColors.alwaysRedDark,
    $donutCreamLighten20: brandColors.donutCreamLight,
  },
};
