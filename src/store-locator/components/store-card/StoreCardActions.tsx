/*
 * Draws the icon buttons at the side of a store card: diagnostics and the favourite heart. A
 * handler that is left out removes its button, so the caller controls the choice through the
 * props. The heart also needs the favourites flag.
 */
import { Suspense } from 'react';
import { useIntl } from 'react-intl';
import { Animation } from '@/cart/components/favorites/FavoriteIcon';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import Styles from '@/ui/legacy-styles/styles';
import { Center } from '@/universal-components';
import {
  StoreCardActionsContainer,
  StoreCardButton,
  StoreCardIcon,
  StoreCardSeparator,
} from './storeCardParts';

interface StoreCardActionsProps {
  onDiagnosticsClick?: () => void;
  onFavoritesClick?: () => void;
  /**
   * Chosen apart from `isFavorite`, which only sets the label. The caller must keep the two in
   * agreement.
   */
  favoriteIcon?: 'favorite' | 'favoriteFill';
  isUpdatingFavorites?: boolean;
  isFavorite?: boolean;
  'dd-action-name'?: string;
}

export function StoreCardActions({
  onDiagnosticsClick,
  onFavoritesClick,
  favoriteIcon = 'favorite',
  isUpdatingFavorites,
  isFavorite,
  ...tracking
}: StoreCardActionsProps) {
  const { formatMessage } = useIntl();
  const hasFavorites = useFlag(LaunchDarklyFlag.ENABLE_FAVORITE_STORES);

  // During an update the animation takes the place of the button, so the heart can't be pressed
  // again until it is done. If the animation suspends, a filled heart stands in. The button's
  // label names the next action: a favourite offers to be removed.
  const heart = isUpdatingFavorites ? (
    <Center size="10" mx="1" testID="favorite-loading">
      <Suspense fallback={<StoreCardIcon variant="favoriteFill" color={Styles.color.primary} />}>
        <Animation />
      </Suspense>
    </Center>
  ) : (
    onFavoritesClick && (
      <StoreCardButton
        icon={favoriteIcon}
        accessibilityLabel={formatMessage({ id: isFavorite ? 'removeFavorite' : 'setRestaurantAsFavorite' })}
        onPress={onFavoritesClick}
        testID="store-card-favorite"
      />
    )
  );

  return (
    <StoreCardActionsContainer {...tracking}>
      {onDiagnosticsClick && (
        <StoreCardButton
          icon="settings"
          accessibilityLabel="Open a diagnostic modal for this store"
          onPress={onDiagnosticsClick}
        />
      )}
      {onDiagnosticsClick && onFavoritesClick && <StoreCardSeparator />}
      {hasFavorites && onFavoritesClick ? heart : null}
    </StoreCardActionsContainer>
  );
}
