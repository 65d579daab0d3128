/*
 * Collects what one store card shows and does, and leaves the drawing to `StoreCardView`. The text
 * hooks turn the restaurant into plain strings, the favourite hook supplies the state of the heart
 * and its error dialog, and a flag decides whether the diagnostics can be opened. The card keeps
 * only one piece of state, whether that modal is open.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { useFavoriteStore } from '../../favorite-store/useFavoriteStore';
import { InternalStoreDiagnosticModal } from './diagnostics';
import { StoreCardView } from './StoreCardView';
import { Wrapper } from './storeCardParts';
import {
  type RestaurantProps,
  useDistanceText,
  useErrorMessage,
  useOpenClosedText,
  useServiceModeText,
} from './storeCardTexts';

interface StoreCardProps extends RestaurantProps {
  onCardClick?: () => void;
  isSelected?: boolean;
}

/** One restaurant, with its heart. It asks no server. */
export function StoreCard({ restaurant, onCardClick, isSelected }: StoreCardProps) {
  const { formatMessage } = useIntl();
  const logClick = useLogElementClick();
  const { store, noStoreSelected } = useStoreContext();
  const status = useOpenClosedText(restaurant);
  const hasDiagnostics = useFlag(LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS);
  const [isDiagnosed, setIsDiagnosed] = useState(false);
  const { toggleFavorite, isFavorite, ErrorFavoriteStoreDialog, favStoreLoading } = useFavoriteStore({
    storeId: restaurant._id ?? '',
    storeNumber: restaurant.number ?? '',
  });
  // Several of these fields call hooks, so the object must be built on every render and never
  // behind a condition. Just one of `openText` and `closedText` is passed on, by `status.isOpen`.
  // The current store is marked only on a card that can be pressed or is selected, so a card shown
  // for information alone has no such note.
  const storeDetails = {
    title: restaurant.physicalAddress?.address1 ?? '',
    body: useServiceModeText({ restaurant }),
    distanceText: useDistanceText({ restaurant }),
    errorMessage: useErrorMessage({ restaurant }),
    openText: status.isOpen ? status.text : undefined,
    closedText: status.isOpen ? undefined : status.text,
    isHalal: restaurant.isHalal === true,
    isCurrentStore: Boolean(onCardClick || isSelected) && !noStoreSelected && store._id === restaurant._id,
  };

  // The event names what the press is about to do: a store that is a favourite now logs
  // `unfavourite_restaurant`. The toggle is not awaited, and `favStoreLoading` shows its progress.
  const pressHeart = () => {
    logClick(
      { element_name: isFavorite ? 'unfavourite_restaurant' : 'favourite_restaurant', element: 'icon' },
      ['analytics', 'marketing'],
    );
    void toggleFavorite();
  };

  // Without the flag the diagnostics handler is undefined, which removes its button. The modal is
  // mounted only while open, so its hooks don't run for each card in a list.
  return (
    <Wrapper testID="store-card">
      <StoreCardView
        storeDetails={storeDetails}
        isSelected={isSelected}
        isFavorite={isFavorite}
        isUpdatingFavorites={favStoreLoading}
        onCardClick={onCardClick}
        onDiagnosticsClick={hasDiagnostics ? () => setIsDiagnosed(true) : undefined}
        onFavoriteClick={pressHeart}
      />
      {isDiagnosed && (
        <InternalStoreDiagnosticModal onModalDismiss={() => setIsDiagnosed(false)} restaurant={restaurant} />
      )}
      <ErrorFavoriteStoreDialog buttonLabel={formatMessage({ id: 'signUp' })} />
    </Wrapper>
  );
}
