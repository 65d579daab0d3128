import { defaultLooks } from '@/kit/theme/defaultLooks';
import { extendLooks } from '@/kit/theme/extendTheme';
import type { ComponentLooks } from '@/kit/theme/theme';

/** The kit's own looks with others laid over them in turn. */
export const createNativeBaseThemeComponents = (...looks: ComponentLooks[]) =>
  extendLooks(defaultLooks, ...looks);
