import type { ErrorToShow } from '@/core/errors/errorModal';
import {
  GraphQLErrorCodes,
  getAppleOrGooglePayError,
  getErrorDialogForGraphQLCode,
  parseGraphQLErrorCodes,
} from '@/core/errors/graphQLErrors';
import type { FormatMessage } from '@/core/locale/messageId';
import type { ApplePayDetails, GooglePayDetails } from './wallets/walletDetails';

// Amounts are cents.
export const PREPAID_RELOAD_AMOUNTS = [500, 1000, 2500, 5000] as const;
export const DEFAULT_RELOAD_AMOUNT = 500;
export const RELOAD_AMOUNTS = PREPAID_RELOAD_AMOUNTS.map((value) => ({ label: `$${value / 100}`, value }));
export const INITIAL_LOAD_AMOUNT = 500;
export const BALANCE_LIMIT = 10_000;

export const CARD_RELOAD_ERROR = 'reloadCardError';
export const EXCEECEDS_BALANCE_LIMIT = 'exceedsBalanceLimit.vq';

export interface ReloadInput {
  fundValue: number;
  /** The method that pays; a wallet by its identifier. */
  fdAccountId?: string | null;
  /** The guest's KelmCard. */
  prepaidFdAccountId?: string;
  /** Before the reload. It tells what a failure means, and is never sent. */
  prepaidBalance?: number;
  countryCode?: string;
  /** The server knows both from the card and the method, so they aren't sent either. */
  currencyCode?: string;
  cardType?: string | null;
  applePayDetails?: ApplePayDetails;
  googlePayDetails?: GooglePayDetails;
}

export interface MergeInput {
  destinationFdAccountId: string;
  sourceCardNumber: string;
  sourcePin?: string;
}

export const toMergeInput = (input: MergeInput) => ({
  ...input,
  sourceCardNumber: input.sourceCardNumber.replace(/\s/g, ''),
});

const REFUSALS: readonly string[] = [
  GraphQLErrorCodes.PAYMENTS_DECLINED_ERROR,
  GraphQLErrorCodes.PAYMENTS_ERROR,
];

/** The texts of the dialog about a reload that failed. */
export function describeReloadFailure(
  error: unknown,
  { prepaidBalance = 0, fundValue, fdAccountId }: ReloadInput,
  formatMessage: FormatMessage,
): Pick<ErrorToShow, 'title' | 'body' | 'message'> {
  const isTooMuch = prepaidBalance + fundValue > BALANCE_LIMIT;
  const plain = { message: formatMessage({ id: isTooMuch ? EXCEECEDS_BALANCE_LIMIT : CARD_RELOAD_ERROR }) };
  const [coded] = parseGraphQLErrorCodes(error);
  if (!coded) return plain;
  const dialog = getErrorDialogForGraphQLCode(coded, formatMessage) ?? plain;
  const aboutWallet = REFUSALS.includes(coded.errorCode) && getAppleOrGooglePayError(fdAccountId ?? '');
  if (!aboutWallet) return dialog;
  const message = formatMessage({ id: aboutWallet });
  return { ...dialog, message, body: message };
}
