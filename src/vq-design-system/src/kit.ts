import { createKit } from '@/kit/createKit';
import { lightTheme } from './theme/lightTheme';

/** The component kit with the design system's theme, in a context of its own. */
export const kit = createKit(lightTheme.nativeBaseTheme);
export const { useTheme } = kit;
