/*
 * Explains the reload that an order needs and offers the methods that can pay for it. The amount
 * comes from the parent, while the methods come from a payments hook and the choice goes back to
 * the payment context. That choice is separate from the one that pays for the order itself.
 */
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { Section, SectionHeading } from '@/payments/components/layout';
import PaymentMethodSelect, { HoverTheme } from '@/payments/components/method-select/PaymentMethodSelect';
import { usePrepaidsPaymentMethods } from '@/payments/hooks/usePrepaidsPaymentMethods';
import { usePaymentContext } from '@/payments/paymentContext';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Text } from '@/universal-components';

/** Says what will be put on the KelmCard, and lets the guest choose what pays for that. */
export function PrepaidMethodReload({ reloadAmount }: { reloadAmount: number }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { formatCurrencyForUser } = useUIContext();
  // A setter of its own: using the checkout one here would replace the KelmCard as the means of
  // paying for the order.
  const { setPrepaidReloadPaymentMethodId } = usePaymentContext();
  const { selectedReloadPaymentMethod, nonSelectedReloadPaymentMethods } = usePrepaidsPaymentMethods();
  // Formatted once and given to both messages, so the explanation and the charge can't show
  // different sums.
  const values = { reloadAmount: formatCurrencyForUser(reloadAmount) };
  // The explanation ends in a space because the bold sentence follows it inside the same text. The
  // link to add a card goes to the cart's own route, which keeps the guest within checkout.
  return (
    <Section testID="prepaid-method-reload">
      <Text fontSize="sm" mb="2">
        {`${formatMessage({ id: 'reloadExplanation.vq' }, values)} `}
        <Text fontSize="sm" fontWeight="bold">
          {formatMessage({ id: 'youWillBeCharged' }, values)}
        </Text>
      </Text>
      <SectionHeading>{`${formatMessage({ id: 'loadWith' })}${formatMessage({ id: 'colon' })}`}</SectionHeading>
      <PaymentMethodSelect
        selectedMethod={selectedReloadPaymentMethod}
        nonSelectedMethods={nonSelectedReloadPaymentMethods}
        hoverTheme={HoverTheme.LIGHT}
        onOptionClick={setPrepaidReloadPaymentMethodId}
        onNavigatePress={() => navigate(routes.cartAddCard)}
      />
    </Section>
  );
}
