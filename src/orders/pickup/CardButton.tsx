import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { OrderStatus } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useRestaurantPosConnectivityStatus } from '@/restaurants/queries/useRestaurantPosConnectivityStatus';
import ActionButton from '@/ui/buttons/ActionButton';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { Box, Text } from '@/universal-components';

export const APPROX_MINUTES_AWAY_TRANSLATION_ID = 'approxMinutesAway';

/** Short, because the guest may be waiting in the store until its tills work again. */
const OFFLINE_POLL_MS = 10_000;

interface CardActionButtonProps {
  imHereText: string;
  imClose: { enabled: boolean; text: string; approxMinutesAway: string };
  storeUnavailable: boolean;
  isLoading: boolean;
  commitOrder: () => void;
}

export function CardActionButton({
  imHereText,
  imClose,
  storeUnavailable,
  isLoading,
  commitOrder,
}: CardActionButtonProps) {
  const { formatMessage } = useIntl();
  const hereText = storeUnavailable ? formatMessage({ id: 'storeUnavailable' }) : imHereText;
  const text = imClose.enabled ? imClose.text : hereText;
  return (
    <>
      <ActionButton
        fullWidth
        accessibilityLabel={text}
        disabled={storeUnavailable}
        isLoading={isLoading}
        onPress={() => commitOrder()}
        testID="im-here-button"
      >
        {text}
      </ActionButton>
      {imClose.enabled && (
        <Text fontSize="xs" textAlign="center" mt="2" testID="im-close-button">
          {imClose.approxMinutesAway}
        </Text>
      )}
    </>
  );
}

export interface CardButtonProps {
  onCommit: () => void;
  isLoading: boolean;
  restaurant: Pick<Restaurant, 'number'>;
  orderStatus: OrderStatus;
  shouldShowImCloseText: boolean;
}

/** The check-in button for both payment layers. It waits until the store's tills are known to be online. */
export function CardButton({
  onCommit,
  isLoading,
  restaurant,
  orderStatus,
  shouldShowImCloseText,
}: CardButtonProps) {
  const { formatMessage } = useIntl();
  const isInSight = useIsInSight();
  const isOrderingEnabled = useFlag(LaunchDarklyFlag.ENABLE_ORDERING) ?? true;
  const { isRestaurantPosOnline, hasAnswered, hasFailed, loading } = useRestaurantPosConnectivityStatus({
    storeId: restaurant.number,
    pollInterval: isInSight ? OFFLINE_POLL_MS : 0,
  });
  const isUnknown = !isRestaurantPosOnline && (loading || hasFailed);
  const [PaymentFailedDialog, openDialog] = useDialogModal({
    modalAppearanceEventMessage: 'Alert: Payment Failed',
  });

  const knownStatus = useRef(orderStatus);
  const tellFailure = useEffectEvent(() => openDialog());
  useEffect(() => {
    if (orderStatus !== knownStatus.current && orderStatus === OrderStatus.INSERT_ERROR) tellFailure();
    knownStatus.current = orderStatus;
  }, [orderStatus]);

  return (
    <Box width="full">
      <CardActionButton
        imHereText={formatMessage({ id: 'imHere' })}
        imClose={{
          enabled: shouldShowImCloseText,
          text: formatMessage({ id: 'imClose' }),
          approxMinutesAway: formatMessage({ id: APPROX_MINUTES_AWAY_TRANSLATION_ID }),
        }}
        storeUnavailable={!isOrderingEnabled || (!isRestaurantPosOnline && hasAnswered)}
        isLoading={isLoading || isUnknown}
        commitOrder={onCommit}
      />
      <PaymentFailedDialog
        heading={formatMessage({ id: 'paymentFailed' })}
        body={formatMessage({ id: 'couldntProcessPayment' })}
        buttonLabel={formatMessage({ id: 'retry' })}
      />
    </Box>
  );
}

export { CardButton as PickupCardButton };
