/*
 * A round icon button that puts one stored line into the cart. A press first checks the store's
 * hours, then starts the add and logs the click. The add hook also supplies the dialog for
 * switching the cart's method, so that is rendered beside the button.
 */
import { useIntl } from 'react-intl';
import type { CartEntry } from '@/cart/model/cartEntry';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { useAddToCartRecentItem } from '@/orders/accessors/useAddToCartRecentItem';
import { Icon, Pressable } from '@/universal-components';
import { useHasConnectorHours } from '../../hooks/menuSwitches';
import { useGetAvailableItems } from '../../hooks/useIsMenuDataAvailableByDayPart';
import { useLogAddClick } from './useLogAddClick';

const IconButton = Pressable.withConfig({
  width: 44,
  height: 44,
  rounded: 'full',
  borderWidth: 1.5,
  alignItems: 'center',
  justifyContent: 'center',
});
const AddIcon = Icon.withConfig({ variant: 'add', size: '$6' });

interface AddToCartProps {
  cartEntry: CartEntry;
  /**
   * Blocks the press as well as fading the button.
   */
  disabled?: boolean;
  mParticleEvent:
    | typeof CustomEventNames.ADD_FAVORITE_TO_CART
    | typeof CustomEventNames.ADD_RECENT_ITEM_TO_CART;
  /** Called in place of the add when the store's hours rule the line out. */
  openSheet?: () => void;
}

export function AddToCart({ cartEntry, disabled = false, mParticleEvent, openSheet }: AddToCartProps) {
  const { formatMessage } = useIntl();
  const { addToCart, SwitchCartMethodDialog } = useAddToCartRecentItem({ cartEntry, mParticleEvent });
  const hasConnectorHours = useHasConnectorHours();
  const getAvailableItems = useGetAvailableItems();
  const logAddClick = useLogAddClick();

  const press = () => {
    // Only an explicit `false` stops the add; any other answer lets it go on. A stopped press
    // isn't logged as an add.
    if (hasConnectorHours && getAvailableItems({ menuData: cartEntry }) === false) return openSheet?.();
    addToCart();
    // The click's name follows from the event passed in, so callers state just once whether the
    // line is a favourite.
    const isFavorite = mParticleEvent === CustomEventNames.ADD_FAVORITE_TO_CART;
    logAddClick(isFavorite ? 'add_favourite_item' : 'add_recent_item', 'icon', cartEntry);
  };
  const color = disabled ? 'token.icon-disabled' : 'token.icon-default';
  return (
    <>
      <IconButton
        testID="add-to-cart"
        role="button"
        accessibilityLabel={`${formatMessage({ id: 'addToCart' })}, ${cartEntry.name}`}
        isDisabled={disabled}
        borderColor={color}
        opacity={disabled ? 0.4 : 1}
        onPress={press}
      >
        <AddIcon color={color} />
      </IconButton>
      <SwitchCartMethodDialog />
    </>
  );
}
