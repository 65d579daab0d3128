/*
 * Keeps a list of catering order ids, mirrored to local storage so that it outlives the app, and
 * renders one invisible poller for each id while the guest is signed in. A poller hands the first
 * conclusive status to `tell`, which drops the id, so that the poller unmounts, and then informs
 * the guest. The caller has to render `cateringAnswers`, or nothing is polled and no dialog can
 * appear.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useGetOrderQuery } from '@/api/main/generated/orders.hooks';
import { OrderStatus } from '@/core/constants/ordering';
import { announceToast } from '@/core/events/toastChannel';
import { navigate } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { useIsInForeground } from '@/core/navigation/useIsInSight';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { now } from '@/core/time/clock';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import type { ServerOrder } from '../model/order/serverOrder';
import { isOrderShown } from './placement/showOrder';

/** As often as the order’s own page asks. */
const POLL_MS = 15_000;
/** A store that hasn't answered by then won't. */
const ANSWER_TIMEOUT_MS = 30 * 24 * 60 * 60_000;

interface AwaitedOrderProps {
  orxOrderId: string;
  onAnswer: (status: OrderStatus) => void;
}

function AwaitedOrder({ orxOrderId, onAnswer }: AwaitedOrderProps) {
  // An interval of 0 turns polling off while the app is in the background.
  const pollInterval = useIsInForeground() ? POLL_MS : 0;
  const { data } = useGetOrderQuery({ variables: { orxOrderId }, pollInterval });
  const { status, createdAt = '' } = data?.order ?? {};
  // The parent passes a new callback on each render. As an effect event it stays current without
  // running the effect again.
  const answer = useEffectEvent(onAnswer);
  useEffect(() => {
    // An order still at CATERING_PLACED after 31 days counts as answered, one of 29 days doesn't.
    // A date that can't be parsed gives NaN, so the comparison is false and the wait goes on.
    const isOverdue = now().getTime() - Date.parse(createdAt) > ANSWER_TIMEOUT_MS;
    if (status && (status !== OrderStatus.CATERING_PLACED || isOverdue)) answer(status);
  }, [status, createdAt]);
  return null;
}

function readAwaitedIds() {
  const saved = WebLocalStorage.getItem(StorageKeys.CATERING_ORDERS);
  // Stored data may have another shape: anything but an array counts as empty, and entries that
  // aren't strings are dropped.
  return Array.isArray(saved) ? saved.filter((id) => typeof id === 'string') : [];
}

/** A store may take hours to accept or decline a catering order. The guest is told wherever they are by then. */
export function useCateringAnswers() {
  const { formatMessage } = useIntl();
  const { isAuthenticated } = useAuthContext();
  const [awaitedIds, setAwaitedIds] = useState<string[]>(readAwaitedIds);
  useEffect(() => {
    WebLocalStorage.setItem(StorageKeys.CATERING_ORDERS, awaitedIds.length > 0 ? awaitedIds : undefined);
  }, [awaitedIds]);
  useSignOutTask(() => setAwaitedIds([]));

  const [DeclinedDialog, tellOfDecline] = useDialogModal<string>({
    showCancel: true,
    onConfirm: (orxOrderId) => orxOrderId && navigate(routes.orderConfirmation, { orxOrderId }),
  });

  function tell(orxOrderId: string, status: OrderStatus) {
    // Dropped before the check below, so the wait also ends when the guest is already looking at
    // the order. An overdue or otherwise unhandled status ends it without a message.
    setAwaitedIds((ids) => ids.filter((id) => id !== orxOrderId));
    if (isOrderShown(orxOrderId)) return;
    if (status === OrderStatus.CATERING_DECLINED) tellOfDecline(orxOrderId);
    if (status === OrderStatus.CATERING_SUCCESSFUL)
      announceToast({ variant: 'success', messageId: 'cateringAcceptedNotice' });
  }

  return {
    awaitAnswer: useStableCallback(({ orxOrderId, status }: ServerOrder) => {
      // The store may have accepted it while the app was closed.
      if (status === OrderStatus.CATERING_PLACED || status === OrderStatus.CATERING_SUCCESSFUL)
        setAwaitedIds((ids) => [...ids, orxOrderId]);
    }),
    cateringAnswers: (
      <>
        {isAuthenticated &&
          awaitedIds.map((id) => (
            <AwaitedOrder key={id} orxOrderId={id} onAnswer={(status) => tell(id, status)} />
          ))}
        <DeclinedDialog
          heading={formatMessage({ id: 'cancelledOrderTitle' })}
          body={formatMessage({ id: 'cateringDeclinedNotice' })}
          buttonLabel={formatMessage({ id: 'details' })}
        />
      </>
    ),
  };
}
