import { HttpErrorCodes } from '@/api/apiCodes';
import type { MessageId } from '@/core/locale/messageId';

// Each refusal is told in one sentence or two.

const TOO_OFTEN: MessageId[] = ['maxAttemptsReachedPhoneVerify', 'pleaseTryAgainLater'];

export function explainFailedSend(status: unknown): MessageId[] {
  if (status === HttpErrorCodes.TooManyRequests) return TOO_OFTEN;
  return [
    status === HttpErrorCodes.Conflict ? 'existingUserVerifiedPhone' : 'looksLikeWereExperiencingIssues',
  ];
}

export function explainFailedCheck(status: unknown, sessionId: string | undefined): MessageId[] {
  if (!sessionId) return ['differentDeviceErrorPhoneVerify'];
  if (status === HttpErrorCodes.TooManyRequests) return TOO_OFTEN;
  // Without a status the server was never reached, so the code wasn't checked.
  const isOurFault = status === undefined || status === HttpErrorCodes.InternalServerError;
  return [isOurFault ? 'looksLikeWereExperiencingIssues' : 'invalidOtpProvided'];
}
