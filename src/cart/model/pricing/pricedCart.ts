import { CartEntryType, type ServiceMode } from '@/core/constants/ordering';
import type { AppliedOffer, AppliedReward } from '@/loyalty/model/appliedIncentives';
import type { LegacyOffer } from '@/loyalty/model/incentives';
import { isDelivery } from '@/restaurants/model/serviceModes';
import type { CartEntry } from '../cartEntry';
import { mapEntryTypeToOfferType } from '../cartLines';
import type { DeliveryAddress } from '../deliveryAddress';
import { buildDropoff } from './orderInputs';

/** The cart's lines with the selected offer's first, which has the offer's price. */
export function getLinesToPrice(
  cartEntries: CartEntry[],
  offer: {
    selectedOffer?: Pick<LegacyOffer, 'vendorConfigs'> | null;
    selectedOfferCartEntry?: CartEntry | null;
    selectedOfferPrice?: number;
  },
): CartEntry[] {
  const line = offer.selectedOfferCartEntry;
  if (!line) return cartEntries;
  const offerLine = {
    ...line,
    price: offer.selectedOfferPrice,
    offerVendorConfigs: (offer.selectedOffer?.vendorConfigs ?? undefined) as CartEntry['offerVendorConfigs'],
    type: line.type === CartEntryType.offerDiscount ? line.type : mapEntryTypeToOfferType(line.type),
  };
  return [offerLine, ...cartEntries];
}

export interface CartToPrice {
  lines: readonly CartEntry[];
  serviceMode: ServiceMode | null;
  storeNumber?: string | null;
  deliveryAddress?: DeliveryAddress;
  orderPhoneNumber?: string;
  deliveryInstructions?: string;
  /** The guest's loyalty card. */
  barcode?: string;
  /** The server spends the guest's points according to the tier. */
  rewardTier?: string | null;
  /** If true, the server rounds the total up for charity. */
  roundsUp?: boolean | null;
  appliedOffers: readonly AppliedOffer[];
  /** An offer may hold for some ways to pay only. */
  cardType?: string | null;
  appliedRewards: readonly AppliedReward[] | null;
}

const describeLine = (line: CartEntry): unknown[] => [
  line.cartId,
  line.sanityId || line._id,
  line.type,
  line.quantity,
  line.price,
  line.children.map(describeLine),
];

/** The same text for as long as a price that was made for the cart still holds for it. */
export const getCartFingerprint = (cart: CartToPrice) =>
  JSON.stringify([
    cart.lines.map(describeLine),
    cart.serviceMode,
    cart.storeNumber,
    isDelivery(cart.serviceMode) && [
      buildDropoff(cart.deliveryAddress),
      cart.orderPhoneNumber,
      cart.deliveryInstructions,
    ],
    cart.barcode,
    cart.rewardTier,
    Boolean(cart.roundsUp),
    cart.appliedOffers,
    cart.appliedOffers.length > 0 && cart.cardType,
    cart.appliedRewards,
  ]);
