/*
 * Draws the store locator: category toggle and address bar on top, and below them the list, the
 * map or the delivery form. The geolocation context and `useSearchPlace` settle where to search,
 * `useStoreSearches` receives that place with the dispatch, and the results come back through the
 * reducer's state. They are then narrowed to the category and given to list and map alike.
 * `StoreLocatorDeprecated` wraps all this in a screen and owns the choice between list and map.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { announceToast } from '@/core/events/toastChannel';
import { DeliveryAddressContainer } from '@/restaurants/delivery/components/DeliveryAddressContainer';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import type { Coordinates } from '@/restaurants/model/distance';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { ServiceModeCategory } from '@/restaurants/model/serviceModes';
import { OnceShown } from '@/ui/lazy/OnceShown';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box } from '@/universal-components';
import { SearchBar } from '../components/address-search/SearchBar';
import { ItemsUnavailableDialog } from '../components/ItemsUnavailableDialog';
import { MapView } from '../components/map/MapView';
import { StoreLocatorViews, type ViewSwitchProps } from '../model/locatorViews';
import { useStoreLocatorView } from '../search/useStoreLocatorView';
import { useStoreSearches } from '../search/useStoreSearches';
import { useStoresReducer } from '../search/useStoresReducer';
import { useForgetErrandOnLeaving } from '../selection/useForgetErrandOnLeaving';
import { useServiceModeCategory, WantedCategoryContext } from '../selection/useServiceModeCategory';
import { AutoPromptLocationPermission__Experiment } from './AutoPromptLocationPermission';
import { ListView } from './ListView';
import {
  MapButton,
  MaxWidthFullHeight,
  ServiceModeCategoryToggle,
  TopSelectionContainer,
} from './locatorTop';

const { CATERING, DELIVERY, PICKUP } = ServiceModeCategory;

/** Where stores are searched: around the guest, an address of theirs, or the part of the map that they asked for. */
function useSearchPlace() {
  const {
    activeCoordinates,
    isPermissionGranted,
    resetCoordsAndLoadCurrentPosition,
    updateManualCoordinates,
  } = useGeolocation();
  // An area is stored with the coordinates that were active when it was asked for, so that it can
  // expire by itself once they change.
  const [area, setArea] = useState<{ center: Coordinates; guestWasAt: Coordinates | null }>();
  const [resets, setResets] = useState(0);
  const [awaitsPermission, setAwaitsPermission] = useState(false);

  // Without permission this only notes the wish and leaves the current search alone. The effect
  // below repeats the call when permission arrives, and that second call lowers the flag again, so
  // the reset happens once.
  const resetLocation = () => {
    // Until the guest allows the location, only an address can be searched.
    setAwaitsPermission(!isPermissionGranted);
    if (!isPermissionGranted) return;
    setArea(undefined);
    setResets(resets + 1);
    void resetCoordsAndLoadCurrentPosition();
  };
  const resetWhenAllowed = useEffectEvent(resetLocation);
  useEffect(() => {
    if (awaitsPermission && isPermissionGranted) resetWhenAllowed();
  }, [awaitsPermission, isPermissionGranted]);

  // `center` compares by identity. An area asked for at position A counts while A is active; when
  // B replaces it, `center` is null, with no need to clear `area`. Null equals null, so an area
  // also works while no position is known.
  return {
    center: area?.guestWasAt === activeCoordinates ? area.center : null,
    /** Used as a key: a new number clears the search bar. */
    resets,
    searchArea: (center: Coordinates) => setArea({ center, guestWasAt: activeCoordinates }),
    searchAddress: async (address: string, placeId: string) => {
      emitEvent(AppEventName.STORE_LOCATOR_SEARCH_SELECTED);
      // An address replaces a reset that still waits. Otherwise a permission granted later would
      // throw the chosen address away for the current position.
      setAwaitsPermission(false);
      const found = await updateManualCoordinates(address, placeId);
      // An empty address means giving the address up, so finding nothing is no error then. After a
      // failed lookup the area stays, and the guest keeps the stores of the last search.
      if (address && !found) announceToast({ variant: 'error', messageId: 'deliveryAddressNotFound' });
      else setArea(undefined);
    },
    resetLocation,
  };
}

/** The map has no empty state of its own in which to say why it shows no stores. */
function useMapNotice({
  isMap,
  isSearching,
  hasFailed,
  isEmpty,
}: Record<'isMap' | 'isSearching' | 'hasFailed' | 'isEmpty', boolean>) {
  // Failure is checked first, so a failed search with an empty list is not reported as an area
  // without stores.
  const tell = useEffectEvent(() => {
    if (hasFailed) announceToast({ variant: 'error', messageId: 'storeLocatorEmptyStateNearbyErrorTitle' });
    else if (isEmpty)
      announceToast({ variant: 'default', messageId: 'storeLocatorEmptyStateNearbyNoStoresTitle' });
  });
  // Speaks when a search ends on the map, and when the guest turns to the map with no search
  // running. A change of `hasFailed` or `isEmpty` alone brings no toast, since the effect event
  // reads them without depending on them.
  useEffect(() => {
    if (isMap && !isSearching) tell();
  }, [isMap, isSearching]);
}

export function StoreLocator({ currentView }: ViewSwitchProps) {
  const { activeCoordinates, manualAddress } = useGeolocation();
  const { serviceModeCategory, setServiceModeCategory, serviceModeCategoryOptions } =
    useServiceModeCategory();
  // The dispatch is split off so that `search` holds just the state, which is spread into the list
  // view below.
  const { storeLocatorDispatch, ...search } = useStoresReducer();
  const place = useSearchPlace();
  useStoreSearches({ storeLocatorDispatch, storesNearby: search.storesNearby, center: place.center });
  useForgetErrandOnLeaving();

  useEffect(() => {
    emitEvent(AppEventName.STORE_LOCATOR_RENDER);
    return () => emitEvent(AppEventName.STORE_LOCATOR_UNMOUNT);
  }, []);

  const isDelivery = serviceModeCategory === DELIVERY;
  const isMap = currentView === StoreLocatorViews.MAP_VIEW;
  const showStores = () => setServiceModeCategory(PICKUP);

  // Closes the delivery form when the guest switches between list and map, since it would cover both.
  const [seenView, setSeenView] = useState(currentView);
  // Done while rendering, so React starts over before the old form is drawn in the new view.
  // `seenView` has to be updated in the same step, or the condition would stay true and the
  // rendering would never settle.
  if (seenView !== currentView) {
    setSeenView(currentView);
    if (isDelivery) showStores();
  }

  // Only catering narrows the lists: of three stores, one with `hasCatering`, one remains. An
  // undefined list stays undefined and is not turned into an empty one, which the map notice below
  // would report as no stores.
  const fitting = (stores?: Restaurant[]) =>
    serviceModeCategory === CATERING ? stores?.filter(({ hasCatering }) => hasCatering) : stores;
  const lists = {
    storesNearby: fitting(search.storesNearby),
    storesFavs: fitting(search.storesFavs),
    storesRecent: fitting(search.storesRecent),
  };

  // Without an area or active coordinates there was no place to search, so an empty list is not
  // worth a notice.
  useMapNotice({
    isMap,
    isSearching: search.searchingNearby,
    hasFailed: Boolean(search.errorNearby),
    isEmpty: Boolean(place.center ?? activeCoordinates) && lists.storesNearby?.length === 0,
  });

  // The list is hidden by `display` and stays mounted behind the map and the delivery form, so its
  // state survives the switch. The search bar and the delivery form are mounted and removed with
  // the category.
  return (
    <WantedCategoryContext value={serviceModeCategory}>
      <TopSelectionContainer>
        {serviceModeCategoryOptions.some(({ value }) => value !== serviceModeCategory) && (
          <ServiceModeCategoryToggle
            options={serviceModeCategoryOptions}
            value={serviceModeCategory}
            onChange={setServiceModeCategory}
          />
        )}
        {!isDelivery && (
          <SearchBar
            key={place.resets}
            value={manualAddress}
            // An address that was deleted letter by letter is given up like one that was cleared.
            onInputValueChange={(text) => {
              // With no manual address set, emptying the bar has nothing to undo and starts no
              // search.
              if (!text && manualAddress) void place.searchAddress('', '');
            }}
            onAddressSelected={place.searchAddress}
          />
        )}
      </TopSelectionContainer>
      {isDelivery && <DeliveryAddressContainer onOrderPickup={showStores} />}
      <MaxWidthFullHeight display={isDelivery ? 'none' : 'flex'}>
        <Box flex={1} display={isMap ? 'none' : 'flex'}>
          <ListView {...search} {...lists} />
        </Box>
        <OnceShown isShown={isMap && !isDelivery}>
          <MapView
            {...lists}
            activeCoordinates={activeCoordinates}
            currentViewIsMap={isMap && !isDelivery}
            handleResetLocation={place.resetLocation}
            onPressSearch={place.searchArea}
          />
        </OnceShown>
      </MaxWidthFullHeight>
      <AutoPromptLocationPermission__Experiment />
      <ItemsUnavailableDialog />
    </WantedCategoryContext>
  );
}

/**
 * Reads the view once and hands the same pair to the button and the locator, so both follow one
 * state.
 */
export function StoreLocatorDeprecated() {
  const { formatMessage } = useIntl();
  const { currentView, updateStoreLocatorView } = useStoreLocatorView();
  const view = { currentView, updateStoreLocatorView };
  return (
    <BaseScreen
      title={formatMessage({ id: 'storeLocator' })}
      noScrollView
      primaryRightSlot={<MapButton {...view} />}
    >
      <StoreLocator {...view} />
    </BaseScreen>
  );
}
