import type { CartEntry } from '@/cart/model/cartEntry';
import { givesProduct, isSurpriseOffer } from '@/loyalty/model/incentives';
import { useMenuContext } from '@/menu/menuContext';
import type { Product } from '@/menu/model/menuObject';
import { actions, selectors, useAppStore } from '@/state/store';
import { useProductWizardFlow } from '../useProductWizardFlow';

/** Gives the function that ties a new line to the offer or the reward for which its page was opened. */
export function useApplyIncentives(product: Product) {
  const { isOffer } = useMenuContext();
  const { rewardBenefitId } = useProductWizardFlow();
  const store = useAppStore();

  return ({ _id, cartId }: CartEntry) => {
    const state = store.getState();
    const offer = selectors.loyalty.selectSelectedOffer(state);
    const isApplied = selectors.loyalty.selectAppliedOffers(state).some(({ cmsId }) => cmsId === offer?._id);
    // The offer may also be for an ordinary product, or for any size of a picker. That counts once.
    if (offer && !isApplied && (isOffer || givesProduct(offer, [_id, product._id]))) {
      const { loyaltyEngineId: id, _id: cmsId, isStackable } = offer;
      const surprise = isSurpriseOffer(offer) && { isSurprise: true };
      store.dispatch(actions.loyalty.applyOffer({ id, cmsId, isStackable, cartId, ...surprise }));
    }
    if (rewardBenefitId) {
      const loyaltyUser = selectors.loyalty.selectUser(state);
      store.dispatch(actions.loyalty.applyReward({ cartId, rewardBenefitId, loyaltyUser }));
    }
  };
}
