/*
 * Joins the tier saved on the user record with the tier content, and offers one function that
 * changes it. A change goes through `inTurn` to the server, and the user record is read again
 * whether the request succeeds or fails. Nothing here sets the tier locally, so the screen follows
 * what that record says. A counter and a failure flag tell the screen how the changes are going.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { SetLoyaltyRewardsTierDocument } from '@/api/main/generated/loyaltyCard';
import { GetMeDocument } from '@/api/main/generated/user';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { addSignOutTask } from '@/core/storage/signOutTasks';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { createTurns } from '@/platform/takeTurns';
import { resolveRewardTier } from '../model/rewards/rewardTiers';
import { useLoyaltyActiveCard } from '../useLoyaltyActiveCard';
import type { RewardsManagementValue } from './rewardsManagementContext';
import { useBankMyRewardsTierId, useLoyaltyCategories } from './tierQueries';

/** The guest's reward tier. It is never changed here: the user record, read again after a change, decides. */
export function useSelectedReward(): RewardsManagementValue {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { logEvent } = useMParticleContext();
  const cardId = useLoyaltyActiveCard().activeCard?.cardId ?? '';
  const { user, refreshCurrentUser } = useAuthContext();
  // Null when nobody is signed in or no tier is set, and then both tier queries below are skipped.
  const selectedRewardTierId = user?.details.loyaltyTier ?? null;
  const categories = useLoyaltyCategories({ skip: !selectedRewardTierId });
  const { bankMyRewardTier: bankTier } = useBankMyRewardsTierId({ skip: !selectedRewardTierId });
  // Passed as an initialiser, so React keeps one queue for the life of the component. A new one on
  // each render would not know of the changes that are still waiting.
  const [inTurn] = useState(createTurns);
  // A count, because changes can overlap: when the first of two ends it goes from 2 to 1, and
  // `updatingRewardTier` stays true until the second has ended.
  const [changesUnderway, setChangesUnderway] = useState(0);
  const [errorUpdatingRewardTier, setHasFailed] = useState(false);
  useEffect(() => addSignOutTask(() => setHasFailed(false)), []);

  async function changeTier(rewardsTier: string | null) {
    // Without a tier or a card nothing is sent or reported. The caller gets false, as after a
    // failed request, but the error flag stays as it was.
    if (!rewardsTier || !cardId) return false;
    const report = (response: 'Successful' | 'Failure', description: unknown) =>
      logEvent(CustomEventNames.REWARD_TIER_CHANGED, EventTypes.UserPreference, {
        'Reward Tier ID': rewardsTier,
        Response: response,
        'Response Description': String(description),
      });
    setChangesUnderway((count) => count + 1);
    // The servers keep the tier that comes last, which must be the guest's last choice.
    const hasChanged = await inTurn(() =>
      client.mutate({
        mutation: SetLoyaltyRewardsTierDocument,
        variables: { cardId, rewardsTier },
        // The record that is on screen, which is asked for until it comes.
        refetchQueries: [GetMeDocument],
        awaitRefetchQueries: true,
      }),
    ).then(
      () => {
        report('Successful', 'Successful');
        return true;
      },
      async (error) => {
        defaultLogger.error({ error });
        report('Failure', error);
        // The server may have changed the tier although the request failed, and the tier decides what an order
        // costs.
        await refreshCurrentUser().catch(noop);
        // Set after the refresh, so the error does not appear before the tier has been asked for
        // again. It stays until it is dismissed or the guest signs out.
        setHasFailed(true);
        return false;
      },
    );
    // Both handlers above return a boolean instead of passing the error on, so the count also goes
    // down after a failed request.
    setChangesUnderway((count) => count - 1);
    return hasChanged;
  }

  const bankTierName = formatMessage({ id: 'bankMyRewards' });
  return {
    selectedRewardTierId,
    ...resolveRewardTier(selectedRewardTierId, { categories, bankTier, bankTierName }),
    onChangeRewardTier: useStableCallback(changeTier),
    updatingRewardTier: changesUnderway > 0,
    errorUpdatingRewardTier,
    dismissUpdateError: useStableCallback(() => setHasFailed(false)),
  };
}
