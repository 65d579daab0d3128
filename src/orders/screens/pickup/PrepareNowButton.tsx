/*
 * Shows the guest one step of hurrying an order: an error line, the button, or a confirmation that
 * the order is being prepared. The order's data goes into usePrepareNow, which owns the request
 * and reports its state; the component only turns that state into elements. Curbside orders get
 * their own wording for the button and the confirmation. After a refusal the error and the button
 * stand together, so the guest can press again.
 */
import { useIntl } from 'react-intl';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { useOrderContext } from '@/cart/orderContext';
import { ServiceMode } from '@/core/constants/ordering';
import ActionButton from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { StyledText } from './SubheadingText';
import { usePrepareNow } from './usePrepareNow';

/** Lets the kitchen start on an order that was placed for later. */
export function PrepareNowButton({ serverOrder }: { serverOrder: ServerOrder }) {
  const { formatMessage } = useIntl();
  const { fireOrderInXSeconds } = useOrderContext();
  const { serviceMode } = serverOrder.cart;
  // A missing fireOrderIn becomes 0, which the hook takes as nothing to wait for, so no button
  // appears.
  const { showPrepareNowButton, hasPrepareNowBeenPressed, showErrorMessage, loading, onClick } =
    usePrepareNow({
      fireOrderInDelay: serverOrder.fireOrderIn ?? 0,
      createdAtTimeString: serverOrder.createdAt,
      orxOrderId: serverOrder.orxOrderId,
      serviceMode,
      fireOrderInXSeconds,
    });
  const isCurbside = serviceMode === ServiceMode.CURBSIDE;
  // The hook reports a press as soon as the request runs, so loading has to be excluded here.
  // Otherwise the confirmation would replace the loading button before the answer is in.
  const isConfirmed = hasPrepareNowBeenPressed && !loading;
  return (
    <>
      {showErrorMessage && (
        <StyledText color={Styles.color.error} mt="4" role="alert">
          {formatMessage({ id: 'updateOrderErrorMessage' })}
        </StyledText>
      )}
      {showPrepareNowButton && !isConfirmed && (
        <ActionButton fullWidth isLoading={loading} mt="4" onPress={onClick} testID="im-here-button">
          {formatMessage({ id: isCurbside ? 'imHere' : 'prepareNow' })}
        </ActionButton>
      )}
      {isConfirmed && (
        <StyledText bold mt="4" role="status">
          {formatMessage({
            id: isCurbside ? 'yourOrderIsBeingPreparedCurbside' : 'yourOrderIsBeingPrepared',
          })}
        </StyledText>
      )}
    </>
  );
}
