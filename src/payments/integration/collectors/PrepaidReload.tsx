/*
 * Shows what a gift card will be loaded with and collects the source of that money. Guests with
 * usable stored methods get a dropdown, the others a card form. Both write to reload state that
 * the caller owns: a picked method through one setter, a valid typed card through the other.
 * Nothing is charged here.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { InlineAlert, Text, VStack } from '@/universal-components';
import { usePaymentFieldVariations } from '../../hooks/usePaymentFieldVariations';
import { AddCreditCardFormInputs } from '../components/AddCreditCardFormInputs';
import { PaymentMethodDropdown } from '../components/PaymentMethodDropdown';
import { useAddCreditCardFormInputs } from '../hooks/useAddCreditCardFormInputs';
import type { ReloadState } from '../hooks/usePrepaidReload';
import { RELOAD_EXPLANATION_TRANSLATION_ID } from '../model/messageIds';
import { type PaymentMethod, PaymentMethodOptionTypes } from '../model/methods';

export const ReloadWrapper = VStack.withConfig({ gap: '3' });
export const InstructionText = Text.withConfig({ fontWeight: 'bold', fontSize: 'lg' });

/**
 * The omitted members aren't needed for display; this part gets the amount, the choices and the
 * setters.
 */
type PrepaidReloadProps = Omit<ReloadState, 'needsReload' | 'getReloadAmount' | 'creditCardReloadFormValues'>;

/** Reports its card while the form is valid, and nothing otherwise. */
function NewReloadCard({
  setCreditCardReloadFormValues,
  setSelectedReloadPaymentMethod,
}: PrepaidReloadProps) {
  const form = useAddCreditCardFormInputs({
    billingCountry: useLocale().feCountryCode,
    paymentFieldVariations: usePaymentFieldVariations(),
  });
  // Undefined while the form is invalid, so a half-typed card can't be used for the reload.
  const validCard = form.isValid ? form.creditCardFormValues : undefined;
  // An effect event sees the latest setters without being a dependency. Otherwise a setter with a
  // new identity would run the effect again and clear the card in between.
  const handOver = useEffectEvent((card: typeof validCard) => {
    // A typed card takes the place of a stored one. Handing over undefined leaves the stored
    // selection as it is.
    if (card) setSelectedReloadPaymentMethod(undefined);
    setCreditCardReloadFormValues(card);
  });
  useEffect(() => {
    handOver(validCard);
    // Runs before each new hand-over and on unmount, so no card remains from a form that has
    // changed or closed.
    return () => handOver(undefined);
  }, [validCard]);

  // There is no button that would check the form, so it is checked at every change.
  const errors = form.isEdited ? form.pendingErrors : form.creditCardFormErrors;
  return <AddCreditCardFormInputs {...form.inputProps} errors={errors} showSaveCard={false} />;
}

/** Says what goes onto the gift card before it pays, and lets the guest choose what pays for that. */
export function PrepaidReload(props: PrepaidReloadProps) {
  const { reloadPaymentMethods, selectedReloadPaymentMethod, setSelectedReloadPaymentMethod } = props;
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  // Zero counts as nothing to load, just like a negative amount.
  if (props.reloadAmount <= 0) return null;

  const values = { reloadAmount: props.formattedReloadAmount };
  const explanation = formatMessage({ id: RELOAD_EXPLANATION_TRANSLATION_ID }, values);
  const charge = formatMessage({ id: 'youWillBeCharged' }, values);
  function choose(method: PaymentMethod) {
    // Any entry but the one for a new card is selected directly and needs no other page.
    if (method.type !== PaymentMethodOptionTypes.ADD_CREDIT_CARD)
      return setSelectedReloadPaymentMethod(method);
    // Has to come before leaving the page. The gift card may be selected only for want of a
    // default, and a card saved on the next page can become that default and take over the order.
    props.keepGiftCard();
    navigate(routes.cartAddCard);
  }

  return (
    <ReloadWrapper testID="prepaid-reload">
      <InlineAlert status="info" message={`${explanation} ${charge}`} />
      {reloadPaymentMethods.length > 0 && (
        <>
          <InstructionText>{`${formatMessage({ id: 'loadWith' })}${formatMessage({ id: 'colon' })}`}</InstructionText>
          <PaymentMethodDropdown
            loading={false}
            paymentMethods={reloadPaymentMethods}
            selectedPaymentMethod={selectedReloadPaymentMethod}
            handleSelection={choose}
            enableAddGiftCardOption={false}
          />
        </>
      )}
      {reloadPaymentMethods.length === 0 && (
        <>
          <InstructionText>{`${formatMessage({ id: 'addCreditCard' })}${formatMessage({ id: 'colon' })}`}</InstructionText>
          <NewReloadCard {...props} />
        </>
      )}
    </ReloadWrapper>
  );
}
