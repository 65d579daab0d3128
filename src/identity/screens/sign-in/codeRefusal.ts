import {
  GraphQLErrorCodes,
  getServerErrors,
  graphQLErrorsIncludeExtensionCode,
  parseGraphQLErrorCodes,
} from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { isRefusal } from '@/platform/services/userPool';
import { hasTooManyAttempts } from '../../model/signInFailure';
import { OtpValidationError } from '../../provider/useAccountAuthentication';

export interface CodeRefusal {
  messageId: MessageId;
  /** What may help. Missing if the guest has mistyped the code. */
  remedy?: 'newCode' | 'sameCode';
}

const OTP_EXPIRED = 'OTP_EXPIRED';

/** Why a typed code didn't sign the guest in. */
export function explainCodeRefusal(failure: unknown): CodeRefusal {
  if (hasTooManyAttempts(failure)) return { messageId: 'codeTriedTooOften', remedy: 'newCode' };
  const hasExpired = parseGraphQLErrorCodes(failure).some(({ errorCode }) => errorCode === OTP_EXPIRED);
  if (hasExpired || failure instanceof OtpValidationError) {
    return { messageId: 'codeExpired', remedy: 'newCode' };
  }
  // The code was right, and can't be used again, but the sign-in itself was refused.
  if (isRefusal(failure)) return { messageId: 'authError', remedy: 'newCode' };

  const errors = getServerErrors(failure);
  if (!errors) return { messageId: 'serversUnreachable', remedy: 'sameCode' };
  const isWrong = graphQLErrorsIncludeExtensionCode(errors, GraphQLErrorCodes.BAD_USER_INPUT);
  return isWrong ? { messageId: 'codeWrong' } : { messageId: 'authError', remedy: 'sameCode' };
}
