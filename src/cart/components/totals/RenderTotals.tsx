/*
 * Turns a priced cart into rows: savings first, then the subtotal, then the fees. getFeesByGroup
 * adds up the fees by kind, and nameFee finds a translated label for each group.
 */
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { getFeesByGroup, getStandardizedName } from '@/core/money/fees';
import { AmountRow, RewardRow } from './rows';

interface RenderTotalsProps {
  cart?: { subTotalCents?: number | null; fees?: Parameters<typeof getFeesByGroup>[0] } | null;
  otherDiscountAmount?: number;
  rewardDiscount?: number;
  isLoading?: boolean;
}

/** The savings, the subtotal, and one row for each kind of fee. */
export function RenderTotals({ cart, otherDiscountAmount, rewardDiscount, isLoading }: RenderTotalsProps) {
  const { formatMessage, messages } = useIntl();
  // The check against the loaded messages also narrows the type, so formatMessage accepts an id
  // built at run time.
  const isMessageId = (id: string): id is MessageId => id in messages;
  const nameFee = (name: string) => {
    // A standardized name of "service" gives serviceFee. A kind with no message of its own gets
    // the label otherFee.
    const id = `${getStandardizedName({ name })}Fee`;
    return formatMessage({ id: isMessageId(id) ? id : 'otherFee' });
  };
  // Discounts come in as positive amounts, and the prefix gives them their minus sign.
  const saving = { isLoading, prefix: '- ', Row: RewardRow };
  // A discount of 0 gives no row, while the subtotal row is there even without a cart.
  return (
    <>
      {rewardDiscount ? (
        <AmountRow
          {...saving}
          amount={rewardDiscount}
          label={formatMessage({ id: 'rewardSavings' })}
          testID="reward-savings"
        />
      ) : null}
      {otherDiscountAmount ? (
        <AmountRow
          {...saving}
          amount={otherDiscountAmount}
          label={formatMessage({ id: 'comboOfferSavings' })}
          testID="discount-savings"
        />
      ) : null}
      <AmountRow
        amount={cart?.subTotalCents}
        isLoading={isLoading}
        label={formatMessage({ id: 'subtotal' })}
        testID="subtotal"
      />
      {Object.entries(getFeesByGroup(cart?.fees)).map(([name, amount]) => (
        <AmountRow
          amount={amount}
          isLoading={isLoading}
          key={name}
          label={nameFee(name)}
          labelTestID={`fee-name-${name}`}
          testID={`fee-amount-${name}`}
        />
      ))}
    </>
  );
}
