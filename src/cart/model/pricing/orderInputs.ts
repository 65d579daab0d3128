/*
 * Turns the cart, the restaurant, the guest and the payment into the inputs for pricing and
 * committing an order and its delivery. The price input extends the general cart input, and both
 * delivery inputs share one way to build the drop-off and to choose the phone number. The delivery
 * builders give null when there is no delivery to send. The commit input is put together from
 * small helpers, each of which returns an empty object when its fields don't apply, so that their
 * keys are absent and not undefined.
 */
import type {
  AppliedOfferInput,
  CommitDeliveryInput,
  CommitOrderInput,
  DeliveryWaypointInput,
  PriceDeliveryInput,
  PriceOrderInput,
} from '@/api/main/generated/schema';
import { brand, platform } from '@/core/config/environment';
import type { ServiceMode } from '@/core/constants/ordering';
import type { AppliedOffer, AppliedReward } from '@/loyalty/model/appliedIncentives';
import { splitExpiry } from '@/payments/model/cards/cardRules';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { isCatering, isDelivery } from '@/restaurants/model/serviceModes';
import type { CartEntry } from '../cartEntry';
import type { DeliveryAddress } from '../deliveryAddress';
import { remappedCartForBackEnd } from '../order/serverForm';
import { sumOfLines } from './totals';

// Inputs of the servers' mutations. Each function lists every field, because the servers refuse unknown ones.

/** Always true, since any order may be paid with rewards. The server then reads the guest's loyalty card. */
export const redeemReward = true;

export interface CartRecord {
  cartEntries: readonly CartEntry[];
  serviceMode: ServiceMode;
  store: Restaurant;
}

export interface DeliveryDetails {
  serviceMode?: ServiceMode | null;
  deliveryAddress?: DeliveryAddress | null;
  deliveryInstructions?: string;
  orderPhoneNumber?: string | null;
}

/**
 * The serviceMode is left out of the delivery details because CartRecord declares it as required,
 * and the two declarations would clash.
 */
export interface PriceRecord extends CartRecord, Omit<DeliveryDetails, 'serviceMode'> {
  rewardsApplied?: AppliedReward[] | null;
  cartVersion?: number;
  customerLocale?: string;
  customerName?: string | null;
  loyaltyBarcode?: string;
  cardType?: string | null;
  appliedOffers?: AppliedOfferInput[];
  requestedAmountCents: number;
  tipCents?: number;
}

type Guest = { details?: { phoneNumber?: string | null } | null } | null | undefined;

/**
 * Fields that fall back to an empty string are sent even when the restaurant has no address; only
 * the second address line may be undefined.
 */
export function buildStoreAddress({ physicalAddress: address, phoneNumber }: Restaurant) {
  return {
    addressLine1: address?.address1 ?? '',
    addressLine2: address?.address2,
    city: address?.city ?? '',
    country: address?.country ?? '',
    zip: address?.postalCode ?? '',
    state: address?.stateProvince ?? '',
    phoneNumber: phoneNumber ?? '',
  };
}

/**
 * The amount here is the sum of the lines, rounded once at the end. Pricing replaces it with an
 * amount of its own.
 */
export const buildCartInput = ({ cartEntries, serviceMode, store }: CartRecord) => ({
  storeAddress: buildStoreAddress(store),
  storeId: String(store.number ?? ''),
  storePosId: store.posRestaurantId,
  brand: brand().toUpperCase(),
  platform: platform(),
  posVendor: store.pos?.vendor ?? null,
  serviceMode,
  requestedAmountCents: Math.round(sumOfLines(cartEntries)),
  cartEntries: remappedCartForBackEnd(cartEntries),
  vatNumber: String(store.vatNumber ?? ''),
});

export const toAppliedOfferInput = ({ id, cartId, swap, type, cmsId }: AppliedOffer): AppliedOfferInput => ({
  id,
  cartId,
  swap,
  type,
  sanityId: cmsId,
});

/**
 * The shared fields are spread first so that the ones below can override them. The amount asked
 * for replaces the sum of the lines, and the VAT number goes out as the restaurant has it, not as
 * text with an empty fallback.
 */
export const buildPriceOrderInput = (record: PriceRecord): PriceOrderInput => ({
  ...buildCartInput(record),
  rewardsApplied: record.rewardsApplied,
  cartVersion: record.cartVersion,
  customerLocale: record.customerLocale,
  customerName: record.customerName,
  loyaltyBarcode: record.loyaltyBarcode,
  paymentMethod: record.cardType,
  appliedOffers: record.appliedOffers,
  requestedAmountCents: Math.round(record.requestedAmountCents),
  redeemReward,
  vatNumber: record.store.vatNumber,
});

/**
 * Picks the fields by name, which keeps the likes of shouldSave out of the waypoint. A missing
 * address gives a waypoint whose fields are all undefined.
 */
export function buildDropoff(address: DeliveryAddress | null | undefined): DeliveryWaypointInput {
  const { addressLine1, addressLine2, city, country, latitude, longitude, route, state, streetNumber, zip } =
    address ?? {};
  return { addressLine1, addressLine2, city, country, latitude, longitude, route, state, streetNumber, zip };
}

/**
 * An empty number on the order counts as none, so the guest's own is taken; a test for null alone
 * would send the empty one.
 */
const findPhoneNumber = (order: DeliveryDetails, user: Guest) =>
  order.orderPhoneNumber || user?.details?.phoneNumber || '';

export function buildPriceDeliveryInput(
  order: DeliveryDetails & { tipCents?: number },
  user: Guest,
  quoteId?: string,
): PriceDeliveryInput | null {
  // A quote needs a place to go to, so a delivery without its first address line gives null, as
  // other service modes do.
  if (!isDelivery(order.serviceMode) || !order.deliveryAddress?.addressLine1) return null;
  // Ten characters are taken as a number without its country code, so 4165550123 goes out as
  // +14165550123. Any other length, an empty one included, goes out as it is.
  const phoneNumber = findPhoneNumber(order, user);
  return {
    dropoff: {
      ...buildDropoff(order.deliveryAddress),
      phoneNumber: phoneNumber.length === 10 ? `+1${phoneNumber}` : phoneNumber,
    },
    instructions: order.deliveryInstructions,
    quoteId,
    tipCents: order.tipCents,
  };
}

export function buildCommitDeliveryInput(
  order: DeliveryDetails & { tipAmount?: number },
  user: Guest,
): CommitDeliveryInput | null {
  // The service mode alone decides here: unlike pricing, the commit doesn't look for an address
  // line, and it sends the phone number without adding a country code.
  if (!isDelivery(order.serviceMode)) return null;
  return {
    instructions: order.deliveryInstructions,
    tipCents: order.tipAmount,
    pushNotification: true,
    ...(order.deliveryAddress?.shouldSave && { shouldSave: true }),
    dropoff: { ...buildDropoff(order.deliveryAddress), phoneNumber: findPhoneNumber(order, user) },
  };
}

export interface CommitOrderPayload
  extends Omit<
    CommitOrderInput,
    'orxOrderId' | 'order' | 'ccExpiryMonth' | 'ccExpiryYear' | 'skipCoolingPeriod'
  > {
  orxOrderId: string;
  order: { serviceMode?: ServiceMode | null };
  /** As typed, "MM/YY". */
  ccExpiry?: string;
}

/**
 * A stored account wins over a newly entered card, and the two are not sent together. Without an
 * account or a token no card fields are sent, even if the first and last digits are known.
 */
function accountFields({ fdAccountId, fdNonce, fdAccessToken, ccBin, ccLast4 }: CommitOrderPayload) {
  if (fdAccountId) return { fdAccountId };
  return fdAccessToken ? { fdNonce, fdAccessToken, ccBin, ccLast4 } : {};
}

function expiryFields({ ccExpiry, payment }: CommitOrderPayload) {
  if (!ccExpiry) return {};
  const { expiryMonth: ccExpiryMonth, expiryYear: ccExpiryYear } = splitExpiry(ccExpiry);
  const expiry = { ccExpiryMonth, ccExpiryYear };
  // The expiry is copied into the metadata only where there is some already. New objects are made
  // at each level, so the caller's payment isn't changed.
  if (!payment?.ccMetadata) return expiry;
  return { ...expiry, payment: { ...payment, ccMetadata: { ...payment.ccMetadata, ...expiry } } };
}

/**
 * The order of the spreads matters: the expiry fields can bring a payment of their own, which must
 * come after the plain one to replace it. With "05/30" and metadata present, the payment sent
 * holds month 05 and year 30.
 */
export function buildCommitOrderInput(payload: CommitOrderPayload): CommitOrderInput {
  const { chaseProfileId, storeEmail, threeDSDetails } = payload;
  return {
    applePayDetails: payload.applePayDetails,
    billingAddress: payload.billingAddress,
    creditType: payload.creditType,
    fireOrderIn: payload.fireOrderIn,
    fullName: payload.fullName,
    payment: payload.payment,
    googlePayDetails: payload.googlePayDetails,
    orxOrderId: payload.orxOrderId,
    ...accountFields(payload),
    ...(chaseProfileId && { chaseProfileId }),
    ...expiryFields(payload),
    ...(storeEmail && isCatering(payload.order.serviceMode) && { storeEmail }),
    ...(threeDSDetails && { threeDSDetails }),
  };
}
