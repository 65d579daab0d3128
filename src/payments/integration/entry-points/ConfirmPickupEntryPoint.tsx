import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { ConfirmPickup } from '@/orders/pickup/ConfirmPickup';
import { PaymentIntegrationType } from '../model/integrationType';
import { EntryPoint, type IntegrationMapping } from './EntryPoint';

interface PickupProps {
  serverOrder: ServerOrder;
}

/** An order of this layer is paid for already, so the card that it gets offers no check-in. */
export const OrbitalConfirmPickup = ({ serverOrder }: PickupProps) => (
  <ConfirmPickup serverOrder={serverOrder} />
);

export const confirmPickupIntegrationMapping: IntegrationMapping<PickupProps> = {
  [PaymentIntegrationType.ORBITAL]: OrbitalConfirmPickup,
};

/** With any other processor the guest sees the same card, so that a payment never ends on a blank screen. */
export const ConfirmPickupEntryPoint = (props: PickupProps) => (
  <EntryPoint
    mapping={confirmPickupIntegrationMapping}
    props={props}
    fallback={<ConfirmPickup {...props} />}
  />
);
