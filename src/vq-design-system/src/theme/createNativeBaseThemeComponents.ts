import { defaultTheme } from '@/kit/theme/defaultTheme';
import { extendTheme } from '@/kit/theme/extendTheme';
import type { ComponentLooks } from '@/kit/theme/theme';

/** The kit's looks, where each given look replaces the kit's look of that name whole. */
export function createNativeBaseThemeComponents(looks: ComponentLooks): ComponentLooks {
  const { components } = extendTheme(defaultTheme, { components: looks });
  return { ...components, ...looks };
}
