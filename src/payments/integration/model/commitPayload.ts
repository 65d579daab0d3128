import type { CommitOrderMutationVariables } from '@/api/main/generated/orders';
import type { CommitDeliveryInput, CommitOrderInput, OrderPaymentInput } from '@/api/main/generated/schema';
import type { Attempt } from '@/cart/checkout/placement/orderPlacement';
import { ServiceMode } from '@/core/constants/ordering';
import { toCardType } from './cardForm';

/** All of a commit but the payment. */
export interface OrderInformation
  extends Pick<CommitOrderInput, 'fireOrderIn' | 'skipCoolingPeriod' | 'storeEmail'> {
  orxOrderId?: string;
  serviceMode?: ServiceMode | null;
  delivery?: CommitDeliveryInput | null;
  /** Sends the request as a part of the checkout's attempt, which finds out about the order if the answer is lost. */
  runCommit?: Attempt['commit'];
}

export interface CommitRequest {
  /** Or the kind of a payment without a card. */
  cardBrand: string;
  orderInformation: OrderInformation;
  payment: OrderPaymentInput;
}

export function buildCommitOrderPayload({
  cardBrand,
  enableDriveThruOrderTimedFire,
  orderInformation: { serviceMode, delivery, fireOrderIn, runCommit, ...order },
  payment,
}: CommitRequest & {
  orderInformation: { orxOrderId: string };
  enableDriveThruOrderTimedFire?: boolean;
}): CommitOrderMutationVariables {
  const startsAtOnce = serviceMode === ServiceMode.DRIVE_THRU && !enableDriveThruOrderTimedFire;
  return {
    input: {
      ...order,
      creditType: toCardType(cardBrand),
      fireOrderIn: startsAtOnce ? 0 : fireOrderIn,
      fullName: payment.fullName,
      payment,
    },
    delivery,
  };
}
