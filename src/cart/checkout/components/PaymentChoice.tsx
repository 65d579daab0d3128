/*
 * Shows the payment section of the checkout: an open card form first, then the methods the guest
 * already has, then rows for adding more. The lists come from useCheckoutMethods, and a tap on a
 * method writes its id to the payment context. The typed card is owned by the parent, which needs
 * it when the order is placed, so this only displays its form and opens it.
 */
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { CreditCardFormInputs } from '@/payments/components/card-form/CreditCardFormInputs';
import { Section, SectionHeading } from '@/payments/components/layout';
import PaymentMethodSelect from '@/payments/components/method-select/PaymentMethodSelect';
import { usePaymentContext } from '@/payments/paymentContext';
import { Icon, Text } from '@/universal-components';
import { useCheckoutMethods } from '../hooks/useCheckoutMethods';
import type { TypedCardEntry } from '../hooks/useTypedCard';
import { AddNewCard } from './AddNewCard';

/**
 * Defined at module level so that its identity is stable. Created during render, it would be a new
 * component type each time and be mounted afresh.
 */
const PlusIcon = () => <Icon variant="add" size={20} />;

/** The guest's ways to pay, and the ways to get another. */
export function PaymentChoice({ typedCard }: { typedCard: TypedCardEntry }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  // The setter goes to the select as it is; the choice lives in the context, not in this
  // component.
  const { setCheckoutPaymentMethodId } = usePaymentContext();
  const { selectedMethod, otherMethods, hasKelmCard, isDirectPayAllowed } = useCheckoutMethods();
  // Taken from the parent's entry, so the form, the second heading and the new card row change
  // together.
  const { isAddingNewCard } = typedCard;
  // The second heading needs both an open form and other methods, as it only serves to set them
  // apart. The select also appears with a chosen method and no others. The new card row goes away
  // while its form is open, whereas the KelmCard row depends only on whether the guest has such a
  // card.
  return (
    <Section>
      <SectionHeading role="heading">{formatMessage({ id: 'checkoutPayWith' })}</SectionHeading>
      {isAddingNewCard && <CreditCardFormInputs form={typedCard.form} showSaveCard={typedCard.canBeSaved} />}
      {isAddingNewCard && otherMethods.length > 0 && (
        <SectionHeading mt="4">{formatMessage({ id: 'otherPaymentMethods' })}</SectionHeading>
      )}
      {(selectedMethod || otherMethods.length > 0) && (
        <PaymentMethodSelect
          selectedMethod={selectedMethod}
          nonSelectedMethods={otherMethods}
          onOptionClick={setCheckoutPaymentMethodId}
        />
      )}
      {selectedMethod?.cash && <Text fontSize="sm">{formatMessage({ id: 'checkoutCashNote' })}</Text>}
      {isDirectPayAllowed && !isAddingNewCard && (
        <AddNewCard
          text={formatMessage({ id: 'checkoutNewCard' })}
          icons={[PlusIcon]}
          onPress={typedCard.openForm}
        />
      )}
      {!hasKelmCard && (
        <AddNewCard
          text={formatMessage({ id: 'addKelmCard' })}
          icons={[PlusIcon]}
          onPress={() => navigate(ROUTES.CART.PAYMENT.LOAD_PREPAID_CARD)}
        />
      )}
    </Section>
  );
}
