import { defaultTheme } from '@/kit/defaultTheme';
import { extendTheme } from '@/kit/extendTheme';
import type { ComponentLooks } from '@/kit/theme';

/** The kit's looks, where each given look replaces the kit's look of that name whole. */
export function createNativeBaseThemeComponents(looks: ComponentLooks): ComponentLooks {
  const { components } = extendTheme(defaultTheme, { components: looks });
  return { ...components, ...looks };
}
