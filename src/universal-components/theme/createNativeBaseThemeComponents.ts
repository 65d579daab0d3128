import { defaultLooks } from '@/kit/defaultLooks';
import { extendLooks } from '@/kit/extendTheme';
import type { ComponentLooks } from '@/kit/theme';

/** The kit's own looks with others laid over them in turn. */
export const createNativeBaseThemeComponents = (...looks: ComponentLooks[]) =>
  extendLooks(defaultLooks, ...looks);
