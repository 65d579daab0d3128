/*
 * Draws one of the chain's logos by going from the variant to the theme, and from there to a
 * registered drawing. The theme gives the look and may point to another name; `svgLibrary` gives
 * the component.
 */
import type { ComponentProps } from 'react';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';
import type { BrandLogoVariant } from '../theme/looks/brandLooks';
import type { Svg } from './svg';
import { svgLibrary } from './svgLibrary';
// Loading this registers its drawings.
import './brandLogos';

export type BrandLogoProps = Omit<ComponentProps<typeof Svg>, 'variant'> & { variant: BrandLogoVariant };

function PlainBrandLogo({ variant, ...props }: BrandLogoProps) {
  const variants = kit.useTheme().components.BrandLogo?.variants;
  // An entry of the theme can redirect to another variant, and one such step is followed. Without
  // a redirect the requested name stands.
  const requested = variants?.[variant] as { variant?: string } | undefined;
  const chosen = requested?.variant ?? variant;
  const look = kit.useLookProps('BrandLogo', { ...props, variant: chosen });
  // The final name has to exist twice: among the theme's variants and, under the same key, in
  // `svgLibrary`.
  if (!variants?.[chosen]) throw new Error(`BrandLogo variant "${chosen}" not found in theme`);
  const Logo = svgLibrary.get(chosen);
  if (!Logo) throw new Error(`BrandLogo SVG "${chosen}" not found in svgLibrary export`);
  return <Logo {...look} />;
}

/** One of the chain's logos. */
export const BrandLogo = addWithConfig(PlainBrandLogo);
