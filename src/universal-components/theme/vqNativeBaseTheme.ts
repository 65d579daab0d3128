import type { Theme } from '@/kit/theme';
import { createNativeBaseThemeComponents } from './createNativeBaseThemeComponents';
import { vqLooks } from './looks/brandLooks';
import { sharedNativeBaseThemeComponents } from './looks/sharedLooks';
import { vqPrimitives } from './tokens/vqPrimitives';

/** What the component kit draws the library with. */
export const vqNativeBaseTheme: Theme = {
  ...vqPrimitives,
  config: { initialColorMode: 'light' },
  components: createNativeBaseThemeComponents(sharedNativeBaseThemeComponents, vqLooks),
};
