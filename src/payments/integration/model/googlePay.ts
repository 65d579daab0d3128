/*
 * Takes a Google Pay payment from the checks that come before it to the details that the wallet
 * hands back. The surroundings feed both the checks and the sheet, the charge only the sheet. An
 * obstacle found in the settings ends the request before the device is asked whether it can pay,
 * and the sheet opens only after both have passed. A failed check gives undefined, while an error
 * from the sheet is logged and thrown on to the caller.
 */
import { fullBrandName } from '@/core/config/environment';
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { centsToDollars } from '@/core/money/money';
import { canMakePayments, isSupported, makePaymentRequest } from '@/platform/wallets/googlePay';
import {
  type GoogleConfig,
  getGooglePaymentsConfigs,
  TransactionType,
} from '../../model/wallets/walletConfig';
import { type GooglePayDetails, toGooglePayDetails } from '../../model/wallets/walletDetails';

export interface GooglePaySurroundings {
  googleConfig: GoogleConfig;
  isEnabled: boolean;
  isCatering: boolean;
  itemLabel: string;
}

export interface GooglePayCharge {
  /** Cents. */
  total: number;
  billingCountry: string | undefined;
  migrationEnabled?: boolean;
}

export const GOOGLE_PAYMENT_FAILED = 'Device Google Payment Failed';

/** For a promise's `catch`: the failure is logged, and goes on. */
export const logAndRethrow =
  (message: string) =>
  (error: unknown): never => {
    // An Error is logged by its message alone, and other values as they are. The value thrown on
    // is the original.
    defaultLogger.error({ message, error: error instanceof Error ? error.message : error });
    throw error;
  };

/**
 * Reports the first obstacle only, so on a device without support the switch and the catering flag
 * are not looked at.
 */
function findObstacle({ isEnabled, isCatering }: GooglePaySurroundings) {
  if (!isSupported()) return 'Google Pay Plugin is not available';
  if (!isEnabled) return 'Google Pay is disabled via LD';
  return isCatering ? 'Google Pay not available on catering orders' : undefined;
}

async function canPay({ paymentsNetworks = [], paymentsEnvironment }: GoogleConfig) {
  const { result, error } = await canMakePayments({
    networks: paymentsNetworks.filter(Boolean),
    environment: paymentsEnvironment,
  });
  // A refusal is logged here because the caller only sees false, and then returns the same
  // undefined as for an obstacle.
  if (!result) defaultLogger.error({ error, message: 'Google Pay CanMakePayments Failed' });
  return Boolean(result);
}

async function showSheet(
  { total, billingCountry, migrationEnabled }: GooglePayCharge,
  { googleConfig, itemLabel }: GooglePaySurroundings,
) {
  const { countryCode, currencyCode } = getCountryAndCurrencyCodes(billingCountry);
  const transactionType = TransactionType.PAYMENT;
  // The default reads the `result` destructured just before it, so an error inside the result
  // counts when there is none beside it.
  const { result, error = result?.error } = await makePaymentRequest({
    ...getGooglePaymentsConfigs({ transactionType, countryCode, googleConfig, migrationEnabled }),
    countryCode,
    currencyCode,
    total: String(centsToDollars(total)),
    itemLabel,
    payeeName: fullBrandName(),
  });
  if (error) throw error;
  // Without payment data this is undefined, which the caller gets in place of details and not as
  // an error.
  return result?.paymentMethodData && toGooglePayDetails(result.paymentMethodData);
}

/** Nothing when Google Pay can't be used here, or the guest closed its sheet. */
export async function requestGooglePayDetails(
  charge: GooglePayCharge,
  surroundings: GooglePaySurroundings,
): Promise<GooglePayDetails | undefined> {
  const obstacle = findObstacle(surroundings);
  if (obstacle) defaultLogger.info(obstacle);
  if (obstacle || !(await canPay(surroundings.googleConfig))) return undefined;
  return showSheet(charge, surroundings).catch(logAndRethrow(GOOGLE_PAYMENT_FAILED));
}
