/*
 * Builds the gateway's input for reloading a gift card, with one function for each way to pay: a
 * card typed for it, a stored card or Google Pay. They share `buildInput` for the amount,
 * currency, region and risk data, and differ in the payment method that they pass to it and in
 * what they add to its result.
 */
import { Platform } from '@/api/gateway/enums';
import type { ReloadPrepaidInput } from '@/api/gateway/generated/schema';
import { withForterHeaders } from '@/api/links/withForterHeaders';
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import type { GooglePayDetails } from '../../model/wallets/walletDetails';

export interface ReloadRequest {
  /** The guest's, by which their gift card has its currency. Three letters. */
  billingCountry: string | undefined;
  reloadInformation: { reloadAmount: number; destinationPaymentMethodId: string };
}

/**
 * The currency follows the guest's country, the billing region that of the card, which falls back
 * to the guest's when undefined. A guest from CAN without a card country gets CAD and CA.
 */
function buildInput(
  { billingCountry, reloadInformation }: ReloadRequest,
  paymentMethod: object,
  cardCountry = billingCountry,
) {
  // Read at each call, so that the latest values count. The defaults keep both keys in `riskData`,
  // since `JSON.stringify` leaves out undefined ones.
  const { ttiForterToken = '', deviceId = '' } = withForterHeaders;
  return {
    amount: reloadInformation.reloadAmount,
    currency: getCountryAndCurrencyCodes(billingCountry).currencyCode,
    destinationPaymentMethodId: reloadInformation.destinationPaymentMethodId,
    billingAddress: { regionCode: getCountryAndCurrencyCodes(cardCountry).countryCode },
    paymentMethod: JSON.stringify(paymentMethod),
    riskData: JSON.stringify({ cookie: ttiForterToken, mobileId: deviceId }),
  };
}

/** Paid by a card that was typed for it, with the country of its address. */
export const buildReloadPrepaidInput = (
  request: ReloadRequest,
  { token, accessToken }: { token: string; accessToken: string },
  cardCountry?: string,
): ReloadPrepaidInput =>
  buildInput(request, { type: 'scheme', subtype: 'onetime', token, accessToken }, cardCountry);

export const buildVaultedReloadInput = (
  request: ReloadRequest,
  storedPaymentMethodId: string,
): ReloadPrepaidInput => ({
  ...buildInput(request, { type: 'scheme', subtype: 'vaulted', storedPaymentMethodId }),
  platform: Platform.APP,
});

export function buildGooglePayReloadInput(
  request: ReloadRequest,
  wallet: GooglePayDetails,
): ReloadPrepaidInput {
  // The wallet's address is laid over this input's, whose `regionCode` stays the one from the
  // guest's country.
  const input = buildInput(request, { type: 'googlepay', token: wallet.paymentData });
  const { postalCode, region, streetAddress, locality } = wallet.billingAddress;
  const address = { postalCode, administrativeArea: region, streetNumber: streetAddress, locality };
  return { ...input, billingAddress: { ...input.billingAddress, ...address }, platform: Platform.APP };
}
