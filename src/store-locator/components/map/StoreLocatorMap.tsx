/*
 * Shows the map with its two floating controls: a search button at the bottom centre and the reset
 * button in the right corner. `StoreLocatorMap` takes the map as a ready node and passes its other
 * props on to `MapButtons`. Both follow `currentViewIsMap`, but in different ways: the map stays
 * mounted behind `display: none`, while the buttons unmount and lose their state.
 */
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import { isZoomedInEnough } from '@/restaurants/location/map/mapDefaults';
import ActionButton, { ActionButtonSizes } from '@/ui/buttons/ActionButton';
import { Box } from '@/universal-components';
import { ResetLocationButton } from './ResetLocationButton';

interface MapButtonsProps {
  currentViewIsMap: boolean;
  handleResetLocation: () => void;
  hasPanned: boolean;
  isDesktop: boolean;
  onPressSearch: () => void;
  zoom: number;
}

export function MapButtons({
  currentViewIsMap,
  handleResetLocation,
  hasPanned,
  isDesktop,
  onPressSearch,
  zoom,
}: MapButtonsProps) {
  const { formatMessage } = useIntl();
  const { loadingUserCoordinates } = useGeolocation();
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!currentViewIsMap) return null;
  // The search button needs both a pan and enough zoom. Otherwise its box stays mounted but is not
  // displayed.
  const inset = isDesktop ? '8' : '4';
  return (
    <>
      <Box
        position="absolute"
        bottom="6"
        alignSelf="center"
        display={hasPanned && isZoomedInEnough(zoom) ? 'flex' : 'none'}
        testID="map-buttons"
      >
        <ActionButton
          size={isDesktop ? ActionButtonSizes.LARGE : ActionButtonSizes.SMALL}
          onPress={onPressSearch}
          testID="search-this-area-button"
        >
          {formatMessage({ id: 'searchThisArea' })}
        </ActionButton>
      </Box>
      <Box position="absolute" bottom={inset} right={inset}>
        <ResetLocationButton onButtonPress={handleResetLocation} loading={loadingUserCoordinates} />
      </Box>
    </>
  );
}

const MapWrapper = Box.withConfig(({ hide }: { hide?: boolean }) => ({
  flex: 1,
  display: hide ? 'none' : 'flex',
}));

/** Mounts the map when it is first shown. Later it is only hidden, so that it keeps its position. */
export function StoreLocatorMap({ map, ...buttons }: MapButtonsProps & { map: ReactNode }) {
  const [isPlaced, setIsPlaced] = useState(false);
  // Set during render, so React renders again at once, before any children. Without the
  // `!isPlaced` check this would loop. The value never goes back to false, which is what keeps the
  // map mounted.
  if (buttons.currentViewIsMap && !isPlaced) setIsPlaced(true);
  if (!isPlaced) return null;
  return (
    <MapWrapper hide={!buttons.currentViewIsMap} testID="store-locator-map">
      {map}
      <MapButtons {...buttons} />
    </MapWrapper>
  );
}
