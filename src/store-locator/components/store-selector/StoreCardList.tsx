/*
 * Wraps the shared store results for picking one store: pressing a card selects it, and the select
 * button in its actions passes the store's id to the caller. The selection is local state, so each
 * mounted list keeps its own and loses it on unmount.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { Box } from '@/universal-components';
import { isAbroad } from '../../model/storePlace';
import { useLogStoreSelected } from '../../selection/useLogStoreSelected';
import { StoreActionsButton, StoreActionsCard } from '../store-actions/StoreActionsView';
import { type SearchResultProps, StoreResults } from '../store-list/StoreResults';

export const ORDER_ICON = 'vqOrder';

export function StoreSelectAction({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Box width="full" bg="token.background-default">
      <StoreActionsCard>
        <StoreActionsButton icon={ORDER_ICON} text={formatMessage({ id: 'select' })} onPress={onPress} />
      </StoreActionsCard>
    </Box>
  );
}

/** Lets the guest name a store without ordering from it. */
export function StoreCardList({
  onSelectStore,
  ...result
}: SearchResultProps & { onSelectStore: (id: string) => void }) {
  const { region } = useLocale();
  const [selectedId, setSelectedId] = useState<Restaurant['_id']>();
  const logSelected = useLogStoreSelected();
  const press = (store: Restaurant) => {
    // A second press on the selected card clears the selection and returns before the log call, so
    // deselecting isn't logged as a choice.
    if (store._id === selectedId) return setSelectedId(undefined);
    logSelected(store);
    setSelectedId(store._id);
  };
  // The props after the spread replace those of the same name in result. An undefined list stays
  // undefined through the filter instead of turning into an empty one.
  return (
    <StoreResults
      {...result}
      // Leaves out stores of other regions, whose records the support form can't load.
      restaurants={result.restaurants?.filter((store) => !isAbroad(store, region))}
      selectedId={selectedId}
      onPress={press}
      renderActions={(store) => <StoreSelectAction onPress={() => onSelectStore(store._id ?? '')} />}
    />
  );
}
