import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';

/** Whether a cart line may be opened again on its product page. */
export function useIsEditCartEnabled({ cartHasIncentive = false }: { cartHasIncentive?: boolean } = {}) {
  const enableEditCart = useFlag(LaunchDarklyFlag.ENABLE_EDIT_CART);
  const enableOffersEditCart = useFlag(LaunchDarklyFlag.ENABLE_OFFERS_EDIT_CART);
  return Boolean(enableEditCart && (!cartHasIncentive || enableOffersEditCart));
}
