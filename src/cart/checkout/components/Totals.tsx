/*
 * Draws the grand total of a checkout and, for a delivery whose tip isn't hidden, the tip with its
 * selector. `Totals` takes its figures from `useTotalTipCalculations` and the chosen tip from the
 * order context, and shows a loading animation until the figures are complete. One condition,
 * `showsTip`, then governs the tip's rows, the tip that goes into the grand total and whether the
 * panel is a single accessible element.
 */
import { useIntl } from 'react-intl';
import type { ServiceMode } from '@/core/constants/ordering';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import Styles from '@/ui/legacy-styles/styles';
import { Currency } from '@/ui/money/Currency';
import { Box, HStack, Text } from '@/universal-components';
import { useTotalTipCalculations } from '../../accessors/useTotalTipCalculations';
import { TipSelector } from '../../components/tips/TipSelector';
import { GrandTotal } from '../../components/totals/GrandTotal';
import type { ServerOrder } from '../../model/order/serverOrder';
import { useOrderContext } from '../../orderContext';

export const TotalsContainer = Box.withConfig({
  bg: Styles.color.grey.five,
  borderRadius: Styles.borderRadius,
  px: '$4',
  pb: '$4',
  gap: '3',
});

export function TipLabel() {
  const { formatMessage } = useIntl();
  return (
    <Text fontSize="sm" textAlign="center">
      <Text fontSize="sm" fontWeight="bold">
        {formatMessage({ id: 'tip' })}
      </Text>
      {` (${formatMessage({ id: 'optional100PercentGoesToDriver' })})`}
    </Text>
  );
}

interface TotalsProps {
  serverOrder?: Partial<ServerOrder>;
  serviceMode: ServiceMode | null;
  isDisabled?: boolean;
  /**
   * Handed on to the tip selector, so nothing calls it while no tip is shown.
   */
  onInvalidTipChange?: (isInvalid: boolean) => void;
}

/** What the guest is about to pay and, for a delivery, the courier's tip. */
export function Totals({ serverOrder, serviceMode, isDisabled, onInvalidTipChange }: TotalsProps) {
  const { formatMessage } = useIntl();
  const { tipAmount, shouldShowTipPercentage } = useOrderContext();
  const figures = useTotalTipCalculations({ serverOrder, serviceMode });
  // The discount is added to the subtotal, not subtracted: with 2000 and -300, whether to show
  // percentages is decided on 1700.
  const { subTotalCents = 0, additionalDiscountAmount, isDeliveryOrder } = figures;
  // A delivery also waits for its `delivery` figures, so that no total appears without them. Other
  // orders wait for `loading` alone.
  if (figures.loading || (isDeliveryOrder && !figures.delivery)) {
    return <LoadingAnimation my="5" accessibilityLabel={formatMessage({ id: 'loading' })} />;
  }

  // A tip chosen earlier can still be in the order context when it is hidden. With 300 there and
  // `showsTip` false, the grand total gets 0.
  const showsTip = isDeliveryOrder && !figures.hideTipAmount;
  return (
    // As one element, the panel would hide the tip's buttons from screen readers.
    <TotalsContainer accessible={!showsTip} testID="checkout-totals">
      <GrandTotal
        cart={figures.cart}
        serverOrderTip={figures.serverOrderTip}
        tipAmount={showsTip ? tipAmount : 0}
      />
      {showsTip && (
        <>
          <HStack justifyContent="space-between" testID="tip-amount">
            <Text>{formatMessage({ id: 'tip' })}</Text>
            <Currency amount={tipAmount} />
          </HStack>
          <TipLabel />
          <TipSelector
            subTotalCents={subTotalCents}
            otherDiscountAmount={additionalDiscountAmount}
            showTipPercentage={shouldShowTipPercentage(subTotalCents + additionalDiscountAmount)}
            isDisabled={isDisabled}
            onInvalidChange={onInvalidTipChange}
          />
        </>
      )}
      <Text variant="copyTwo">{formatMessage({ id: 'cartTotalNote' })}</Text>
    </TotalsContainer>
  );
}
