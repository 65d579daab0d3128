/*
 * Splits the delivery charge into a base fee and the service, small cart and geographical fees,
 * and shows them with the tax. TaxesAndFees computes the base fee once and gives the same number
 * to DeliveryFees, which draws the amount or the word for free, and to DeliveryFeesModal, so the
 * row and the dialog agree. The info button sets a local flag that opens the dialog, and the
 * dialog's onClose clears it.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { MessageId } from '@/core/locale/messageId';
import { Currency } from '@/ui/money/Currency';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, Icon } from '@/universal-components';
import { computeDeliveryFee } from '../../model/pricing/totals';
import { DeliveryFeesModal } from './DeliveryFeesModal';
import { geographicalFeeLabelIdMap } from './orderDetailsConstants';
import {
  AmountRow,
  CurrencyLineSkeleton,
  FeeDeliveryItem,
  IconContainer,
  Total,
  TotalLabel,
  TotalLabelContainer,
  TotalsRow,
} from './rows';
import { TaxesRow } from './taxRows';

interface DeliveryFeesProps {
  /** Without the fees that have a row of their own. */
  deliveryFee: number;
  isFreeDelivery: boolean;
  deliveryFeeDiscount?: number | null;
  /**
   * TaxesAndFees leaves this out, as it draws skeletons for the whole block itself.
   */
  isLoading?: boolean;
}

/**
 * Both the free and the paid form carry these ids, so whatever refers to the amount finds it
 * either way.
 */
const reference = { nativeID: 'delivery-fee-amount-label', testID: 'delivery-fee-amount-label' };

export function DeliveryFees({
  deliveryFee,
  isFreeDelivery,
  deliveryFeeDiscount,
  isLoading,
}: DeliveryFeesProps) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  if (isLoading) return <CurrencyLineSkeleton />;
  // A free delivery shows the discount struck through after the word, unless it is 0 or missing.
  // The non-breaking space keeps the line from wrapping between the two.
  return isFreeDelivery ? (
    <FeeDeliveryItem {...reference}>
      {`${formatMessage({ id: 'free' })}\u00a0`}
      {deliveryFeeDiscount ? (
        <FeeDeliveryItem strikeThrough>{formatCurrencyForLocale(deliveryFeeDiscount)}</FeeDeliveryItem>
      ) : null}
    </FeeDeliveryItem>
  ) : (
    <Total {...reference}>
      <Currency amount={deliveryFee} />
    </Total>
  );
}

interface TaxesAndFeesProps {
  isLoading?: boolean;
  /** All that is charged for the delivery. */
  deliveryFee?: number | null;
  deliveryFeeDiscount?: number | null;
  dropoffState?: string | null;
  serviceFeeCents: number;
  smallCartFeeCents: number;
  geographicalFeeCents: number;
  taxCents?: number | null;
  serviceMode: ServiceMode | null;
  subTotalCents: number;
}

/** What a delivery costs, fee by fee, and the tax. */
export function TaxesAndFees(props: TaxesAndFeesProps) {
  const {
    isLoading,
    deliveryFeeDiscount,
    dropoffState,
    serviceFeeCents,
    smallCartFeeCents,
    geographicalFeeCents,
  } = props;
  const { formatMessage } = useIntl();
  // With this flag on, the tax row is left out and the fees stay.
  const hidesTax = useFlag(LaunchDarklyFlag.ENABLE_HIDE_TAX_LINE);
  const [isExplained, setIsExplained] = useState(false);
  const onPressDeliveryFees = () => setIsExplained(true);

  // One object feeds both the calculation and the dialog, so they work from the same three fees.
  const fees = { serviceFeeCents, smallCartFeeCents, geographicalFeeCents };
  // props.deliveryFee is the whole charge; the result is what belongs in the delivery fee's own
  // row.
  const baseFee = computeDeliveryFee({
    ...fees,
    feeCents: props.deliveryFee,
    feeDiscountCents: deliveryFeeDiscount,
  });
  // Free is read from the base fee alone, so a free delivery can still have a service fee row
  // below it.
  const isFreeDelivery = baseFee === 0;
  // Stays undefined for a missing state or one that the map doesn't hold, and the row then uses
  // the general geographicalFee label.
  const stateLabel = Object.entries(geographicalFeeLabelIdMap).find(([state]) => state === dropoffState)?.[1];
  // Gives false for an amount of 0, which React draws as nothing, so a fee that isn't charged has
  // no row.
  const feeRow = (amount: number, id: MessageId, testID: string) =>
    amount > 0 && <AmountRow amount={amount} label={formatMessage({ id })} testID={testID} />;

  // The dialog stands outside the loading branch, so it can stay open while prices reload, and
  // isLoading tells it to show that.
  return (
    <>
      {isLoading ? (
        <>
          <CurrencyLineSkeleton />
          <CurrencyLineSkeleton />
          <CurrencyLineSkeleton />
        </>
      ) : (
        <>
          <TotalLabelContainer>
            <TotalLabel>{formatMessage({ id: 'deliveryFees' })}</TotalLabel>
            <IconContainer
              accessibilityLabel={formatMessage({ id: 'taxesAndFeesButtonAriaLabel' })}
              mr={-12}
              onPress={onPressDeliveryFees}
            >
              <Icon size="$5" variant="info" />
            </IconContainer>
          </TotalLabelContainer>
          <Box pl="$4">
            <TotalsRow>
              <TotalLabel isFreeDelivery={isFreeDelivery}>{formatMessage({ id: 'deliveryFee' })}</TotalLabel>
              <DeliveryFees
                deliveryFee={baseFee}
                deliveryFeeDiscount={deliveryFeeDiscount}
                isFreeDelivery={isFreeDelivery}
              />
            </TotalsRow>
            {feeRow(geographicalFeeCents, stateLabel ?? 'geographicalFee', 'geographical-fee-amount')}
            {feeRow(serviceFeeCents, 'serviceFee', 'service-fee-amount')}
            {feeRow(smallCartFeeCents, 'smallCartFee', 'small-cart-fee-amount')}
          </Box>
          {!hidesTax && <TaxesRow taxCents={props.taxCents} />}
        </>
      )}
      <DeliveryFeesModal
        {...fees}
        deliveryFeeCents={baseFee}
        isLoading={isLoading}
        onClose={() => setIsExplained(false)}
        open={isExplained}
        serviceMode={props.serviceMode}
        subTotalCents={props.subTotalCents}
      />
    </>
  );
}
