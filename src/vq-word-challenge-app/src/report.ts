import { isLocalDev } from '@/core/config/environment';
import { defaultLogger } from '@/core/logging/defaultLogger';

/** For a developer's console only: some lines give the answers away. */
export function note(line: string) {
  if (__DEV__ && isLocalDev) console.log(line);
}

export const reportFailure = (message: string, error?: unknown) => defaultLogger.warn({ message, error });
