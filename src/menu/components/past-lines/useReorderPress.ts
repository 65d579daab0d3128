import { useBusyAction } from '@/core/utils/useBusyAction';
import { type OrderToRepeat, useReorder } from '@/orders/accessors/useReorder';

/** A reorder button's press, one at a time. */
export function useReorderPress(order: OrderToRepeat) {
  const { handleReorderClick, disabled } = useReorder(order);
  const [reorder, isReordering] = useBusyAction(() => handleReorderClick());
  return { reorder, isReordering, disabled };
}
