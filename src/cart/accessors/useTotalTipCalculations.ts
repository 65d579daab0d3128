import { OrderStatus, type ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import { isDelivery } from '@/restaurants/model/serviceModes';
import { selectors, useAppSelector } from '@/state/store';
import type { ServerOrder } from '../model/order/serverOrder';
import {
  computeOtherDiscountAmount,
  findRewardsDiscount,
  getLoyaltyRewardsDiscount,
  withoutRewards,
} from '../model/pricing/totals';
import { useOrderContext } from '../orderContext';

/** The figures of a priced order that the totals and the tip are worked out from. */
export function useTotalTipCalculations({
  serverOrder,
  serviceMode,
}: {
  serverOrder?: Partial<ServerOrder> | null;
  serviceMode?: ServiceMode | null;
}) {
  const hideTipAmount = useFlag(LaunchDarklyFlag.HIDE_TIP_AMOUNT_CHECKOUT);
  const loyaltyEnabled = useIsLoyaltyEnabled();
  const isPricingRewardApplication = useAppSelector(selectors.loyalty.selectIsPricingRewardApplication);
  const appliedLoyaltyRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const { cartEntries } = useOrderContext();
  const { cart, delivery, status } = serverOrder ?? {};

  const pricedRewards = findRewardsDiscount(cart?.discounts);
  const rewardDiscountAmount =
    !loyaltyEnabled || isPricingRewardApplication
      ? pricedRewards
      : getLoyaltyRewardsDiscount({ cartEntries, loyaltyEnabled, appliedLoyaltyRewards });
  const otherDiscounts = computeOtherDiscountAmount(cart?.discounts);
  // If the priced order doesn't list the rewards by themselves, they are among its other discounts.
  const ofRewards = (loyaltyEnabled && !pricedRewards && rewardDiscountAmount) || 0;

  return {
    hideTipAmount,
    subTotalCents: cart?.subTotalCents,
    taxCents: cart?.taxCents,
    // A reward from the guest's tier isn't tied to a cart line, so only the priced order tells its amount.
    rewardDiscountAmount: rewardDiscountAmount || pricedRewards,
    serverOrderTip: delivery?.tipCents ?? 0,
    additionalDiscountAmount: withoutRewards(otherDiscounts, ofRewards),
    deliveryFee: delivery?.feeCents ?? null,
    deliveryFeeDiscount: delivery?.feeDiscountCents ?? null,
    loading: !status || status === OrderStatus.PRICE_REQUESTED,
    isDeliveryOrder: isDelivery(serviceMode),
    cart,
    delivery,
  };
}
