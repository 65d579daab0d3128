/*
 * Shows the page on which a guest types a card to be stored, with one exported modal for each of
 * three processors. They share an inner modal and differ in the storeCard they hand it. The
 * outcome of that promise decides whether the form is emptied and closed or an error dialog opens.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { Heading } from '../../components/layout';
import { usePaymentFieldVariations } from '../../hooks/usePaymentFieldVariations';
import { countAddedCard } from '../../model/handOver';
import { AddCreditCardFormInputs } from '../components/AddCreditCardFormInputs';
import { ModalPage } from '../components/ModalPage';
import { SaveAndContinueButton } from '../components/SaveAndContinueButton';
import { useFirstDataAddPaymentMethod, useWorldPayAddPaymentMethod } from '../hooks/addPaymentMethod';
import { useAddCreditCardFormInputs } from '../hooks/useAddCreditCardFormInputs';
import { useOrbitalCard } from '../hooks/useOrbitalCard';
import { type CreditCardFormValues, initialCreditCardFormValues } from '../model/cardForm';
import { addCreditCardDetails } from '../model/methods';
import { forgetOrderChoice } from '../model/orderChoice';
import { PaymentError } from '../model/paymentError';

interface AddCreditCardModalProps extends PropsWithChildren {
  /**
   * Must reject when the card wasn't stored. A promise that resolves, with whatever value, empties
   * the form and closes the page.
   */
  storeCard: (values: CreditCardFormValues) => Promise<unknown>;
}

function AddCreditCardModal({ storeCard, children }: AddCreditCardModalProps) {
  const { formatMessage } = useIntl();
  const { goBack: close } = useNavigation();
  const form = useAddCreditCardFormInputs({
    billingCountry: useLocale().feCountryCode,
    paymentFieldVariations: usePaymentFieldVariations(),
  });
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Vaulting Credit Card details',
  });

  function finish() {
    // Blank values replace the typed card number and code, so they don't stay in the form's state.
    form.setCreditCardFormValues(initialCreditCardFormValues());
    countAddedCard();
    // Whoever was about to type a card for their order may have added it here instead.
    forgetOrderChoice(addCreditCardDetails.id);
    close();
  }

  // Leaves the form's values and the page as they are, so the guest can correct the card and save
  // again.
  function fail(error: unknown) {
    defaultLogger.error({ error, message: 'Error adding payment method' });
    // A PaymentError brings the id of its own message; anything else gets the general one.
    const isKnown = error instanceof PaymentError;
    const message = formatMessage({ id: isKnown ? error.failureMessageKey : 'paymentAddingError' });
    // Spreading false adds no property, so an unknown error goes without an event message of its
    // own.
    openErrorDialog({ error, message, ...(isKnown && { modalAppearanceEventMessage: message }) });
  }

  // Both handlers go to one then, instead of a catch behind it. An error thrown in finish
  // therefore isn't reported as a failure to store, since the card is stored by that time.
  const [store, isSaving] = useBusyAction(() => storeCard(form.creditCardFormValues).then(finish, fail));
  // A failed validation stops at the &&, and storeCard isn't called.
  const save = () => form.validateCreditCardFormOnSubmit() && store();

  return (
    <ModalPage
      appearance="Add payment method"
      header={
        <Heading aria-level={1} testID="add-payment-modal-heading">
          {formatMessage({ id: 'addPaymentMethod' })}
        </Heading>
      }
    >
      <AddCreditCardFormInputs {...form.inputProps} $withPadding />
      <SaveAndContinueButton
        disabled={!form.creditCardFormValues.saveCard}
        isLoading={isSaving}
        onPress={save}
      />
      {children}
      <ErrorDialog />
    </ModalPage>
  );
}

/**
 * Asks the hook to leave the error dialog to the inner modal, which opens one in fail.
 */
const addPaymentMethodOptions = { skipErrorDialogOnError: true };

export function FirstDataAddCreditCardModal() {
  const { addPaymentMethod } = useFirstDataAddPaymentMethod();
  return (
    <AddCreditCardModal
      storeCard={(paymentMethodValues) => addPaymentMethod({ paymentMethodValues, addPaymentMethodOptions })}
    />
  );
}

export function WorldPayAddCreditCardModal() {
  const { addPaymentMethod } = useWorldPayAddPaymentMethod();
  return (
    <AddCreditCardModal
      storeCard={(paymentMethodValues) => addPaymentMethod({ paymentMethodValues, addPaymentMethodOptions })}
    />
  );
}

/**
 * The encryption takes place in encryptionView, so it is passed as a child and stays mounted as
 * long as the form does.
 */
export function OrbitalAddCreditCardModal() {
  const { storeCard, encryptionView } = useOrbitalCard();
  return <AddCreditCardModal storeCard={storeCard}>{encryptionView}</AddCreditCardModal>;
}
