import { getServerErrors, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { hasTooManyAttempts } from '@/identity/model/signInFailure';
import { OtpValidationError } from '@/identity/provider/useAccountAuthentication';

interface CodeRefusal {
  messageId: MessageId;
  /** No other try with this code can succeed. */
  needsNewCode: boolean;
}

const OTP_EXPIRED = 'OTP_EXPIRED';

/** Why a typed code didn't sign the guest in. */
export function explainCodeRefusal(failure: unknown): CodeRefusal {
  if (hasTooManyAttempts(failure)) return { messageId: 'codeTriedTooOften', needsNewCode: true };
  const hasExpired = parseGraphQLErrorCodes(failure).some(({ errorCode }) => errorCode === OTP_EXPIRED);
  if (hasExpired || failure instanceof OtpValidationError) {
    return { messageId: 'codeExpired', needsNewCode: true };
  }
  return { messageId: getServerErrors(failure) ? 'codeWrong' : 'serversUnreachable', needsNewCode: false };
}
