/*
 * Lists the offers and rewards that the guest can still add for the counter, each with a button
 * that adds it to the in-restaurant cart. Offers come from the store and rewards from the loyalty
 * hook; what the list above already shows is left out. A press goes through addIncentiveToCart,
 * and only its confirmation tells the parent and announces the addition. The cart and the shown
 * list can differ for a moment, and the component relies on that difference.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { type Incentive, isSurpriseOffer, keepHeldOffers } from '@/loyalty/model/incentives';
import { parseIncentiveData } from '@/loyalty/model/parseIncentiveData';
import { findEngineReward } from '@/loyalty/model/rewards/rewardsList';
import {
  type AddIncentiveProps,
  RedemptionMethod,
  withAddIncentiveToCart,
} from '@/loyalty/redemption/withAddIncentiveToCart';
import { useLoyaltyRewardsList } from '@/loyalty/useLoyaltyRewardsList';
import { useLoyaltyUser } from '@/loyalty/useLoyaltyUser';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { Skeleton } from '@/universal-components';
import { Box, Button, Text } from '@/vq-design-system/src';
import { useInRestaurantRedemptionContext } from '../../inRestaurantRedemptionContext';
import type { InRestaurantCartEntry } from '../../model/inRestaurantCart';
import { IncentiveRow } from './IncentiveRow';

/**
 * Surprise offers are taken out before the held offers are matched with their CMS documents, so
 * they never become a choice.
 */
function useHeldOffers() {
  const documents = useAppSelector(selectors.loyalty.selectCmsOffers);
  const held = useAppSelector(selectors.loyalty.selectUserOffers);
  return keepHeldOffers(
    documents,
    held.filter((offer) => !isSurpriseOffer(offer)),
  );
}

interface CounterChoicesProps {
  /** The list above. What has just been added isn't in it yet, and stays here. */
  shownList: InRestaurantCartEntry[];
  /**
   * What the whole cart leaves over. A reward that costs more than this is shown with its button
   * disabled.
   */
  pointsLeft: number;
  onAdded: () => void;
}

/**
 * An entry holds a reward or an offer. Both have an _id, which is what the choices are compared
 * by.
 */
const idOf = ({ details }: InRestaurantCartEntry) => (details.reward ?? details.offer)?._id;

function Choices({
  shownList,
  pointsLeft,
  onAdded,
  addIncentiveToCart,
}: AddIncentiveProps & CounterChoicesProps) {
  const { formatMessage } = useIntl();
  const { inRestaurantRedemptionCart = [], enableOfferRedemption } = useInRestaurantRedemptionContext();
  const { rewards, engineRewardsMap, loading, refetchRewards } = useLoyaltyRewardsList();
  const { loyaltyUser, loading: isUserLoading } = useLoyaltyUser();
  const offers = useHeldOffers();
  const dispatch = useAppDispatch();
  // Counts additions instead of keeping a flag, because the number is the key of the alert: a new
  // key mounts a new alert, so a second addition with the same text is announced too.
  const [additions, setAdditions] = useState(0);
  // A direct refetch needs the user's id. Without a user, the store is told that the rewards
  // should be fetched again.
  const retry = async () =>
    loyaltyUser ? refetchRewards(loyaltyUser.id) : dispatch(actions.loyalty.setShouldRefetchRewards(true));

  // With A and B in the cart and only A in the shown list, A is gone from the choices, while B
  // keeps its row with a disabled button. That stops B from being added twice before it moves up.
  const added = new Set(inRestaurantRedemptionCart.map(idOf));
  const listed = new Set(shownList.map(idOf));
  const add = (incentive: Incentive) => {
    // Handed over as a callback, so nothing is announced or held in place unless the addition is
    // confirmed. It keeps the onAdded of the render in which the button was pressed, and with it
    // the list from before the addition.
    const confirm = () => {
      onAdded();
      setAdditions((count) => count + 1);
    };
    addIncentiveToCart({ incentive, method: RedemptionMethod.IN_RESTAURANT, onAdded: confirm });
  };
  // Offers come first and carry no points, which makes the row call them offers and lets them pass
  // the points check. Rewards follow from cheap to dear: costs of 600 and 300 become 300, 600. The
  // sort works on the array that map has just made, so the hook's own rewards keep their order.
  const choices: { incentive: Incentive; points?: number }[] = [
    ...(enableOfferRedemption ? offers : []).map((incentive) => ({ incentive })),
    ...(rewards ?? [])
      .map((incentive) => ({
        incentive,
        points: findEngineReward(engineRewardsMap, incentive)?.pointCost ?? 0,
      }))
      .sort((a, b) => a.points - b.points),
  ].filter(({ incentive }) => !listed.has(incentive._id));

  // Offers don't wait for the rewards. While those are missing, a skeleton stands below the offers
  // as long as they or the user are loading, and after that a failure with a retry.
  return (
    <Box testID="counter-choices">
      {/* Everybody else sees it in the list. The key has each one read out. */}
      {additions > 0 && (
        <VisuallyHidden
          key={additions}
          role="alert"
          accessibilityLabel={formatMessage({ id: 'counterAdded' })}
        />
      )}
      <Text variant="headingS" accessibilityRole="header">
        {formatMessage({ id: 'counterChoices' })}
      </Text>
      {choices.map(({ incentive, points }) => (
        <IncentiveRow key={incentive._id} incentive={incentive} points={points}>
          <Button
            variant="secondary"
            size="small"
            isDisabled={added.has(incentive._id) || (points ?? 0) > pointsLeft}
            accessibilityLabel={formatMessage(
              { id: 'counterAddName' },
              { name: parseIncentiveData(incentive).name },
            )}
            onPress={() => add(incentive)}
          >
            {formatMessage({ id: 'counterAdd' })}
          </Button>
        </IncentiveRow>
      ))}
      {!rewards && (
        <Box pt="4">
          {loading || isUserLoading ? (
            <Skeleton height="16" borderRadius={12} />
          ) : (
            <LoadFailure messageId="rewardTiersUnavailable" onRetry={retry} />
          )}
        </Box>
      )}
    </Box>
  );
}

/** What the guest can still put on the list. */
export const CounterChoices = withAddIncentiveToCart<CounterChoicesProps>(Choices);
