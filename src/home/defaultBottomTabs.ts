/*
 * Lists the home, scan and discover tabs in the bottom bar's order, and sets requireAuth on scan
 * alone.
 */
import { ROUTES } from '@/core/navigation/routes';
import type { BottomTab } from '@/ui/bottom-bar/BottomBar';

export const defaultBottomTabs: readonly BottomTab[] = [
  { icon: 'Home', name: 'home', route: ROUTES.HOME_TAB, testID: 'home-tab' },
  { icon: 'QrCode', name: 'scan', route: ROUTES.SCAN_TAB, testID: 'scan-tab', requireAuth: true },
  { icon: 'Discover', name: 'discover', route: ROUTES.DISCOVER_TAB, testID: 'discover-tab' },
];
