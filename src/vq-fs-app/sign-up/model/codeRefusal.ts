const REFUSALS: Record<string, 'wrongCode' | 'expiredCode' | 'tooManyAttempts'> = {
  CodeMismatchException: 'wrongCode',
  ExpiredCodeException: 'expiredCode',
  LimitExceededException: 'tooManyAttempts',
};

/** Why the pool refused a one-time code. Nothing for any other failure. */
export const getCodeRefusal = (error: unknown) => REFUSALS[(error as { code?: string }).code ?? ''];
