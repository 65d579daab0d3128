/*
 * Shows what the guest has put on the list for the counter, and lets them change it until a code
 * is asked for. CounterList finds the current document of each entry, and Entry draws it with the
 * controls that suit it: a stepper for a reward, a remove button for an offer. Changes go straight
 * to the redemption context, which holds the cart, so no quantity is kept here.
 */
import { useIntl } from 'react-intl';
import type { Incentive } from '@/loyalty/model/incentives';
import { parseIncentiveData } from '@/loyalty/model/parseIncentiveData';
import { useLoyaltyRewardsList } from '@/loyalty/useLoyaltyRewardsList';
import { selectors, useAppSelector } from '@/state/store';
import { NumberInput } from '@/ui/inputs/NumberInput';
import { Box, Button, Text } from '@/vq-design-system/src';
import { useInRestaurantRedemptionContext } from '../../inRestaurantRedemptionContext';
import { type InRestaurantCartEntry, MAX_IN_RESTAURANT_CART_QUANTITY } from '../../model/inRestaurantCart';
import { IncentiveRow } from './IncentiveRow';

interface EntryControls {
  /** Once there is a code for it. */
  isLocked: boolean;
  /**
   * What is left after everything in the cart, these entries included. It therefore has to cover
   * only the one extra piece that a press on the stepper adds.
   */
  pointsLeft: number;
}

interface EntryProps extends EntryControls {
  entry: InRestaurantCartEntry;
  incentive: Incentive;
}

function Entry({ entry, incentive, isLocked, pointsLeft }: EntryProps) {
  const { formatMessage } = useIntl();
  // Both functions are optional in the context, hence the optional calls below. Without them a
  // press does nothing.
  const { removeInRestaurantRedemptionEntry: remove, updateInRestaurantRedemptionEntryQuantity: update } =
    useInRestaurantRedemptionContext();
  const { reward, offer, engineReward } = entry.details;
  const { name } = parseIncentiveData(incentive);
  // An offer has no engine reward, so its cost stays undefined and the row shows it as an offer.
  // For a reward the row shows the total: 300 points with a quantity of 2 gives 600.
  const cost = engineReward?.pointCost;
  // A locked entry shows only its quantity. With a cost of 300 and 200 points left, the stepper
  // can't go up but can still go down, and reaching 0 removes the entry. A limitPerOrder that is
  // missing or 0 gives way to the general maximum.
  return (
    <IncentiveRow incentive={incentive} points={cost && cost * entry.quantity}>
      {isLocked && <Text variant="labelMd">{`× ${entry.quantity}`}</Text>}
      {!isLocked && reward && (
        <NumberInput
          hideNumberInput
          value={entry.quantity}
          displayedValue={entry.quantity}
          max={engineReward?.limitPerOrder || MAX_IN_RESTAURANT_CART_QUANTITY}
          disableIncrement={(cost ?? 0) > pointsLeft}
          onChange={(quantity) => (quantity === 0 ? remove?.(entry) : update?.(entry, quantity))}
          decrementAriaLabel={formatMessage({ id: 'counterOneLess' }, { name })}
          incrementAriaLabel={formatMessage({ id: 'counterOneMore' }, { name })}
        />
      )}
      {!isLocked && offer && (
        <Button
          variant="secondary"
          size="small"
          accessibilityLabel={formatMessage({ id: 'removeName' }, { name })}
          onPress={() => remove?.(entry)}
        >
          {formatMessage({ id: 'remove' })}
        </Button>
      )}
    </IncentiveRow>
  );
}

export function CounterList({ list, ...controls }: EntryControls & { list: InRestaurantCartEntry[] }) {
  // Both maps are keyed by document id, so one id can be looked up in the rewards first and then
  // in the offers.
  const { sanityRewardsMap } = useLoyaltyRewardsList();
  const offers = useAppSelector(selectors.loyalty.selectExtendedCmsOffersMap);
  return (
    <Box testID="counter-list">
      {list.map((entry) => {
        // An entry with neither a reward nor an offer has nothing to show and is skipped.
        const kept = entry.details.reward ?? entry.details.offer;
        if (!kept) return null;
        // The stored entry has the texts of the language in which it was added, so the current document is preferred.
        const incentive = sanityRewardsMap?.[kept._id] ?? offers[kept._id] ?? kept;
        return <Entry key={entry.referenceId} entry={entry} incentive={incentive} {...controls} />;
      })}
    </Box>
  );
}
