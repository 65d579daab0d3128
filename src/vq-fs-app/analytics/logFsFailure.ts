import { logFailure } from '@/core/logging/logFailure';
import { describeFailure, isClientError } from '../api/answers';

export const LOG_PREFIX = 'VQ FS: ';

/** A refusal's body may quote what the guest typed. */
const outline = (error: unknown) => (isClientError(error) ? describeFailure(error) : error);

/** For `catch`, also outside components. */
export const logFsFailure =
  (message: string, level: 'error' | 'warn' = 'error') =>
  (error: unknown) =>
    logFailure(LOG_PREFIX + message, level)(outline(error));
