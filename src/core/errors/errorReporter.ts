import { defaultLogger } from '@/core/logging/defaultLogger';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import type { ErrorContextValue } from './errorContext';

/** Marks the message on the failure itself, so that whoever catches it next sees the mark. */
function markMessage(failure: unknown) {
  const error = failure instanceof Error ? failure : new Error(String(failure));
  // Some platform errors have a message that can't be assigned.
  return Object.defineProperty(error, 'message', {
    value: `Error Boundary: ${error.message}`,
    configurable: true,
    writable: true,
  });
}

export function createErrorReporter(): ErrorContextValue {
  let currentOrderId = '';
  let sanityData: Record<string, unknown> | null | undefined;

  return {
    handleError: (failure, extraFields = {}) => {
      defaultLogger.error({
        error: markMessage(failure),
        context: {
          ...extraFields,
          'Transaction ORX Cloud Order ID': currentOrderId,
          'Source Page': getCurrentPathname(),
          errorBoundary: true,
          containsSanityData: Boolean(sanityData),
          ...(sanityData && { sanityData }),
        },
      });
      sanityData = undefined;
    },
    setCurrentOrderId: (orxOrderId) => {
      currentOrderId = orxOrderId;
    },
    setSanityDataRef: (data) => {
      sanityData = data;
    },
  };
}
