/*
 * Draws a search in one of three states, tested in this order: searching, no restaurants, and a
 * virtualised list of cards. The selection belongs to the caller; this component marks the card
 * whose id matches, puts the caller's actions under it and scrolls it into view. Presses go back
 * to the caller with the whole store.
 */
import { type ReactNode, useRef } from 'react';
import { useIntl } from 'react-intl';
import { FlatList, ScrollView, StyleSheet } from 'react-native';
import type { OrderLocatorTab } from '@/core/flags/flagVariations';
import noop from '@/core/utils/noop';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import Styles from '@/ui/legacy-styles/styles';
import { Center } from '@/universal-components';
import { StoreCard } from '../store-card/StoreCard';
import { StoreCardWrapper } from '../store-card/storeCardParts';
import { StoreLocatorEmptyStates } from './StoreLocatorEmptyStates';

const LoadingIndicator = ({ ariaLabel }: { ariaLabel: string }) => (
  <Center width="full" flex={1} mt="$12" testID="store-locator-loading">
    <LoadingAnimation accessibilityLabel={ariaLabel} />
  </Center>
);

export interface SearchResultProps {
  tab: OrderLocatorTab;
  restaurants?: readonly Restaurant[];
  isSearching: boolean;
  /**
   * Matters only while there are no restaurants, where it goes to the empty state; a list with
   * cards doesn't show it.
   */
  currentTabHasError?: boolean;
}

interface StoreResultsProps extends SearchResultProps {
  /** An id instead of an index, because the next search may change the order. */
  selectedId: Restaurant['_id'];
  onPress: (store: Restaurant) => void;
  /** What opens under the selected card. */
  renderActions: (store: Restaurant) => ReactNode;
}

/** Six cards fill a phone. */
const FIRST_CARDS = 6;

/** A search as it stands: running, without a result, or as a list of cards. */
export function StoreResults({
  tab,
  restaurants = [],
  isSearching,
  currentTabHasError = false,
  selectedId,
  onPress,
  renderActions,
}: StoreResultsProps) {
  const { formatMessage } = useIntl();
  const { coordinatesAvailable } = useGeolocation();
  // Null until the list is mounted, hence the optional call in reveal. The ref is created above
  // the early returns because hooks must run on each render.
  const list = useRef<FlatList<Restaurant>>(null);

  // Comes before the check for results, so cards of an earlier search give way to the animation
  // while a new one runs.
  if (isSearching) return <LoadingIndicator ariaLabel={formatMessage({ id: 'locationSearch' })} />;
  if (restaurants.length === 0) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <StoreLocatorEmptyStates
          tab={tab}
          currentTabError={currentTabHasError}
          coordinatesAvailable={coordinatesAvailable}
        />
      </ScrollView>
    );
  }

  // The actions of a card at the screen's edge would open out of sight.
  const reveal = (index: number) => list.current?.scrollToIndex({ index, viewPosition: 0.3 });

  // FlatList is a pure component, so extraData has to carry the selection or the rows would not
  // redraw when only that changes. Scrolling to a row that hasn't been measured yet can fail, and
  // FlatList throws then unless onScrollToIndexFailed is given; the empty handler leaves the list
  // where it is. The index in the key only serves stores without an id.
  return (
    <FlatList
      ref={list}
      data={restaurants}
      extraData={selectedId}
      keyExtractor={(store, index) => store._id ?? `${index}_restaurant`}
      initialNumToRender={FIRST_CARDS}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onScrollToIndexFailed={noop}
      contentContainerStyle={styles.cards}
      renderItem={({ item: store, index }) => {
        // Without the Boolean test, each store lacking an _id would match an undefined selection
        // and look selected. Opening the actions makes the card taller, which fires onLayout, so
        // reveal runs once the new height is known.
        const isSelected = Boolean(selectedId) && store._id === selectedId;
        return (
          <StoreCardWrapper
            rounded="xl"
            overflow="hidden"
            {...(isSelected && { borderColor: Styles.color.secondary })}
            onLayout={() => isSelected && reveal(index)}
          >
            <StoreCard restaurant={store} isSelected={isSelected} onCardClick={() => onPress(store)} />
            {isSelected && renderActions(store)}
          </StoreCardWrapper>
        );
      }}
    />
  );
}

/**
 * Stands below the component that uses it, which works because styles is read only at render time,
 * after the module has run.
 */
const styles = StyleSheet.create({ cards: { gap: 8, padding: 16 } });
