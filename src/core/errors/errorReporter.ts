/*
 * Builds the `ErrorContextValue` whose `handleError` logs a failure with the order id and content
 * data that the setters left behind. Both live in the closure, so each reporter has its own.
 */
import { defaultLogger } from '../logging/defaultLogger';
import { getCurrentPathname } from '../navigation/currentPathname';
import type { ErrorContextValue } from './errorContext';
import { markMessage } from './markMessage';

export function createErrorReporter(): ErrorContextValue {
  let currentOrderId = '';
  let sanityData: Record<string, unknown> | null | undefined;

  return {
    handleError: (failure, extraFields = {}) => {
      // `extraFields` is spread first, so the fixed fields win when names clash.
      defaultLogger.error({
        error: markMessage(failure instanceof Error ? failure : new Error(String(failure))),
        context: {
          ...extraFields,
          'Transaction ORX Cloud Order ID': currentOrderId,
          'Source Page': getCurrentPathname(),
          errorBoundary: true,
          containsSanityData: Boolean(sanityData),
          ...(sanityData && { sanityData }),
        },
      });
      // Content data serves one record; the order id stays for later ones.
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
