/*
 * Tells the guest that an order was cancelled and offers to order it again. The order's id leads
 * to its details from the server, and these feed the reorder handler behind the button. The
 * spinner follows the reordering state of the order context.
 */
import { useIsFocused } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import ActionButton from '@/ui/buttons/ActionButton';
import { EmptyCup } from '@/ui/empty-state/EmptyCup';
import { Modal } from '@/ui/modal/Modal';
import { Header, Text, VStack } from '@/universal-components';
import { useOrderDetails } from '../accessors/useOrderDetails';
import { useReorder } from '../accessors/useReorder';

interface OrderCancelledModalProps {
  onDismiss: () => void;
  modalAppearanceEventMessage?: string;
  /** For an order that the order context no longer holds. */
  orxOrderId?: string;
}

export function OrderCancelledModal({
  onDismiss,
  modalAppearanceEventMessage = 'Order Cancelled',
  orxOrderId,
}: OrderCancelledModalProps) {
  const { formatMessage } = useIntl();
  const { serverOrder, reorder } = useOrderContext();
  // An id from the caller wins over the one in the order context. Until the details have arrived,
  // order is undefined and a press on the button does nothing.
  const { order } = useOrderDetails(orxOrderId ?? serverOrder.orxOrderId);
  const { handleReorderClick } = useReorder(order);
  // The modal is open only while its screen has focus, so it doesn't cover the store choice to
  // which a reorder may navigate.
  const isFocused = useIsFocused();
  const modalMessage = formatMessage({ id: 'cancelledOrderAction' });
  return (
    <Modal
      isOpen={isFocused}
      mParticleEventData={{ modalAppearanceEventMessage, modalMessage }}
      onDismiss={onDismiss}
    >
      <VStack alignItems="center" m="auto" maxWidth={500} pb="16" px="6" space="4">
        <EmptyCup />
        <Header m="0" textAlign="center" variant="headerOne">
          {formatMessage({ id: 'cancelledOrderTitle' })}
        </Header>
        <Text textAlign="center" variant="copyOne">
          {modalMessage}
        </Text>
        <ActionButton fullWidth isLoading={reorder.reordering} onPress={() => handleReorderClick()}>
          {formatMessage({ id: 'reorder' })}
        </ActionButton>
      </VStack>
    </Modal>
  );
}
