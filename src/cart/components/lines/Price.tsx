/*
 * Shows the price of a cart line, with the word for a reward before it when one is applied.
 */
import { useIntl } from 'react-intl';
import { priceForCartEntry } from '@/menu/model/pricing/prices';
import Styles from '@/ui/legacy-styles/styles';
import { Currency } from '@/ui/money/Currency';
import { HStack, Text } from '@/universal-components';
import type { CartEntry } from '../../model/cartEntry';

interface PriceProps {
  item: CartEntry;
  isOffer?: boolean;
  /**
   * May be a number, and 0 counts as no reward. The ternary below yields null for it, where a
   * plain && would try to render the 0 itself.
   */
  rewardApplied?: boolean | number;
}

export function Price({ item, isOffer, rewardApplied }: PriceProps) {
  const { formatMessage } = useIntl();
  return (
    <HStack alignItems="center" justifyContent="flex-end" space="1">
      {rewardApplied ? (
        <Text color={Styles.color.primary} variant="copyOne">
          {formatMessage({ id: 'reward' })}
        </Text>
      ) : null}
      <Currency
        amount={priceForCartEntry(item)}
        testID={`cart-price-${item.cartId || item._id}`}
        textProps={{ color: isOffer ? Styles.color.pricing : Styles.color.secondary, textAlign: 'right' }}
      />
    </HStack>
  );
}

/**
 * Adds nothing to Price and passes the props straight through.
 */
export const PriceAndQuantity = (props: PriceProps) => <Price {...props} />;
