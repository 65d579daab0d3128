/*
 * Lists cart entries that can't be ordered and makes the guest settle them before going on.
 * Removing takes out just these entries, while starting over clears the cart, the service mode,
 * the redemption and the store. Both paths empty the list of unavailable entries and call
 * onDismiss before the callback of the pressed button. The cart operations come from one of two
 * contexts, chosen by isInCart.
 */
import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Modal } from '@/ui/modal/Modal';
import { ModalSize } from '@/ui/modal/modalConstants';
import { ModalHeading } from '@/ui/modal/modalParts';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, Text, VStack } from '@/universal-components';
import { useCartContext } from '../../cartContext';
import type { CartEntry } from '../../model/cartEntry';
import { useOrderContext } from '../../orderContext';

type PressHandler = (event?: GestureResponderEvent) => void;

interface OrderItemUnavailableProps {
  /** Inside the cart's stack. */
  isInCart?: boolean;
  items: CartEntry[];
  onDismiss?: PressHandler;
  /**
   * Runs after the entries are removed by the button, but not when the phone's back button removes
   * them.
   */
  onPrimaryCTAClick?: PressHandler;
  onSecondaryCTAClick?: PressHandler;
  /**
   * Replaces the 'emptyCart' label of the second button, and what that button does stays the same.
   */
  secondaryCTALabelText?: string;
}

/** The lines that the restaurant can't sell. The guest drops them, or starts over. */
export function OrderItemUnavailable({
  isInCart,
  items,
  onDismiss,
  onPrimaryCTAClick,
  onSecondaryCTAClick,
  secondaryCTALabelText,
}: OrderItemUnavailableProps) {
  const { formatMessage } = useIntl();
  // Both hooks run on each render, because React needs an unchanging hook order. Just the choice
  // between their results depends on isInCart.
  const cart = useCartContext();
  const order = useOrderContext();
  const { emptyCart, selectServiceMode, removeAllFromCart, setUnavailableCartEntries } = isInCart
    ? cart
    : order;
  const { resetStore } = useStoreContext();
  const { onCancelRedemption } = useOffersContext();

  // Shared by the first button and the back button. Clearing the list is a separate step from
  // removing the lines, and without it the entries would still be recorded as unavailable.
  const removeItems: PressHandler = (event) => {
    removeAllFromCart(items);
    setUnavailableCartEntries([]);
    onDismiss?.(event);
  };
  // onDismiss fires inside removeItems, so the parent may already have begun to close the modal
  // when onPrimaryCTAClick runs.
  const pressRemove: PressHandler = (event) => {
    removeItems(event);
    onPrimaryCTAClick?.(event);
  };
  // The whole order is reset before the parent hears of it, so a callback that navigates starts
  // out after the reset calls. It takes no notice of items, as the entire cart goes.
  const startOver: PressHandler = (event) => {
    selectServiceMode(null);
    setUnavailableCartEntries([]);
    emptyCart();
    onCancelRedemption();
    resetStore();
    onDismiss?.(event);
    onSecondaryCTAClick?.(event);
  };

  const message = formatMessage({ id: 'someItemsAreUnavailableMessage' });
  // The index keeps keys apart when a cartId occurs twice: 'a' at positions 0 and 1 gives 'a-0'
  // and 'a-1'. The first row has no line above it.
  const rows = items.map((item, index) => ({
    ...item,
    key: `${item.cartId}-${index}`,
    isFirst: index === 0,
  }));
  return (
    <Modal
      allowsDismiss={false}
      footer={
        <VStack p="4" space="2" width="full">
          <ActionButton fullWidth onPress={pressRemove}>
            {formatMessage({ id: 'removeItems' })}
          </ActionButton>
          <ActionButton fullWidth onPress={startOver} variant={ActionButtonVariants.OUTLINE}>
            {secondaryCTALabelText ?? formatMessage({ id: 'emptyCart' })}
          </ActionButton>
        </VStack>
      }
      header={
        <ModalHeading nativeID="modal-heading" testID="heading">
          {formatMessage({ id: 'itemsUnavailable' })}
        </ModalHeading>
      }
      mParticleEventData={{ modalAppearanceEventMessage: 'Items are unavailable', modalMessage: message }}
      // The phone's back button: what can still be ordered stays in the cart.
      onDismiss={removeItems}
      size={ModalSize.FULLSCREEN}
    >
      <Box p="4">
        <Text mb="4" testID="body" variant="copyOne">
          {message}
        </Text>
        {rows.map(({ key, isFirst, image, name }) => (
          <HStack
            alignItems="center"
            borderColor={Styles.color.grey.four}
            borderTopWidth={isFirst ? 0 : 1}
            key={key}
            py="3"
            space="3"
          >
            {image && <Picture alt="" height={56} image={image} objectFitContain rounded="lg" width={56} />}
            <Text bold flexShrink={1} variant="copyOne">
              {name}
            </Text>
          </HStack>
        ))}
      </Box>
    </Modal>
  );
}
