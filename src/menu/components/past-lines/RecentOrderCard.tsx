/*
 * Shows a stored order line as it stands at the selected store today, with buttons to favourite it
 * and add it to the cart. `useMappedLine` looks the line up in the menu, and its answer decides
 * between a retry row, a loading row and the full card. The full card then combines the status,
 * the flags and the foodware check to settle what is shown and whether the line can be added.
 */
import { useIntl } from 'react-intl';
import useFoodware from '@/cart/accessors/useFoodware';
import FavoriteEntryButton from '@/cart/components/favorites/FavoriteEntryButton';
import { getSelectionsListFromEntry } from '@/cart/model/lines/selectionsList';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { AvailabilityStatus } from '@/orders/components/recent-items/AvailabilityStatus';
import { useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Product } from '@/ui/product-list/Product';
import { HStack } from '@/universal-components';
import { useHasConnectorHours } from '../../hooks/menuSwitches';
import { getMenuItemDayParts } from '../../model/availability/dayParts';
import { ItemAvailabilityStatus } from '../../model/menuObject';
import { useRecentItemsCalories } from '../../nutrition/useRecentItemsCalories';
import { AddToCart } from './AddToCart';
import { useMappedLine } from './useMappedLine';

/**
 * Shared by the failed, loading and finished rows, so the padding and minimum height stay the same
 * as one replaces another.
 */
const StyledRecentOrderCard = HStack.withConfig({
  testID: 'recent-order-card',
  alignItems: 'center',
  justifyContent: 'space-between',
  space: '2',
  px: '4',
  py: '2',
  minHeight: 80,
  bg: Styles.color.cardBackground,
  borderBottomWidth: 1,
  borderBottomColor: Styles.color.white,
});
const StyledButtonBox = HStack.withConfig({ alignItems: 'center', space: '1' });

const { AVAILABLE, STORE_NOT_SELECTED } = ItemAvailabilityStatus;

/**
 * Uses the stored name and picture, since there may be no menu result to take them from.
 */
function UncheckedLine({ line, onRetry }: { line: ServerCartEntry; onRetry: () => void }) {
  const { formatMessage } = useIntl();
  const { name, image, quantity } = line;
  return (
    <StyledRecentOrderCard>
      <Product {...{ name, image, quantity }} description={formatMessage({ id: 'recentItemCheckFailed' })} />
      <ActionButton
        variant={ActionButtonVariants.TEXT_ONLY}
        size={ActionButtonSizes.SMALL}
        minHeight={44}
        onPress={onRetry}
      >
        {formatMessage({ id: 'tryAgain' })}
      </ActionButton>
    </StyledRecentOrderCard>
  );
}

/**
 * Kept apart from `RecentOrderCard`, so that these hooks run only when there is a line.
 */
function LineCard({ line, isFavorite }: { line: ServerCartEntry; isFavorite: boolean }) {
  const hasFavorites = useFlag(LaunchDarklyFlag.ENABLE_FAVORITES);
  const showsModifiers = useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_WITH_MODIFIERS);
  const showsCalories = useFlag(LaunchDarklyFlag.ENABLE_FAVORITES_DISPLAY_CALORIES);
  const hidesAllCalories = useFlag(LaunchDarklyFlag.HIDE_UI_CALORIES);
  const hasConnectorHours = useHasConnectorHours();
  const { noStoreSelected } = useStoreContext();
  const { cartEntries } = useOrderContext();
  const { isFoodware } = useFoodware();
  const getCalories = useRecentItemsCalories();
  const { mapped, isBusy, hasFailed, retry } = useMappedLine(line, cartEntries);

  // Must come before the loading check: a failed lookup leaves `mapped` undefined too, and would
  // otherwise look like endless loading.
  if (hasFailed) return <UncheckedLine line={line} onRetry={retry} />;
  // Only the first lookup shows this row. During later ones `mapped` keeps the last result and
  // `isBusy` disables the button.
  if (!mapped) {
    return (
      <StyledRecentOrderCard>
        <Product loading />
      </StyledRecentOrderCard>
    );
  }

  const { cartEntry, status, data } = mapped;
  const { quantity } = line;
  const isAddable = status === AVAILABLE || status === STORE_NOT_SELECTED;
  // With a store selected, any status besides these two refuses the line. With no store selected
  // the status refuses nothing, but foodware is refused in either case.
  const isRefused = (!noStoreSelected && !isAddable) || isFoodware(cartEntry);
  // One flag turns calories on, while the other flag or the item itself can turn them off.
  const hasCalories = showsCalories && !hidesAllCalories && !data?.hideCalories;
  // Foodware that is otherwise available gets a disabled button without a note, because its status
  // would explain nothing.
  const note = isRefused && !isAddable && (
    <AvailabilityStatus
      availabilityStatus={status}
      dayParts={showsModifiers ? undefined : getMenuItemDayParts(data)}
      hideWhenAvailable
      enableMenuDayPartViaConnector={hasConnectorHours}
    />
  );
  // The name comes from today's menu, but the picture and quantity come from the stored line.
  return (
    <StyledRecentOrderCard>
      <Product
        displayMode="list"
        image={line.image ?? ''}
        name={cartEntry.name}
        quantity={quantity}
        selections={showsModifiers ? getSelectionsListFromEntry(cartEntry) : []}
        calories={
          hasCalories ? getCalories({ menuItem: data, frontendEntry: cartEntry, quantity }) : undefined
        }
        note={note}
      />
      <StyledButtonBox>
        {hasFavorites && !isFavorite && !line.isExtra && <FavoriteEntryButton cartEntry={cartEntry} />}
        <AddToCart
          cartEntry={cartEntry}
          disabled={isRefused || isBusy}
          mParticleEvent={
            isFavorite ? CustomEventNames.ADD_FAVORITE_TO_CART : CustomEventNames.ADD_RECENT_ITEM_TO_CART
          }
        />
      </StyledButtonBox>
    </StyledRecentOrderCard>
  );
}

interface RecentOrderCardProps {
  cartEntry?: ServerCartEntry | null;
  isOnFavoriteSection?: boolean;
}

/** One line of a past order or a favourite, to be added to the cart again. */
export const RecentOrderCard = ({ cartEntry, isOnFavoriteSection = false }: RecentOrderCardProps) =>
  cartEntry ? <LineCard line={cartEntry} isFavorite={isOnFavoriteSection} /> : null;
