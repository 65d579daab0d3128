/*
 * Keeps the selected card of a result list and decides what a press does. With onCardPress a press
 * goes to the caller and nothing is selected here; without it, a press opens or closes the actions
 * under the card. StoreResults does the drawing and gets the selected id, the press handler and
 * the actions from here.
 */
import { memo, useState } from 'react';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useStoreLocatorPrefetch } from '../../search/useStoreLocatorPrefetch';
import { useLogStoreSelected } from '../../selection/useLogStoreSelected';
import { StoreActions } from '../store-actions/StoreActions';
import { type SearchResultProps, StoreResults } from './StoreResults';

interface StoreCardListProps extends SearchResultProps {
  /** If given, a press selects the store instead of opening its actions. A new function doesn't redraw the list. */
  onCardPress?: (id: string, number: string, address: string) => void;
}

function Cards({ onCardPress, ...result }: StoreCardListProps) {
  const [selectedId, setSelectedId] = useState<Restaurant['_id']>();
  const logSelected = useLogStoreSelected();
  const { prefetchRestaurantValuesForOrder } = useStoreLocatorPrefetch();

  // Pressing one card and then another moves the selection straight over; pressing the selected
  // card again clears it. Logging and prefetching happen only when a card becomes selected, not
  // when it closes.
  const press = (store: Restaurant) => {
    if (onCardPress)
      return onCardPress(store._id ?? '', store.number ?? '', store.physicalAddress?.address1 ?? '');
    if (store._id === selectedId) return setSelectedId(undefined);
    logSelected(store);
    setSelectedId(store._id);
    prefetchRestaurantValuesForOrder(store);
  };

  return (
    <StoreResults
      {...result}
      selectedId={selectedId}
      onPress={press}
      renderActions={(store) => <StoreActions restaurant={store} />}
    />
  );
}

/**
 * The comparison as JSON runs only for a new array, so equal results from a repeated search don't
 * redraw the list. A prop added to SearchResultProps must be compared here too, or its changes
 * won't show.
 */
const showsTheSame = (before: StoreCardListProps, after: StoreCardListProps) =>
  before.tab === after.tab &&
  before.isSearching === after.isSearching &&
  before.currentTabHasError === after.currentTabHasError &&
  (before.restaurants === after.restaurants ||
    JSON.stringify(before.restaurants) === JSON.stringify(after.restaurants));

export const StoreCardList = memo(Cards, showsTheSame);
