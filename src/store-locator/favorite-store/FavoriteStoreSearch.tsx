/*
 * A sheet that lists stores near a position and hands the chosen one back to the caller. The
 * position is the active one of the geolocation context, which also receives the addresses picked
 * in the search bar. When that position changes to a valid one, an effect starts a nearby search,
 * whose results arrive through the reducer state created here and are passed to the card list.
 * Choosing a card reports the store, resets the address and closes the sheet.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { OrderLocatorTab } from '@/core/flags/flagVariations';
import { isValidPosition } from '@/core/utils/general';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import { ActionsheetContent, ActionsheetWrapper } from '@/ui/sheet/Actionsheet';
import { Box, Header, IconButton } from '@/universal-components';
import { SearchBar } from '../components/address-search/SearchBar';
import {
  HeaderWrapper,
  IconWrapper,
  SearchBarLabel,
  SearchBarWrapper,
  SearchContainer,
} from '../components/address-search/searchSheetParts';
import { StoreCardList } from '../components/store-list/StoreCardList';
import { useSearchStores } from '../search/useSearchStores';
import { useSearching, useStoresReducer } from '../search/useStoresReducer';

export interface ChosenStore {
  storeId: string;
  storeNumber: string;
  storeAddress: string;
}

export interface FavoriteStoreSearchProps {
  isOpen: boolean;
  onClose: () => void;
  onStoreSelect: (store: ChosenStore) => void;
}

/** The sheet in which a guest who signs up picks a favourite restaurant from those near a place. */
export function FavoriteStoreSearch({ isOpen, onClose, onStoreSelect }: FavoriteStoreSearchProps) {
  const { formatMessage } = useIntl();
  const { activeCoordinates, loadCurrentPosition, manualAddress, setManualAddress, updateManualCoordinates } =
    useGeolocation();
  const { storesNearby, searchingNearby, errorNearby, storeLocatorDispatch } = useStoresReducer();
  const { searchNearbyRestaurants } = useSearchStores({ storeLocatorDispatch });
  // Only nearby stores are searched here, so the other two flags are fixed at false.
  const { isSearchingNearby } = useSearching({
    searchingNearby,
    searchingFavs: false,
    searchingRecent: false,
  });

  // Runs for each new coordinates value, whether or not the sheet is open, and starts nothing
  // while the position is missing or invalid. The search function is a dependency too, so it must
  // keep its identity between renders or the search would repeat.
  useEffect(() => {
    if (isValidPosition(activeCoordinates)) void searchNearbyRestaurants({ location: activeCoordinates });
  }, [activeCoordinates, searchNearbyRestaurants]);

  // The effect event reads the latest coordinates without making them a dependency, so the effect
  // below runs when isOpen changes and not on each new position. loadCurrentPosition is called
  // only if the coordinates are null or undefined.
  const locate = useEffectEvent(() => activeCoordinates ?? loadCurrentPosition());
  useEffect(() => {
    if (isOpen) void locate();
  }, [isOpen]);

  const select = useStableCallback((storeId: string, storeNumber: string, storeAddress: string) => {
    onStoreSelect({ storeId, storeNumber, storeAddress });
    // The typed address lives in the geolocation context, not in this sheet, so without this it
    // would still fill the search bar at the next opening. Leaving by the back button calls
    // onClose alone and doesn't reset it here.
    setManualAddress('');
    void updateManualCoordinates('');
    onClose();
  });

  const title = formatMessage({ id: 'searchLocation' });
  // Typing in the search bar changes only the address text; picking an address goes to
  // updateManualCoordinates. One title serves as both the visible heading and the sheet's
  // accessibility label.
  return (
    <ActionsheetWrapper isOpen={isOpen} onClose={onClose} onOpenEventMessage="Favorite store search">
      <ActionsheetContent width="full" height="90%" maxHeight="90%" px="0" accessibilityLabel={title}>
        <Box width="full" px="4" pb="3" zIndex={1}>
          <HeaderWrapper>
            <IconWrapper>
              <IconButton
                variant="ghost"
                iconName="back"
                accessibilityLabel={formatMessage({ id: 'back' })}
                onPress={onClose}
              />
            </IconWrapper>
            <Header variant="headerThree" m="0">
              {title}
            </Header>
          </HeaderWrapper>
          <SearchBarLabel>{formatMessage({ id: 'location' })}</SearchBarLabel>
          <SearchContainer>
            <SearchBarWrapper>
              <SearchBar
                value={manualAddress}
                onInputValueChange={setManualAddress}
                onAddressSelected={updateManualCoordinates}
              />
            </SearchBarWrapper>
          </SearchContainer>
        </Box>
        <Box width="full" flex={1}>
          <StoreCardList
            tab={OrderLocatorTab.NEARBY}
            restaurants={storesNearby}
            isSearching={isSearchingNearby}
            currentTabHasError={Boolean(errorNearby)}
            onCardPress={select}
          />
        </Box>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
