/*
 * Opens the wallet sheets of the phone and reduces what happens to one outcome: details, an error,
 * or neither. The total arrives in cents and is converted just before the sheet opens, and the
 * details come from the converters in walletDetails.
 */
import { fullBrandName } from '@/core/config/environment';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { centsToDollarString, centsToDollars } from '@/core/money/money';
import { requestAuthorization } from '@/platform/wallets/applePay';
import { makePaymentRequest } from '@/platform/wallets/googlePay';
import type { ApplePayRequest, WalletRequest } from './applePayCart';
import {
  type ApplePayDetails,
  type GooglePayDetails,
  toApplePayDetails,
  toGooglePayDetails,
} from './walletDetails';

/** With neither member, the sheet was closed without a payment. */
export interface WalletOutcome<Details> {
  data?: Details;
  error?: unknown;
}

export interface GooglePayRequest extends WalletRequest {
  gateway: string;
  gatewayMerchantId: string;
}

// Both settle once and never fail: a failure is logged and handed back.

export async function payWithApplePay(
  { total, ...request }: ApplePayRequest & { merchantId: string; itemLabel: string },
  signal?: AbortSignal,
): Promise<WalletOutcome<ApplePayDetails>> {
  try {
    // Apple's sheet takes the total as a number of dollars, Google's as a string.
    const sheet = { ...request, total: centsToDollars(total), payeeName: fullBrandName() };
    const authorization = await requestAuthorization(sheet, signal);
    // No authorization means that the sheet was closed. One without data makes toApplePayDetails
    // throw, which the catch below turns into an error outcome.
    return authorization ? { data: toApplePayDetails(authorization.data, request) } : {};
  } catch (error) {
    defaultLogger.error({ error, message: 'Device Apple Payment Failed' });
    return { error };
  }
}

export async function payWithGooglePay({
  total,
  ...request
}: GooglePayRequest & { itemLabel: string }): Promise<WalletOutcome<GooglePayDetails>> {
  try {
    const sheet = { ...request, total: centsToDollarString(total), payeeName: fullBrandName() };
    // An error may stand beside the result or inside it, and the default picks up the second kind.
    // Throwing it sends both through the same log entry.
    const { result, error = result?.error } = await makePaymentRequest(sheet);
    if (error) throw error;
    return result?.paymentMethodData ? { data: toGooglePayDetails(result.paymentMethodData) } : {};
  } catch (error) {
    defaultLogger.error({ error, message: 'Device Google Payment Failed' });
    return { error };
  }
}
