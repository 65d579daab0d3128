import { logFailure } from '@/core/logging/logFailure';
import { describeFailure, isClientError } from '../api/answers';

export const LOG_PREFIX = 'VQ FS: ';

/** Logs an outline only, since the error's body may contain what the guest has typed. */
const outline = (error: unknown) => (isClientError(error) ? describeFailure(error) : error);

/** Returns a handler for `catch`. It also works outside components. */
export const logFsFailure =
  (message: string, level: 'error' | 'warn' = 'error') =>
  (error: unknown) =>
    logFailure(LOG_PREFIX + message, level)(outline(error));
