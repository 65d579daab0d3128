import { isCartEntryInMenu } from '@/cart/model/order/serverForm';
import { useOrderContext } from '@/cart/orderContext';
import { useAuthContext } from '@/identity/authContext';

/** Whether the guest has bought something that can be offered again. */
export function useRecentItemsAvailable() {
  const { user } = useAuthContext();
  const { isCatering } = useOrderContext();
  return !isCatering && (user?.uniquePurchasedItems?.some(isCartEntryInMenu) ?? false);
}
