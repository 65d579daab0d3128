/*
 * Lays out tiles in rows that adapt to screen width and text size, and opens a tile's target when
 * it is pressed. A press is first logged and announced as an event, and the navigation follows in
 * the next frame.
 */
import { useWindowDimensions } from 'react-native';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { useLocalization } from '@/core/locale/localizationContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { useAuthContext } from '@/identity/authContext';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { Box, IconTile } from '@/vq-design-system/src';
import { HOME_PAGE_ITEMS_PER_ROW, type IconTileEntry } from '../model/homeDefaults';

/**
 * The label also serves as the React key, so no two tiles of a group may share one.
 */
type Tile = Omit<IconTileEntry, 'label'> & { label: string };

const TILE_WIDTH = 75;

export function TileGroup({ tiles }: { tiles: readonly Tile[] }) {
  const { getCurrentLanguage } = useLocalization();
  const { navigate, navigateToPath, navigateToUrl } = useNavigation();
  const { isAuthenticated } = useAuthContext();
  const logElementClick = useLogElementClick();
  const screen = useWindowDimensions();
  // Large text takes wider tiles, and fewer to a row.
  const width = TILE_WIDTH * Math.max(1, screen.fontScale);
  // At a width of 390 and scale 1, five tiles of 75 fit, at scale 2 only two of 150, and
  // HOME_PAGE_ITEMS_PER_ROW caps the result. The lower limit of 1 keeps the division 100 / perRow
  // below from dividing by zero.
  const perRow = Math.min(HOME_PAGE_ITEMS_PER_ROW, Math.max(1, Math.floor(screen.width / width)));

  // The order of the checks matters: the sign-in check comes before the links, and an external URL
  // wins over a route. A tile with neither does nothing.
  const open = ({ route, externalUrl }: Tile) => {
    if (route === ROUTES.HOCKEY_CHALLENGE && !isAuthenticated)
      navigateToPath(ROUTES.KELMS_ZKP_HOCKEY_CHALLENGE);
    else if (externalUrl) navigateToUrl(getCurrentLanguage() === 'fr' ? externalUrl.FR : externalUrl.EN);
    else if (route) navigate(route);
  };
  const press = (tile: Tile) => {
    logElementClick({ element_name: tile.eventName ?? tile.label.toLowerCase(), element: 'tile' });
    emitEvent(EventName.HOME_PAGE_TILE_PRESSED, { route: tile.route });
    requestAnimationFrame(() => open(tile));
  };

  return (
    <Box flexDirection="row" flexWrap="wrap" rowGap="3" px="1" pt="4">
      {tiles.map((tile) => (
        <Box key={tile.label} width={`${100 / perRow}%`} alignItems="center">
          <IconTile
            name={tile.name}
            label={tile.label}
            width={width}
            // The ordering tile stands out where the page has no order widget.
            background={tile.route === ROUTES.MENU.MAIN ? 'primary' : undefined}
            accessibilityRole="button"
            testID={getTestID(tile.testID)}
            onPress={() => press(tile)}
          />
        </Box>
      ))}
    </Box>
  );
}
