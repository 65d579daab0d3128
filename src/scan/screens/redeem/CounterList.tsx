import { useIntl } from 'react-intl';
import { parseIncentiveData } from '@/loyalty/model/parseIncentiveData';
import { NumberInput } from '@/ui/inputs/NumberInput';
import { Box, Button, Text } from '@/vq-design-system/src';
import { useInRestaurantRedemptionContext } from '../../inRestaurantRedemptionContext';
import { type InRestaurantCartEntry, MAX_IN_RESTAURANT_CART_QUANTITY } from '../../model/inRestaurantCart';
import { IncentiveRow } from './IncentiveRow';

interface CounterListProps {
  /** Once there is a code for it. */
  isLocked: boolean;
  pointsLeft: number;
}

function Entry({ entry, isLocked, pointsLeft }: CounterListProps & { entry: InRestaurantCartEntry }) {
  const { formatMessage } = useIntl();
  const { removeInRestaurantRedemptionEntry: remove, updateInRestaurantRedemptionEntryQuantity: update } =
    useInRestaurantRedemptionContext();
  const { reward, offer, engineReward } = entry.details;
  const incentive = reward ?? offer;
  if (!incentive) return null;

  const { name } = parseIncentiveData(incentive);
  const cost = engineReward?.pointCost;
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

export function CounterList(props: CounterListProps) {
  const { inRestaurantRedemptionCart = [] } = useInRestaurantRedemptionContext();
  return (
    <Box testID="counter-list">
      {inRestaurantRedemptionCart.map((entry) => (
        <Entry key={entry.referenceId} entry={entry} {...props} />
      ))}
    </Box>
  );
}
