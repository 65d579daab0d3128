import { Platform } from '@/api/gateway/enums';
import type { ReloadPrepaidInput } from '@/api/gateway/generated/schema';
import { withForterHeaders } from '@/api/links/withForterHeaders';
import { getCountryAndCurrencyCodes, ISOsToRegions } from '@/core/locale/countryCodes';
import type { GooglePayDetails } from '../../model/wallets/walletDetails';

export interface ReloadRequest {
  /** Three letters. */
  billingCountry: string;
  reloadInformation: { reloadAmount: number; destinationPaymentMethodId: string };
}

function buildInput({ billingCountry, reloadInformation }: ReloadRequest, paymentMethod: object) {
  const { ttiForterToken = '', deviceId = '' } = withForterHeaders;
  return {
    amount: reloadInformation.reloadAmount,
    currency: getCountryAndCurrencyCodes(billingCountry).currencyCode,
    destinationPaymentMethodId: reloadInformation.destinationPaymentMethodId,
    billingAddress: { regionCode: ISOsToRegions[billingCountry] },
    paymentMethod: JSON.stringify(paymentMethod),
    riskData: JSON.stringify({ cookie: ttiForterToken, mobileId: deviceId }),
  };
}

/** Paid by a card that was typed for it. */
export const buildReloadPrepaidInput = (
  request: ReloadRequest,
  { token, accessToken }: { token: string; accessToken: string },
): ReloadPrepaidInput => buildInput(request, { type: 'scheme', subtype: 'onetime', token, accessToken });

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
  const input = buildInput(request, { type: 'googlepay', token: wallet.paymentData });
  const { postalCode, region, streetAddress, locality } = wallet.billingAddress;
  const address = { postalCode, administrativeArea: region, streetNumber: streetAddress, locality };
  return { ...input, billingAddress: { ...input.billingAddress, ...address }, platform: Platform.APP };
}
