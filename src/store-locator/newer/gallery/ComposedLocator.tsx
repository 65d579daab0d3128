/*
 * Joins the parts of the locator on one page: a place picked in the search bar becomes the
 * position, and the position drives both the map and the list. A marker pressed on the map sets
 * the store in the shared context, which shows its card above the tabs. The position, the tab and
 * the answer are local state. Results are rendered in takeout mode alone, which the page sets once
 * it has mounted.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { FilterRestaurantType } from '@/api/main/generated/schema';
import { ServiceMode } from '@/core/constants/ordering';
import { logFailure } from '@/core/logging/logFailure';
import type { Coordinates } from '@/restaurants/model/distance';
import { Box, VStack } from '@/vq-design-system/src';
import type { NodeList } from '../data/storeLocator';
import { usePlaceDetails } from '../hooks/places';
import { useSearchRestaurants } from '../hooks/useSearchRestaurants';
import { StoreCard } from '../list/StoreCard';
import { listTypeOfTab, StoreList, StoreListTabs } from '../list/StoreList';
import { useCreateCards } from '../list/useCreateCards';
import { StoreMap } from '../map/StoreMap';
import { StoreTabs } from '../search/StoreDeliverySheet';
import { StoreSearchBar } from '../search/StoreSearchBar';
import { useStoreContext } from '../storeContext';

function Results({ position }: { position: Coordinates }) {
  const { store, setStore } = useStoreContext();
  const { searchRestaurantsForList } = useSearchRestaurants();
  const { createCards } = useCreateCards();
  const [listTab, setListTab] = useState<FilterRestaurantType>('NEARBY');
  // Null means that a search is running. The nodes are wrapped in an object so that a failed
  // search, whose nodes are null, still counts as answered and ends the loading state.
  const [answer, setAnswer] = useState<{ nodes: NodeList } | null>(null);

  // The search function is new on each render. As an effect event it can be called in its latest
  // form without being a dependency, which would restart the search after every render.
  const search = useEffectEvent(searchRestaurantsForList);
  useEffect(() => {
    // The cleanup clears this when the position or tab changes, so a slow answer for the old tab
    // can't replace that of the new one.
    let isWanted = true;
    setAnswer(null);
    void search({ location: position, restaurantFilter: listTab }).then(
      (nodes) => isWanted && setAnswer({ nodes }),
    );
    return () => {
      isWanted = false;
    };
  }, [position, listTab]);

  return (
    <>
      <Box height={260}>
        <StoreMap position={position} onStoreMarkerPressCallBack={setStore} />
      </Box>
      {createCards(position, store ? [store] : []).map((card) => (
        <StoreCard key={card.id} store={card} />
      ))}
      <StoreListTabs listTab={listTab} setListTab={setListTab} showTabs />
      <StoreList
        listType={listTypeOfTab[listTab]}
        showList
        loading={!answer}
        stores={createCards(position, answer?.nodes ?? [])}
      />
    </>
  );
}

/** Every piece of the newer locator on one page. It stands inside that locator's `StoreProvider`. */
export function ComposedLocator({ start }: { start: Coordinates }) {
  const { serviceMode, setServiceMode } = useStoreContext();
  const { getDetails } = usePlaceDetails();
  const [position, setPosition] = useState(start);
  useEffect(() => setServiceMode(ServiceMode.TAKEOUT), [setServiceMode]);

  const goTo = async ({ placeId }: { placeId: string }) => {
    const place = await getDetails(placeId).catch(logFailure('The place could not be looked up', 'warn'));
    // Without a place, the position and its results stay as they were.
    if (place) setPosition(place.coordinates);
  };

  return (
    <VStack flex={1} space="3">
      <StoreTabs />
      <StoreSearchBar onSelection={goTo} />
      {serviceMode === ServiceMode.TAKEOUT && <Results position={position} />}
    </VStack>
  );
}
