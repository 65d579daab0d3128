import { getServerErrors } from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { hasTooManyAttempts } from '@/identity/model/signInFailure';
import { OtpValidationError } from '@/identity/provider/useAccountAuthentication';

interface CodeRefusal {
  messageId: MessageId;
  /** No other try with this code can succeed. */
  needsNewCode: boolean;
}

/** The GraphQL client puts the operation's name before the server's text. */
const EXPIRED = 'The code has expired';

/** Why a typed code didn't sign the guest in. */
export function explainCodeRefusal(failure: unknown): CodeRefusal {
  const errors = getServerErrors(failure);
  if (hasTooManyAttempts(failure)) return { messageId: 'codeTriedTooOften', needsNewCode: true };
  if (failure instanceof OtpValidationError || errors?.some(({ message }) => message?.endsWith(EXPIRED))) {
    return { messageId: 'codeExpired', needsNewCode: true };
  }
  return { messageId: errors ? 'codeWrong' : 'serversUnreachable', needsNewCode: false };
}
