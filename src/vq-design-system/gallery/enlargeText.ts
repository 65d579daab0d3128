import type { LookProps } from '@/kit/theme/theme';
import { TextOverride } from '../src/components/primitives/text/textOverride';
import type { VqdTheme } from '../src/theme/createVqdTheme';

/** A theme as a guest sees it who has set the phone's text to another size. */
export function enlargeText({ nativeBaseTheme }: VqdTheme, factor: number): VqdTheme {
  const variants: Record<string, LookProps> = {};
  for (const [name, variant] of Object.entries(TextOverride.variants)) {
    variants[name] = {
      ...variant,
      fontSize: variant.fontSize * factor,
      lineHeight: variant.lineHeight * factor,
    };
  }
  const components = { ...nativeBaseTheme.components, Text: { ...TextOverride, variants } };
  return { nativeBaseTheme: { ...nativeBaseTheme, components } };
}
