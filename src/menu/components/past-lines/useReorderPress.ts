import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useReorder } from '@/orders/accessors/useReorder';

/** A reorder button's press: one at a time, and the guest is told when it fails. */
export function useReorderPress(order: Parameters<typeof useReorder>[0]) {
  const { handleReorderClick, disabled } = useReorder(order);
  const [reorder, isReordering] = useBusyAction(() =>
    handleReorderClick().catch((error: unknown) => {
      defaultLogger.error({ error, message: 'An order could not be ordered again' });
      announceToast({ variant: 'error', messageId: 'addToCartError' });
    }),
  );
  return { reorder, isReordering, disabled };
}
