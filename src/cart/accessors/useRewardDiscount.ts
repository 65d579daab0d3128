import { useMemo, useState } from 'react';
import type { CartEntry } from '../model/cartEntry';
import type { ServerOrder } from '../model/order/serverOrder';

/** Which lines a reward could pay for: by the menu, and by the last order that the server has priced. */
export function useRewardDiscount({
  cartEntries,
  serverOrder,
}: {
  cartEntries: readonly CartEntry[];
  serverOrder?: Partial<ServerOrder> | null;
}) {
  // Held as text, so that the set keeps its identity for as long as it has the same members.
  const [lineIds, setLineIds] = useState('[]');
  const redeemable = serverOrder?.cart?.cartEntries.filter((line) => line.redeemable);
  const newest = redeemable ? JSON.stringify(redeemable.map(({ lineId }) => lineId).sort()) : lineIds;
  if (newest !== lineIds) setLineIds(newest);
  const redeemableItemsSet = useMemo(() => new Set<string>(JSON.parse(lineIds)), [lineIds]);
  return { cartHasRewardEligibleItem: cartEntries.some((line) => line.rewardEligible), redeemableItemsSet };
}
