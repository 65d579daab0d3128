/*
 * Lays out the home screen's top bar and its body. The body's tiles come from the default list of
 * the guest's region, which is narrowed by feature flags and sign-in and then given translated
 * captions.
 */
import { useLDContext } from '@/core/flags/flagContext';
import { useLocalization } from '@/core/locale/localizationContext';
import { useAuthContext } from '@/identity/authContext';
import { CartButton } from '@/ui/header/CartButton';
import { ProfileButton } from '@/ui/header/ProfileButton';
import { Box, HStack, VStack } from '@/vq-design-system/src';
import { TileGroup } from './components/TileGroup';
import { defaultIconTileRowsCA, defaultIconTileRowsUS } from './model/homeDefaults';
import { QuickActions } from './quick-actions/QuickActions';
import { ShortcutWidgets } from './shortcuts/ShortcutWidgets';
import { HomeWeather } from './weather/components/HomeWeather';

export const HomeBar = () => (
  <HStack alignItems="center" space="4.5">
    <ProfileButton />
    <Box flex={1} alignItems="flex-end">
      <HomeWeather />
    </Box>
    <CartButton />
  </HStack>
);

/**
 * A hook, so it has to run on each render of its component, without conditions.
 */
function useTiles() {
  const { getLocalizedStringById, getCurrentRegion } = useLocalization();
  const { isAuthenticated } = useAuthContext();
  const { flags } = useLDContext();
  // Any region but 'US' gets the Canadian list. A flag must be exactly true, so a tile stays
  // hidden while its flag is undefined. Captions are translated last, for the remaining tiles.
  return (getCurrentRegion() === 'US' ? defaultIconTileRowsUS : defaultIconTileRowsCA)
    .filter(({ featureFlag }) => !featureFlag || flags[featureFlag] === true)
    .filter(({ requireAuth }) => !requireAuth || isAuthenticated)
    .map((tile) => ({ ...tile, label: getLocalizedStringById(tile.label) }));
}

/** The tiles stand last, since their number depends on flags that may arrive late. */
export const HomeBody = () => (
  <VStack space="2">
    <QuickActions />
    <ShortcutWidgets />
    <TileGroup tiles={useTiles()} />
  </VStack>
);
