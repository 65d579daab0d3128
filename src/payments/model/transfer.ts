/*
 * Holds the checks made around moving another card's balance onto the KelmCard, and turns what
 * went wrong into a message id. The error thrown for the guest's own card is private to the
 * module, and describeTransferFailure knows it by its class.
 */
import { GraphQLErrorCodes, isRefusal, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import type { MessageId } from '@/core/locale/messageId';
import type { PaymentMethod } from './paymentMethod';
import { BALANCE_LIMIT } from './reload';

export const TransferBalanceStep = { FORM: 'FORM', REVIEW: 'REVIEW', CONFIRM: 'CONFIRM' } as const;
export type TransferBalanceStep = keyof typeof TransferBalanceStep;

class OwnCardError extends Error {}

/** Fails for the number of the guest's own KelmCard, whose balance can't be moved onto itself. */
export async function refuseOwnCard(cardNumber: string, kelmCard: PaymentMethod | undefined) {
  // The function is async, so the failure comes as a rejected promise and a caller has to await it
  // before going on.
  if (sanitizeNumber(cardNumber) === kelmCard?.prepaid?.cardNumber)
    throw new OwnCardError('The card to transfer from is the KelmCard itself');
}

/** Why a transfer can't be made, when the two balances already tell. */
export function findTransferObstacle(transferBalance: number, currentBalance: number): MessageId | undefined {
  if (transferBalance === 0) return 'transferCardEmpty';
  // Reaching the limit exactly is allowed: 4000 + 6000 cents passes, 4001 + 6000 doesn't.
  return transferBalance + currentBalance > BALANCE_LIMIT ? 'transferExceedsLimit' : undefined;
}

export function describeTransferFailure(error: unknown): MessageId {
  if (error instanceof OwnCardError) return 'giftCardAddingError';
  // Without a refusal the transfer may have gone through, so the message mustn't say that it
  // failed.
  if (!isRefusal(error)) return 'giftCardInDoubt';
  const code = parseGraphQLErrorCodes(error)[0]?.errorCode;
  if (code === GraphQLErrorCodes.VOUCHER_USED) return 'transferCardEmpty';
  return code === GraphQLErrorCodes.VOUCHER_ERROR ? 'transferPinWrong' : 'giftCardAddingError';
}
