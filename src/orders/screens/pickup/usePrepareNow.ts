/*
 * Tracks whether the kitchen's start still lies ahead, and lets the guest bring it forward.
 * useIsWaitingForKitchen compares a remembered time with the fire time and sets a timer to notice
 * when it has come. usePrepareNow adds the request, whose state goes from none to running and then
 * to done or failed. A refusal isn't final: the order is read again first, and if the kitchen has
 * started by then, the request counts as done.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { GetOrderDocument } from '@/api/main/generated/orders';
import { readNow } from '@/api/refreshAfterMutation';
import { readPatiently } from '@/api/unanswered';
import type { OrderContextValue } from '@/cart/orderContext';
import { ServiceMode } from '@/core/constants/ordering';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInForeground } from '@/core/navigation/useIsInSight';
import { now } from '@/core/time/clock';
import { getFireTime } from '../../model/orderTimes';

const MODES_THAT_CAN_HURRY: readonly ServiceMode[] = [
  ServiceMode.EAT_IN,
  ServiceMode.TAKEOUT,
  ServiceMode.CURBSIDE,
];

/** Whether the kitchen's start still lies ahead. It turns false by itself when the time comes. */
export function useIsWaitingForKitchen(createdAt: string, fireOrderIn: number) {
  const fireTime = getFireTime({ createdAt, fireOrderIn });
  const [checkedAt, setCheckedAt] = useState(() => now().getTime());
  const isInForeground = useIsInForeground();
  // The timer runs only in the foreground. On return a new one is set for the time that is left;
  // if the fire time has passed meanwhile, the delay is negative and the timer fires at once.
  useEffect(() => {
    if (!fireOrderIn || !isInForeground) return;
    // Remembers the fire time itself instead of reading the clock, so the comparison below is
    // false even if the timer fires a little early. With a fire time of 12:10:00 and a clock at
    // 12:09:59.998, the clock's time would leave the order waiting with no timer to end it.
    const timer = setTimeout(() => setCheckedAt(fireTime), fireTime - now().getTime());
    return () => clearTimeout(timer);
  }, [fireOrderIn, fireTime, isInForeground]);
  return fireOrderIn > 0 && checkedAt < fireTime;
}

interface TimedOrder extends Pick<OrderContextValue, 'fireOrderInXSeconds'> {
  /** In seconds. */
  fireOrderInDelay: number;
  createdAtTimeString: string;
  serviceMode: ServiceMode;
  orxOrderId: string;
}

/**
 * The button is offered only while the start lies ahead and for modes in MODES_THAT_CAN_HURRY, so
 * a drive-thru order doesn't get it.
 */
export function usePrepareNow(order: TimedOrder) {
  const { fireOrderInXSeconds, orxOrderId } = order;
  const client = useApolloClient();
  const isWaiting = useIsWaitingForKitchen(order.createdAtTimeString, order.fireOrderInDelay);
  const [request, setRequest] = useState<'none' | 'running' | 'done' | 'failed'>('none');

  async function hasKitchenStarted() {
    const query = { query: GetOrderDocument, variables: { orxOrderId } };
    const current = (await readPatiently(() => readNow(client, query)))?.order;
    // An answer without an order proves nothing, so the refusal stands.
    if (!current) return false;
    // No delay, or a fire time that isn't later than now, means that the kitchen is at work.
    return !current.fireOrderIn || getFireTime(current) <= now().getTime();
  }

  const onClick = () => {
    setRequest('running');
    // Both outcomes end in a state, so the promise resolves after a failure too and the button
    // needs no catch. If the read after a refusal fails as well, the first error is the one that
    // is logged.
    return fireOrderInXSeconds({ orxOrderId, timeInSeconds: 0 })
      .catch(async (error: unknown) => {
        // The guest may have pressed it on another phone, or only the answer was lost.
        if (!(await hasKitchenStarted().catch(() => false))) throw error;
      })
      .then(
        () => setRequest('done'),
        (error: unknown) => {
          logFailure('The kitchen could not be told to start', 'warn')(error);
          setRequest('failed');
        },
      );
  };

  return {
    showPrepareNowButton: isWaiting && MODES_THAT_CAN_HURRY.includes(order.serviceMode),
    hasPrepareNowBeenPressed: request === 'running' || request === 'done',
    showErrorMessage: request === 'failed',
    loading: request === 'running',
    onClick,
  };
}
