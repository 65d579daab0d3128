/*
 * Builds the title and body for a delivery error from the order's delivery status and a list of
 * possible problems.
 */
import { useIntl } from 'react-intl';
import { DeliveryStatus } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import type { ServerOrder } from '../../model/order/serverOrder';

/**
 * Keeps the message ids that start with 'error.' and strips that prefix, so a problem without a
 * translation fails to compile.
 */
type Problem = MessageId extends infer Id ? (Id extends `error.${infer Name}` ? Name : never) : never;

/** Each record names one problem, and says whether it applies. */
export function useDeliveryErrorModalCopy(
  serverOrder?: Partial<ServerOrder> | null,
  errors: readonly Partial<Record<Problem, boolean>>[] = [],
) {
  const { formatMessage } = useIntl();
  // Reads just the first key of a record, so two problems need two records. [{ a: true }, { b:
  // false }] gives one line, for a.
  const lines = errors.flatMap((record) => {
    const name = Object.keys(record)[0] as Problem;
    return record[name] ? `-${formatMessage({ id: `error.${name}` })}` : [];
  });
  const list =
    lines.length > 0
      ? `${formatMessage({ id: 'problemsDetected' })}${formatMessage({ id: 'colon' })} \n ${lines.join('\n')}`
      : '';
  if (serverOrder?.delivery?.status !== DeliveryStatus.QUOTE_UNAVAILABLE) return { errorModalBody: list };
  return {
    errorModalBody: formatMessage({ id: 'pleaseTryAgainLater' }) + list,
    errorModalTitle: formatMessage({ id: 'yourLocationCannotAcceptDelivery' }),
  };
}
