/*
 * Matches the rewards from the loyalty engine with their content documents. `indexEngineRewards`
 * turns the engine's list into id lists and lookup maps, `joinRewards` combines that index with
 * the loaded documents, and `findEngineReward` goes the other way, from a document to its engine
 * record.
 */
import { LoyaltyRewardType } from '@/api/gateway/enums';
import type { EngineReward } from '../engineRecords';
import type { Incentive, Reward } from '../incentives';

/** A personalised reward is known by its content id, any other by the engine's. */
export function indexEngineRewards(rewards: readonly EngineReward[]) {
  const engineRewardIds: string[] = [];
  const personalizedRewardIds: string[] = [];
  const engineRewardsMap: Partial<Record<string, EngineReward>> = {};
  const personalizedRewardMap: Record<string, EngineReward> = {};
  for (const reward of rewards.filter(({ id }) => id)) {
    const contentId = reward.type === LoyaltyRewardType.PERSONALIZED && reward.sanityId;
    // A personalised reward with id `e1` and content id `c1` is filed here under `c1`, and below
    // under `e1`. One without a content id counts as an ordinary reward.
    engineRewardsMap[contentId || reward.id] = reward;
    if (contentId) {
      personalizedRewardIds.push(contentId);
      personalizedRewardMap[reward.id] = reward;
    } else {
      engineRewardIds.push(reward.id);
    }
  }
  return { engineRewardIds, personalizedRewardIds, engineRewardsMap, personalizedRewardMap };
}

export const findEngineReward = (
  engineRewardsMap: Partial<Record<string, EngineReward>>,
  { _id, loyaltyEngineId }: Pick<Incentive, '_id' | 'loyaltyEngineId'>,
) => engineRewardsMap[loyaltyEngineId ?? ''] ?? engineRewardsMap[_id];

/** The documents of the guest's rewards: nothing until those that the list begins with have loaded. */
export function joinRewards(
  { engineRewardIds, engineRewardsMap, personalizedRewardMap }: ReturnType<typeof indexEngineRewards>,
  allRewards: readonly Reward[] | undefined,
  configRewards: readonly Reward[] | undefined,
) {
  if (!(engineRewardIds.length > 0 ? allRewards : configRewards))
    return { rewards: null, sanityRewardsMap: null };
  const rewards = [
    ...(allRewards ?? []).filter(({ loyaltyEngineId }) => engineRewardsMap[loyaltyEngineId ?? '']),
    ...(configRewards ?? []),
  ];
  // For documents with the same `_id` the later one wins, so a config document replaces one from
  // `allRewards` here, while `rewards` holds both.
  const sanityRewardsMap: Partial<Record<string, Reward>> = Object.fromEntries(
    rewards.map((reward) => [reward._id, reward]),
  );
  // Gives personalised rewards a second key, the engine id, that leads to the same document. If
  // the document wasn't found, the key holds undefined.
  for (const { id, sanityId } of Object.values(personalizedRewardMap))
    sanityRewardsMap[id] = sanityRewardsMap[sanityId ?? ''];
  return { rewards, sanityRewardsMap };
}
