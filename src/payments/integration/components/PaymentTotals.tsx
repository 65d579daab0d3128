/*
 * Shows the grand total and, where the order takes a tip, the tip with its selector. The tip
 * amount comes from the amounts due, while the cart, subtotal and discount come from the tip
 * calculations; both start from the same server order. A loading animation stands in until those
 * figures are there.
 */
import { useIntl } from 'react-intl';
import { useTotalTipCalculations } from '@/cart/accessors/useTotalTipCalculations';
import { useCartContext } from '@/cart/cartContext';
import { useAmountsDue } from '@/cart/checkout/hooks/useAmountsDue';
import { TipSelector } from '@/cart/components/tips/TipSelector';
import { GrandTotal } from '@/cart/components/totals/GrandTotal';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import Styles from '@/ui/legacy-styles/styles';
import { Currency } from '@/ui/money/Currency';
import { Box, HStack, Text } from '@/universal-components';

const Panel = Box.withConfig({
  bg: Styles.color.grey.five,
  borderRadius: Styles.borderRadius,
  px: '4',
  pb: '4',
  gap: '3',
});

/** What the guest is about to pay and, for a delivery, the driver's tip. */
export function PaymentTotals({ tipSelectorDisabled }: { tipSelectorDisabled?: boolean }) {
  const { formatMessage } = useIntl();
  const { serverOrder, serviceMode } = useCartContext();
  const { tipAmount } = useAmountsDue(serverOrder);
  const totals = useTotalTipCalculations({ serverOrder, serviceMode });
  // False for an order that isn't a delivery, or when the tip is to be hidden. The panel is then
  // read out as one element.
  const hasTip = totals.isDeliveryOrder && !totals.hideTipAmount;
  // A delivery also waits for its delivery data, even when loading has ended.
  if (totals.loading || (totals.isDeliveryOrder && !totals.delivery)) {
    return <LoadingAnimation my="5" accessibilityLabel={formatMessage({ id: 'loading' })} />;
  }
  return (
    // As one element, the panel would hide the tip's buttons from screen readers.
    <Panel accessible={!hasTip} testID="payment-totals">
      <GrandTotal cart={totals.cart} serverOrderTip={totals.serverOrderTip} tipAmount={tipAmount} />
      {hasTip && (
        <>
          <HStack justifyContent="space-between" testID="tip-amount">
            <Text>{formatMessage({ id: 'tip' })}</Text>
            <Currency amount={tipAmount} />
          </HStack>
          <TipSelector
            subTotalCents={totals.subTotalCents ?? 0}
            otherDiscountAmount={totals.additionalDiscountAmount}
            isDisabled={tipSelectorDisabled}
          />
        </>
      )}
      <Text variant="copyTwo">{formatMessage({ id: 'cartTotalNote' })}</Text>
    </Panel>
  );
}
