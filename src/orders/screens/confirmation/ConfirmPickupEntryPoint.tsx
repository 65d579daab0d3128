/*
 * Asks which payment integration applies to the guest and shows the matching check-in for the
 * order. While the first answer is loading it shows an animation, and without a match a blank
 * screen with a logged-style reason in its context.
 */
import { useUserPaymentInformationQuery } from '@/api/gateway/generated/payments.hooks';
import type { ServerOrder } from '@/cart/model/serverOrder';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { BlankScreen } from '@/ui/screens/BlankScreen';
import { Center } from '@/universal-components';
import { ConfirmPickup } from '../../pickup/ConfirmPickup';

/**
 * The type is Partial, so a lookup can be undefined and the fallback below has to stay.
 */
const confirmPickupIntegrationMapping: Partial<Record<string, typeof ConfirmPickup>> = {
  CHASE_ORBITAL: ConfirmPickup,
};

/** The check-in of whichever payment integration the guest has. */
export function ConfirmPickupEntryPoint({ serverOrder }: { serverOrder: ServerOrder }) {
  const { data, loading } = useUserPaymentInformationQuery({});
  // Data that is already there keeps the check-in on screen during a later load.
  if (loading && !data) {
    return (
      <Center flexGrow={1} width="full">
        <LoadingAnimation />
      </Center>
    );
  }
  const CheckIn = confirmPickupIntegrationMapping[data?.paymentConfig?.frontendIntegration ?? ''];
  if (!CheckIn) return <BlankScreen context={{ reason: 'paymentIntegration is null' }} />;
  return <CheckIn serverOrder={serverOrder} />;
}
