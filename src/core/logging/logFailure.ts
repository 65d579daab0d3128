import { defaultLogger } from './defaultLogger';

/** For `catch`, where nothing is left to do but to tell developers. */
export const logFailure =
  (message: string, level: 'error' | 'warn' = 'error') =>
  (error: unknown) =>
    defaultLogger[level]({ error, message });
