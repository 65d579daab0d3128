import { appendObjectToQueryString, convertQueryStringToObject } from '@/core/navigation/queryString';
import { routes } from '@/core/navigation/routes';
import { type Incentive, isLegacyOffer, isReward } from './incentives';

export interface MenuItemDescriptor {
  _id: string;
  _type: string;
}

const ORDERABLE = ['item', 'combo', 'picker'];

/** The menu object that redeeming the incentive opens: for a reward, the benefit that the engine names. */
export function getMenuItemDescriptorForIncentive(
  incentive: Incentive,
  rewardBenefitId?: string | null,
): MenuItemDescriptor | undefined {
  const benefits = isLegacyOffer(incentive) ? [incentive.option] : (incentive.incentives ?? []);
  const { _id, _type } =
    (isReward(incentive) ? benefits.find((each) => each?._id === rewardBenefitId) : benefits[0]) ?? {};
  return _id && _type && ORDERABLE.includes(_type) ? { _id, _type } : undefined;
}

/** The menu object's page. A reward's carries the reward's id in its query. */
export function makeUrlForIncentive(incentive: Incentive, descriptor: MenuItemDescriptor | undefined) {
  if (!descriptor) return undefined;
  const path = `${routes.menu}/${descriptor._type}-${descriptor._id}`;
  return appendObjectToQueryString(path, isReward(incentive) ? { rewardId: incentive._id } : null);
}

export function getRewardIdFromSearch(search: string) {
  const { rewardId } = convertQueryStringToObject(search);
  return rewardId ? String(rewardId) : undefined;
}

export const makeLoyaltyRewardDetailsPath = ({
  rewardId,
  search = '',
}: {
  rewardId: string;
  search?: string;
}) => `${routes.kelmsRewards}/${encodeURIComponent(rewardId)}${search}`;
