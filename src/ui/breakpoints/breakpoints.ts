/*
 * Hooks that tell the screen's size class: mobile gives way to desktop at `md`, and large desktop
 * starts at `lg`.
 */
import { useBreakpointValue } from '@/universal-components/kit';

export const useIsMobileBp = () => useBreakpointValue({ base: true, md: false });
export const useIsDesktopBp = () => useBreakpointValue({ base: false, md: true });
export const useIsLgDesktopBp = () => useBreakpointValue({ base: false, lg: true });
