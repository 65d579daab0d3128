/*
 * Draws the header's cart button and decides on a press where the guest goes next. The store
 * context tells whether a store is missing, and the order context supplies the count, which sets
 * the target, the label and the icon. An empty cart shows a plain icon, a filled one an icon with
 * a badge.
 */
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { useStoreContext } from '@/restaurants/storeContext';
import { Icons } from '@/vq-design-system/src';
import { useLogElementClick } from '../analytics/useLogElementClick';
import { IconWithBadge } from '../cards/IconWithBadge';
import { BaseHeaderButton } from './BaseHeaderButton';
import type { HeaderButtonProps } from './headerButtonProps';

/**
 * The highest count the badge spells out: 99 gives `99`, 100 gives `99+`. Above it the button also
 * gets a minimum width and the badge another style.
 */
const HIGHEST_COUNT = 99;

/**
 * Takes the guest to the cart, or to what comes before it: a store, then the menu. `iconProps` are for the icon of an
 * empty cart.
 */
export function CartButton({ buttonProps, iconProps }: HeaderButtonProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { noStoreSelected } = useStoreContext();
  const { numCartPreviewEntries: count } = useOrderContext();
  const logElementClick = useLogElementClick();
  const isLong = count > HIGHEST_COUNT;

  const goToCart = formatMessage({ id: 'gotoCart' });

  const press = () => {
    logElementClick({ element_name: 'cart', element: 'icon' });
    // Comes before the look at the count, so a guest with 3 items but no store still goes to the
    // store locator. This is the only branch that emits the event.
    if (noStoreSelected) {
      emitEvent(EventName.CART_BUTTON_PRESSED, { route: ROUTES.STORE_LOCATOR.ROOT });
      navigate(ROUTES.STORE_LOCATOR.ROOT);
    } else {
      navigate(count > 0 ? ROUTES.CART.ROOT : ROUTES.MENU.MAIN);
    }
  };

  // `buttonProps` are spread last, so an `onPress` in them replaces `press` together with its
  // logging and event.
  return (
    <BaseHeaderButton
      testID={getTestID('cart-button')}
      accessibilityLabel={
        count > 0 ? `${goToCart}, ${formatMessage({ id: 'xItems' }, { xItems: count })}` : goToCart
      }
      minWidth={isLong ? '15%' : undefined}
      onPress={press}
      {...buttonProps}
    >
      {count > 0 ? (
        <IconWithBadge
          icon="Cart"
          badgeText={isLong ? `${HIGHEST_COUNT}+` : String(count)}
          badgePositionLeft={10}
          badgePositionBottom={0}
          changeBadgeStyle={isLong}
          testID={getTestID('cart-icon-badge')}
        />
      ) : (
        <Icons.Cart color="secondary" testID={getTestID('cart-icon')} {...iconProps} />
      )}
    </BaseHeaderButton>
  );
}
