import { createKit } from '@/kit/createKit';
import { vqNativeBaseTheme } from './theme/vqNativeBaseTheme';

/** The component kit with the brand theme, in a context of its own. */
export const kit = createKit(vqNativeBaseTheme);
export const { useBreakpointValue, useLookProps, useStyleProps, useTheme, useToken } = kit;
