/*
 * Combines the order details route's parameters with a function that opens that route for a given
 * order.
 */
import type { ModalType } from '@/cart/components/totals/orderDetailsConstants';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';

export type OpenDetails = (orxOrderId: string, modalType: ModalType) => void;

/** The calling screen's parameters, and the way to an order's receipt or tracking. */
export function useAccountOrdersFlow() {
  const params = useScreenParams(routes.ordersDetails);
  const { navigate } = useNavigation();
  // The order's id and the kind of modal travel in the navigation state, where the opened screen
  // has to read them.
  const goToDetailsModal: OpenDetails = (orxOrderId, modalType) =>
    navigate(routes.ordersDetails, { state: { orxOrderId, modalType } });
  return { ...params, goToDetailsModal };
}
