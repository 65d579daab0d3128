/*
 * Creates the one placement object that the checkout shares through context, and ties it to the
 * order, the store and the guest. The placement gets its storage, its server reads and its
 * callbacks from here. A placed order goes to the order context and then to the catering
 * questions, while a failed one makes the store be read again. Watching runs only while a guest is
 * known, and the failure dialog is rendered here, beside the children, so it doesn't depend on
 * which of them is showing.
 */
import { useApolloClient } from '@apollo/client/react';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { GetOrderDocument } from '@/api/main/generated/orders';
import { logFailure } from '@/core/logging/logFailure';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { isInForeground } from '@/platform/device/foreground';
import { useStoreContext } from '@/restaurants/storeContext';
import { useAppStore } from '@/state/store';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import type { ServerOrder } from '../model/order/serverOrder';
import { useOrderContext } from '../orderContext';
import { getOrderedIds } from './model/orderedIds';
import { createOrderPlacement, type SentOrder } from './placement/orderPlacement';
import { showOrder } from './placement/showOrder';
import { PlacementContext } from './placementContext';
import { useCateringAnswers } from './useCateringAnswers';

/** A sign-out removes it, with the guest's other entries. */
const sentOrder = {
  // Gives null both when nothing is stored and when the entry lacks an order id, so callers have
  // one empty case to handle.
  get: () => {
    const order = WebLocalStorage.getItem<SentOrder>(StorageKeys.SENT_ORDER);
    // A damaged entry names no order that could be looked up.
    return order?.orxOrderId ? order : null;
  },
  set: (order: SentOrder | null) => void WebLocalStorage.setItem(StorageKeys.SENT_ORDER, order ?? undefined),
};

/** Stands inside the order's provider. It asks the servers only when the app's last run left a commit open. */
export function PlacementProvider({ children }: PropsWithChildren) {
  const client = useApolloClient();
  const store = useAppStore();
  const guestId = useAuthContext().user?.cognitoId;
  const { onCommitSuccess, cartPreviewEntries, curbsidePickupOrderId, curbsidePickupCartIds } =
    useOrderContext();

  // Through the cache, so that the order's page shows the same.
  const readOrder = useStableCallback(async (orxOrderId: string) => {
    const request = { query: GetOrderDocument, variables: { orxOrderId } };
    // The policy asks the server even if the cache already holds this order, since its status may
    // have changed. An answer without an order becomes undefined, not null.
    return (await client.query({ ...request, fetchPolicy: 'network-only' })).data?.order ?? undefined;
  });
  // A curbside order brings the cart ids kept for it. For other orders they are worked out from
  // the preview entries and the state at the moment of the call, so this must run before those
  // entries are cleared.
  const getCartIds = useStableCallback((orxOrderId: string) =>
    orxOrderId === curbsidePickupOrderId
      ? curbsidePickupCartIds
      : getOrderedIds(cartPreviewEntries, store.getState()),
  );
  const { awaitAnswer, cateringAnswers } = useCateringAnswers();
  const onPlaced = useStableCallback((order: ServerOrder, cartIds?: string[]) => {
    // Not awaited, so the catering questions needn't wait for the order context to finish its own
    // work.
    void onCommitSuccess(order, cartIds);
    awaitAnswer(order);
  });
  // The store may have stopped taking orders in this way since its record was read.
  const { refreshStore } = useStoreContext();
  const onFailed = useStableCallback(() => {
    // Failing to read the store is only logged as a warning: the guest is already dealing with a
    // failed order.
    refreshStore().catch(logFailure('The store could not be read after a failed order', 'warn'));
  });
  const [MissedFailureDialog, tellAnywhere, dismissMissedFailure] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Commit Order Failure',
    onConfirm: (failure) => failure?.onConfirm?.(),
  });
  const showOrderAlone = (orxOrderId: string) => {
    // The dialog is closed first, so that a message about an earlier failure doesn't lie over the
    // order being shown.
    dismissMissedFailure();
    showOrder(orxOrderId);
  };
  // The state initializer runs once per mount, so the placement and what it remembers survive
  // re-renders. It also keeps the functions it is given on that first render, which is why those
  // that read changing values are wrapped in useStableCallback.
  const [placement] = useState(() => ({
    ...createOrderPlacement({
      sentOrder,
      getCartIds,
      readOrder,
      showOrder: showOrderAlone,
      onPlaced,
      onFailed,
      isInForeground,
    }),
    tellAnywhere,
  }));

  // Starts again when the guest changes, after the cleanup has stopped the watch for the one
  // before. Without a guest id nothing is started, so there is nothing to clean up either.
  useEffect(() => {
    if (!guestId) return;
    void placement.watch();
    return placement.stopWatching;
  }, [guestId, placement]);

  return (
    <PlacementContext value={placement}>
      {children}
      {cateringAnswers}
      <MissedFailureDialog showCloseButton />
    </PlacementContext>
  );
}
