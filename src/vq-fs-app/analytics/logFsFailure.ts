import { logFailure } from '@/core/logging/logFailure';

export const LOG_PREFIX = 'VQ FS: ';

/** A failed request holds what was sent: tokens, a password, a birth date. Only its outline may be logged. */
function outline(error: unknown) {
  if (!(error instanceof Error && 'isAxiosError' in error)) return error;
  const { config, response } = error as {
    config?: { method?: string; url?: string };
    response?: { status: number };
  };
  return {
    message: error.message,
    method: config?.method,
    path: config?.url?.split('?')[0],
    status: response?.status,
  };
}

/** For `catch`, also outside components. */
export const logFsFailure =
  (message: string, level: 'error' | 'warn' = 'error') =>
  (error: unknown) =>
    logFailure(LOG_PREFIX + message, level)(outline(error));
