/*
 * Builds the totals block of the cart: donation rows, discounts, tax or delivery fees, and the
 * grand total. One value, isUnpriced, decides where the numbers come from: the figures of
 * useTotalTipCalculations, or the discounted total of the order context. The same value decides
 * whether rows wait behind skeletons and whether amounts or a next-step text stand in the tax
 * line. Beside the rendering, a trace follows the loading of the figures and an event marks its
 * end.
 */
import { memo, useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useFeatureDisclaimers } from '@/content/useFeatureDisclaimers';
import { DeliveryStatus, type ServiceMode } from '@/core/constants/ordering';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { DONATIONS } from '@/core/money/fees';
import { perfTracker } from '@/core/performance/perfTracker';
import { TraceName } from '@/core/performance/traceNames';
import Picture from '@/ui/picture/Picture';
import { Box, Divider, VStack } from '@/universal-components';
import { useIsSignUpAfterCart } from '../../accessors/useIsSignUpAfterCart';
import { useTotalTipCalculations } from '../../accessors/useTotalTipCalculations';
import { useCartContext } from '../../cartContext';
import type { ServerOrder } from '../../model/order/serverOrder';
import { useOrderContext } from '../../orderContext';
import { DonationsRow } from './DonationsRow';
import { GrandTotal } from './GrandTotal';
import { RenderTotals } from './RenderTotals';
import { cartTotalsTheme } from './rows';
import { TaxesAndFees } from './TaxesAndFees';
import { TaxesAndFeesNextStep, TaxesRow } from './taxRows';
import { useDonations } from './useDonations';

interface TotalsProps {
  serverOrder?: Partial<ServerOrder> | null;
  serviceMode: ServiceMode | null;
  /** True for a cart that the server doesn't price. */
  shouldSkipPriceOrder?: boolean;
}

/** A guest who leaves before the totals have loaded leaves the trace open, and nothing is measured. */
function useTotalsTrace(isLoading: boolean) {
  // Remembers whether the last run of the effect was a loading one, so that a trace is stopped
  // only after it was started here. A ref keeps this without causing a render.
  const isTracing = useRef(false);
  useEffect(() => {
    if (isLoading) perfTracker.startTrace(TraceName.CART_TOTALS_RENDER);
    else if (isTracing.current) perfTracker.stopTrace(TraceName.CART_TOTALS_RENDER);
    // Must come after the check above, which needs the value of the previous run.
    isTracing.current = isLoading;
    // Sent also when the figures are there on the first render, although no trace was started
    // then.
    if (!isLoading) emitEvent(AppEventName.CART_TOTALS_LOAD_FINISHED);
  }, [isLoading]);
}

function DeliveryLogo() {
  const { formatMessage } = useIntl();
  const logo = useFeatureDisclaimers().featureDisclaimers?.deliveryLogo?.locale;
  if (!logo) return null;
  return (
    <Box alignSelf="center" width="$40">
      <Picture alt={formatMessage({ id: 'deliveryLogoAlt' })} image={logo} objectFitContain />
    </Box>
  );
}

function CartTotals({ serverOrder, serviceMode, shouldSkipPriceOrder }: TotalsProps) {
  const { formatMessage } = useIntl();
  const { cartTotal, isCartTotalNegative } = useOrderContext().calculateCartTotalWithDiscount();
  const figures = useTotalTipCalculations({ serverOrder, serviceMode });
  const { delivery, isDeliveryOrder, taxCents = 0 } = figures;
  const roundUp = useDonations({ donationType: DONATIONS.ROUND_UP, donations: figures.cart?.donations });
  const isRoundUpEnabled = useFlag(LaunchDarklyFlag.ENABLE_VQ_ROUND_UP);
  const hidesTax = useFlag(LaunchDarklyFlag.ENABLE_HIDE_TAX_LINE);
  const isSignUpAfterCart = useIsSignUpAfterCart();
  // Without a selected donation this is 0, and the row below shows only above 0.
  const donation = useCartContext().selectedDonationCartEntry?.price ?? 0;

  // One of the three reasons is enough to leave the server's figures aside.
  const isUnpriced = Boolean(isSignUpAfterCart || isCartTotalNegative || shouldSkipPriceOrder);
  // A delivery order still counts as loading while its delivery is absent, even with the figures
  // finished, because the fees below are read from it.
  const isLoading = figures.loading || (isDeliveryOrder && !delivery);
  // An unpriced cart already has its numbers, so its rows don't wait even while isLoading is true.
  const awaitsPrice = isLoading && !isUnpriced;
  // With a cartTotal of 1250, an unpriced cart gets 1250 both as its total and as its subtotal.
  const cart = isUnpriced ? { totalCents: cartTotal, subTotalCents: cartTotal } : figures.cart;
  useTotalsTrace(isLoading);

  // Computed for an unpriced cart too, but not shown there. When hidesTax is on, an order without
  // delivery gets false here, which React renders as nothing.
  const taxes = isDeliveryOrder ? (
    <TaxesAndFees
      deliveryFee={figures.deliveryFee}
      deliveryFeeDiscount={figures.deliveryFeeDiscount}
      dropoffState={delivery?.dropoff?.state}
      geographicalFeeCents={delivery?.geographicalFeeCents ?? 0}
      isLoading={isLoading || delivery?.status === DeliveryStatus.QUOTE_REQUESTED}
      serviceFeeCents={delivery?.serviceFeeCents ?? 0}
      serviceMode={serviceMode}
      smallCartFeeCents={delivery?.smallCartFeeCents ?? 0}
      subTotalCents={figures.subTotalCents ?? 0}
      taxCents={taxCents}
    />
  ) : (
    !hidesTax && <TaxesRow isLoading={isLoading} taxCents={taxCents} />
  );

  // The round-up amount comes with the figures, so its row waits on isLoading, while the selected
  // donation is known from the cart and waits on awaitsPrice. A negative total sets both discounts
  // to 0, whereas the other unpriced cases keep them.
  return (
    <>
      <VStack my="$4" px={cartTotalsTheme.totalsPaddingX} width="full">
        {isRoundUpEnabled && roundUp.donationRowContent && (
          <DonationsRow
            {...roundUp.donationRowContent}
            isLoading={isLoading}
            modalContent={roundUp.donationRowModalContent}
          />
        )}
        {donation > 0 && (
          <DonationsRow
            isLoading={awaitsPrice}
            message={formatMessage({ id: 'donation' })}
            totalCents={donation}
          />
        )}
        <RenderTotals
          cart={cart}
          isLoading={awaitsPrice}
          otherDiscountAmount={isCartTotalNegative ? 0 : figures.additionalDiscountAmount}
          rewardDiscount={isCartTotalNegative ? 0 : figures.rewardDiscountAmount}
        />
        {isUnpriced ? <TaxesAndFeesNextStep /> : taxes}
        <Divider bg="token.border-color-default" mt="$4" thickness={1} />
        <GrandTotal
          cart={cart}
          isLoading={awaitsPrice}
          serverOrderTip={isUnpriced ? 0 : figures.serverOrderTip}
          tipAmount={0}
        />
      </VStack>
      {isDeliveryOrder && <DeliveryLogo />}
    </>
  );
}

/** Shows the server's figures, or the phone's own sums while the cart can't be priced. */
export const Totals = memo(CartTotals);
