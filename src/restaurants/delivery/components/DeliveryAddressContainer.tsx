import { useEffect, useState } from 'react';
import { useAuthContext } from '@/identity/authContext';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { Box, Skeleton } from '@/universal-components';
import { ActionStatus, getAddressLabel } from '../deliveryAddress';
import { useDeliveryAddress } from '../useDeliveryAddress';
import { DeliveryAddresses } from './DeliveryAddresses';
import { DeliveryAddressForm } from './DeliveryAddressForm';
import { DeliveryUnavailable, type OrderPickupProps } from './DeliveryUnavailable';
import { Page } from './deliveryParts';

const placeholder = (
  <Page>
    <Skeleton height="8" width="2/3" alignSelf="center" rounded="md" />
    <Skeleton height="24" rounded="md" />
    <Skeleton height="24" rounded="md" />
  </Page>
);

/** Asks for the delivery address and selects the store that delivers there. It fills its parent and scrolls itself. */
export function DeliveryAddressContainer({ onOrderPickup }: OrderPickupProps) {
  const { isAuthenticated, loading, user } = useAuthContext();
  const { state, completeDelivery, reset } = useDeliveryAddress();
  const [isCreating, setIsCreating] = useState(false);
  const [ErrorDialog, openErrorDialog] = useErrorModal({ onCancel: reset });

  useEffect(() => {
    if (state.error) openErrorDialog(state.error);
  }, [state.error, openErrorDialog]);

  if (isAuthenticated && loading && !user) return placeholder;

  const addresses = user?.details?.deliveryAddresses ?? [];
  // Addresses that come later, also from another phone, mustn't close the form in which the guest types.
  if (isAuthenticated && addresses.length === 0 && !isCreating) setIsCreating(true);
  const isLoading = state.status === ActionStatus.PENDING;
  const refused = state.status === ActionStatus.QUOTE_UNAVAILABLE ? state.address : null;

  return (
    <Box flex={1}>
      {refused && (
        <DeliveryUnavailable address={getAddressLabel(refused)} close={reset} onOrderPickup={onOrderPickup} />
      )}
      {/* Only hidden, so that the phone number and the instructions serve the next address too. */}
      <Box flex={1} display={refused ? 'none' : 'flex'}>
        {addresses.length > 0 && !isCreating ? (
          <DeliveryAddresses
            addresses={addresses}
            onCreate={() => setIsCreating(true)}
            setAddress={completeDelivery}
            isLoading={isLoading}
          />
        ) : (
          <DeliveryAddressForm
            setAddress={completeDelivery}
            setCreateAddressView={setIsCreating}
            showDeliveryAddresses={addresses.length > 0}
            isLoading={isLoading}
          />
        )}
      </Box>
      <ErrorDialog />
    </Box>
  );
}
