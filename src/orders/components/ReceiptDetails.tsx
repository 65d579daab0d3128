/*
 * Lays out a placed order as product lines followed by the amounts charged. Donations among the
 * cart entries are taken out of the products and come back as one row above the total. The totals
 * are taken from the order as they stand and aren't added up again here, so each row only explains
 * a figure that is already fixed.
 */
import { useIntl } from 'react-intl';
import { DonationsRow } from '@/cart/components/totals/DonationsRow';
import { RenderTotals } from '@/cart/components/totals/RenderTotals';
import { AmountRow, GrandTotalLabel, TotalsRow } from '@/cart/components/totals/rows';
import { TaxesAndFees } from '@/cart/components/totals/TaxesAndFees';
import { TaxesRow } from '@/cart/components/totals/taxRows';
import { useDonations } from '@/cart/components/totals/useDonations';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { computeOtherDiscountAmount } from '@/cart/model/pricing/totals';
import { DONATIONS } from '@/core/money/fees';
import { Currency } from '@/ui/money/Currency';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, VStack } from '@/universal-components';
import { getRewardsDiscount, sumDonations } from '../model/orderLines';
import { CartEntry } from './CartEntry';
import { Divider } from './cardParts';

/** What was charged, in the rows that the cart showed. */
export function ReceiptDetails({ order: { cart, delivery } }: { order: ServerOrder }) {
  const { formatMessage } = useIntl();
  // Round-up donations come from cart.donations, while the sum below comes from donation lines
  // among the cart entries. Each has its own row, and both can appear.
  const roundUp = useDonations({ donationType: DONATIONS.ROUND_UP, donations: cart.donations });
  const rewards = getRewardsDiscount({ discounts: cart.discounts, enableDiscountsOnOrderReceipt: true });
  const donated = sumDonations(cart.cartEntries);
  const offers = computeOtherDiscountAmount(cart.discounts);
  // An order with delivery gets the row group that includes its fees; any other order gets just
  // the tax row. The tip uses a ternary with null because a tip of 0 joined with && would be
  // rendered as a bare 0, which React Native rejects outside a text.
  return (
    <Box testID="receipt-details">
      <RenderTotals cart={cart} otherDiscountAmount={offers} rewardDiscount={rewards} />
      {delivery ? (
        <TaxesAndFees
          deliveryFee={delivery.feeCents}
          deliveryFeeDiscount={delivery.feeDiscountCents}
          dropoffState={delivery.dropoff.state}
          geographicalFeeCents={delivery.geographicalFeeCents}
          serviceFeeCents={delivery.serviceFeeCents}
          serviceMode={cart.serviceMode}
          smallCartFeeCents={delivery.smallCartFeeCents}
          subTotalCents={cart.subTotalCents}
          taxCents={cart.taxCents}
        />
      ) : (
        <TaxesRow taxCents={cart.taxCents} />
      )}
      {delivery?.tipCents ? (
        <AmountRow amount={delivery.tipCents} label={formatMessage({ id: 'tip' })} testID="receipt-tip" />
      ) : null}
      {roundUp.donationRowContent && (
        <DonationsRow {...roundUp.donationRowContent} modalContent={roundUp.donationRowModalContent} />
      )}
      {donated > 0 && <DonationsRow message={formatMessage({ id: 'donation' })} totalCents={donated} />}
      <TotalsRow mt="$3">
        <GrandTotalLabel>{formatMessage({ id: 'total' })}</GrandTotalLabel>
        <Currency amount={cart.totalCents} isBold testID="receipt-total" textProps={{ fontSize: 'lg' }} />
      </TotalsRow>
    </Box>
  );
}

export function LinesAndAmounts({ order }: { order: ServerOrder }) {
  // Taken from the nearest UI context, so a wrapper that replaces the formatter also changes the
  // prices inside the line details.
  const { formatCurrencyForLocale } = useUIContext();
  // ReceiptDetails still gets the whole order, because it needs the donation lines for its own
  // sum. Filtering them out there too would lose the donation row.
  const lines = order.cart.cartEntries.filter(({ isDonation }) => !isDonation);
  return (
    <>
      <VStack space="3">
        {lines.map((entry) => (
          <CartEntry currencyFormatter={formatCurrencyForLocale} entry={entry} key={entry.lineId} />
        ))}
      </VStack>
      <Divider />
      <ReceiptDetails order={order} />
    </>
  );
}
