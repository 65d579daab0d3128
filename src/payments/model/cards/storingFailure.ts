import { readPatiently } from '@/api/unanswered';
import { GraphQLErrorCodes, isRefusal, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { getThreeDSError, isThreeDSSignal } from '../threeDS';

/** Nothing tells whether the card was stored. */
class StoringUnknownError extends Error {
  override name = 'StoringUnknownError';
}

interface Search<Method> {
  /** The methods before the card was sent, where they were known. */
  before: readonly Method[] | undefined;
  readMethods: () => Promise<readonly Method[]>;
  isSameCard: (method: Method) => boolean;
  getId: (method: Method) => string;
}

/** The card that a failed request has stored all the same, when only its answer got lost. */
export async function findStoredCard<Method>(
  failure: unknown,
  { before, readMethods, isSameCard, getId }: Search<Method>,
): Promise<Method> {
  if (isRefusal(failure) || getThreeDSError(failure)) throw failure;
  const sameCards = await readPatiently(readMethods).then(
    (methods) => methods.filter(isSameCard),
    () => undefined,
  );
  if (!sameCards || (!before && sameCards.length > 0)) {
    throw new StoringUnknownError('The card may have been stored', { cause: failure });
  }
  const earlierIds = before?.map(getId);
  const stored = sameCards.find((method) => !earlierIds?.includes(getId(method)));
  if (!stored) throw failure;
  return stored;
}

/** Why a card was not stored, where there is more to say than `otherwise`. */
export function describeStoringFailure(
  error: unknown,
  otherwise: MessageId = 'paymentAddingError',
): MessageId {
  if (isThreeDSSignal(error)) return 'cardNeedsIssuerCheck';
  if (error instanceof StoringUnknownError) return 'cardMayBeSaved';
  const [coded] = parseGraphQLErrorCodes(error);
  return coded?.errorCode === GraphQLErrorCodes.MAX_CREDIT_CARDS ? 'tooManyCards' : otherwise;
}
