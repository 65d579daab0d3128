/*
 * Picks the merchant and gateway settings with which a wallet is opened, and the text for a wallet
 * that can't be used. The choice depends on whether an order or the KelmCard is paid for, and on
 * whether migration is enabled. Values that aren't configured end as empty strings, so callers get
 * strings in any case.
 */
import { PaymentISOs } from '@/core/locale/countryCodes';
import type { FormatMessage } from '@/core/locale/messageId';

/** What a wallet pays for: an order, or money on the KelmCard. */
export const TransactionType = { PAYMENT: 'payment', PREPAID: 'prepaid' } as const;
export type TransactionType = (typeof TransactionType)[keyof typeof TransactionType];

/** The configuration value "apple". */
export interface AppleConfig {
  merchantId?: string;
  prepaidMerchantId?: string;
  migrationMerchantId?: string;
  migrationPrepaidMerchantId?: string;
  paymentsNetworks?: string[];
}

type MerchantIds = { ca?: string; us?: string };

/** The configuration value "google". */
export interface GoogleConfig {
  paymentsEnvironment?: string;
  paymentsNetworks?: string[];
  paymentsGateway?: string;
  prepaidPaymentsGateway?: string;
  paymentsGatewayMerchantId?: MerchantIds;
  prepaidPaymentsGatewayMerchantId?: MerchantIds;
  migrationPaymentsGateway?: string;
  migrationPrepaidPaymentsGateway?: string;
  migrationPaymentsGatewayMerchantId?: MerchantIds;
  migrationPrepaidPaymentsGatewayMerchantId?: MerchantIds;
}

export function getAppleMerchantId(config: AppleConfig, prepaid: boolean, migrationEnabled?: boolean) {
  const [plain, migrated] = prepaid
    ? [config.prepaidMerchantId, config.migrationPrepaidMerchantId]
    : [config.merchantId, config.migrationMerchantId];
  // The migrated id needs both the flag and a value. With the flag on but no such id configured,
  // the plain one still applies.
  return (migrationEnabled && migrated) || plain || '';
}

/**
 * There are merchant ids for two regions, so CH and GB use the `us` one. A country that isn't
 * listed finds no merchant and gets an empty id.
 */
const MERCHANT_OF_COUNTRY: Partial<Record<string, keyof MerchantIds>> = {
  [PaymentISOs.CA]: 'ca',
  [PaymentISOs.CH]: 'us',
  [PaymentISOs.GB]: 'us',
  [PaymentISOs.US]: 'us',
};

export function getGooglePaymentsConfigs({
  transactionType,
  countryCode,
  googleConfig: config,
  migrationEnabled,
}: {
  transactionType: TransactionType;
  countryCode: string;
  googleConfig: GoogleConfig;
  migrationEnabled?: boolean;
}) {
  // Runs once for the gateway and once for the ids, and they fall back separately: if migration is
  // on and just the migrated gateway is configured, it is returned together with the plain ids.
  const current = <Value>(plain?: Value, migrated?: Value) => (migrationEnabled && migrated) || plain;
  const isPayment = transactionType === TransactionType.PAYMENT;
  const gateway = isPayment
    ? current(config.paymentsGateway, config.migrationPaymentsGateway)
    : current(config.prepaidPaymentsGateway, config.migrationPrepaidPaymentsGateway);
  // The record is chosen as a whole. If the migrated one holds `us` alone, a payment in CA gets an
  // empty id and not the plain `ca`.
  const merchantIds = isPayment
    ? current(config.paymentsGatewayMerchantId, config.migrationPaymentsGatewayMerchantId)
    : current(config.prepaidPaymentsGatewayMerchantId, config.migrationPrepaidPaymentsGatewayMerchantId);
  const merchant = MERCHANT_OF_COUNTRY[countryCode];
  return { gateway: gateway ?? '', gatewayMerchantId: (merchant && merchantIds?.[merchant]) ?? '' };
}

/** Says which wallet can't pay here; nothing when both can. */
export function getNativePaymentDisclaimer(
  isApplePayAvailable: boolean,
  isGooglePayAvailable: boolean,
  formatMessage: FormatMessage,
) {
  if (isApplePayAvailable && isGooglePayAvailable) return undefined;
  // The text names the wallet that is missing, so having Apple Pay leads to the message about
  // Google Pay.
  if (isApplePayAvailable) return formatMessage({ id: 'googlePayPaymentNotAvailable' });
  return formatMessage({
    id: isGooglePayAvailable ? 'applePayPaymentNotAvailable' : 'nativePaymentNotAvailable',
  });
}
