import { GraphQLErrorCodes, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { isThreeDSSignal } from '../threeDS';

/** Why a card was not stored, where there is more to say than `otherwise`. */
export function describeStoringFailure(
  error: unknown,
  otherwise: MessageId = 'paymentAddingError',
): MessageId {
  if (isThreeDSSignal(error)) return 'cardNeedsIssuerCheck';
  const [coded] = parseGraphQLErrorCodes(error);
  return coded?.errorCode === GraphQLErrorCodes.MAX_CREDIT_CARDS ? 'tooManyCards' : otherwise;
}
