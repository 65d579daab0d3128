/*
 * Lays out the payment step and keeps no state of its own. The dropdown hands a choice to the
 * collector, whose new selection then decides whether the card form appears. The children sit
 * between that form and the totals, which gives a processor room for a part of its own.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { VStack } from '@/universal-components';
import { Section, SectionHeading } from '../../components/layout';
import { MethodsFailure } from '../../components/MethodsFailure';
import { AddCreditCardFormInputs } from '../components/AddCreditCardFormInputs';
import { PaymentMethodDropdown } from '../components/PaymentMethodDropdown';
import { PaymentTotals } from '../components/PaymentTotals';
import type { PaymentCollectorProps } from './collectorProps';
import type { PaymentCollector } from './usePaymentCollector';

/**
 * Without `ref`, because each collector attaches its own handle to it and passes on the rest.
 */
interface CollectorViewProps extends PropsWithChildren<Omit<PaymentCollectorProps, 'ref'>> {
  collector: PaymentCollector;
  enableAddGiftCardOption: boolean;
}

/** The method, the children, the totals. */
export function CollectorView({
  collector,
  enableAddGiftCardOption,
  hidePaymentMethod,
  isProcessingPlaceOrder,
  children,
}: CollectorViewProps) {
  const { formatMessage } = useIntl();
  // Replaces the whole step, children and totals included.
  if (collector.hasFailed) return <MethodsFailure onRetry={collector.refresh} />;
  // The card form waits for the first load, because the selection can fall back to a new card
  // while the stored methods are still unknown.
  return (
    <VStack gap="5" pointerEvents={isProcessingPlaceOrder ? 'none' : 'auto'}>
      {!hidePaymentMethod && (
        <Section>
          <SectionHeading role="heading">{formatMessage({ id: 'checkoutPayWith' })}</SectionHeading>
          <PaymentMethodDropdown
            loading={collector.isFirstLoad}
            paymentMethods={collector.methods}
            selectedPaymentMethod={collector.selected}
            handleSelection={collector.choose}
            enableAddGiftCardOption={enableAddGiftCardOption}
          />
        </Section>
      )}
      {collector.isNewCard && !collector.isFirstLoad && (
        <AddCreditCardFormInputs {...collector.form.inputProps} showSaveCard={collector.canSaveCard} />
      )}
      {children}
      <PaymentTotals tipSelectorDisabled={isProcessingPlaceOrder} />
    </VStack>
  );
}
