/*
 * Resets the root navigation to its first route plus the order's page, unless that page already
 * shows this order. A call made before navigation is ready is repeated on a later state event.
 */
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';

export function isOrderShown(orxOrderId: string) {
  const current = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const shown: { orxOrderId?: string } | undefined = current?.params;
  return current?.name === routes.orderConfirmation && shown?.orxOrderId === orxOrderId;
}

/** Opens the order's page right over the tabs, so that going back never leads to the payment again. */
export function showOrder(orxOrderId: string) {
  if (!navigationRef.isReady()) {
    const stopWaiting = navigationRef.addListener('state', () => {
      // Unsubscribing before the retry keeps later navigation from opening the page again.
      stopWaiting();
      showOrder(orxOrderId);
    });
    return;
  }
  if (isOrderShown(orxOrderId)) return;

  // With no root state yet, the page becomes the only route.
  const tabs = navigationRef.getRootState()?.routes.slice(0, 1) ?? [];
  const page = { name: routes.orderConfirmation, params: { orxOrderId, showToast: true } };
  navigationRef.resetRoot({ routes: [...tabs, page] } as Parameters<typeof navigationRef.resetRoot>[0]);
}
