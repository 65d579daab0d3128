import type { Theme } from '@/kit/theme/theme';
import { createNativeBaseThemeComponents } from './createNativeBaseThemeComponents';
import { vqLooks } from './looks/brandLooks';
import { sharedNativeBaseThemeComponents } from './looks/sharedLooks';
import type { Primitives } from './tokens/sharedPrimitives';
import { vqPrimitives } from './tokens/vqPrimitives';

/** Takes only a record that has every scale the kit needs, and gives it back. */
export const createNativeBaseThemeTokens = <Tokens extends Primitives>(tokens: Tokens) => tokens;

/** What the component kit draws the library with. */
export const vqNativeBaseTheme: Theme = {
  ...createNativeBaseThemeTokens(vqPrimitives),
  config: { initialColorMode: 'light' },
  components: createNativeBaseThemeComponents(sharedNativeBaseThemeComponents, vqLooks),
};
