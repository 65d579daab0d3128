/*
 * Shows a heading and a carousel of recent items, but only on the menu's root page.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import { useRecentItemsAvailable } from '@/orders/accessors/useRecentItemsAvailable';
import { RecentItemsCarousel } from '@/orders/components/recent-items/RecentItemsCarousel';
import { Box, Header } from '@/universal-components';
import { useScreenPath } from '../hooks/useScreenPath';

/** What the guest has bought before, above the main menu's tiles. */
export function MenuRecentItems() {
  const { formatMessage } = useIntl();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_IN_MENU);
  const { pathname } = useScreenPath();
  const hasRecentItems = useRecentItemsAvailable();
  // All three conditions must hold. The path has to equal the menu route exactly, so a section
  // below it shows nothing. This return comes after the hooks, which React needs to run in the
  // same order on each render.
  if (!isEnabled || pathname !== routes.menu || !hasRecentItems) return null;
  return (
    <Box testID="menu-recent-items" pt="4">
      <Header variant="headerTwo" textAlign="center">
        {formatMessage({ id: 'recentItems' })}
      </Header>
      <RecentItemsCarousel containerHasTopPadding={false} locationName="Menu" />
    </Box>
  );
}
