import { defaultLooks } from '@/kit/theme/defaultLooks';
import type { ComponentLooks } from '@/kit/theme/theme';

/** The kit's looks, where each given look replaces the kit's look of that name whole. */
export const createNativeBaseThemeComponents = (looks: ComponentLooks): ComponentLooks => ({
  ...defaultLooks,
  ...looks,
});
