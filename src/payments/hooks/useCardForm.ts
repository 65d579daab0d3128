/*
 * Keeps the values of a card form and its error messages in one state object, so that a change
 * updates both in the same step. Typing passes through `onChange`, which hands the latest form to
 * `onCCFormChange`. `validate` checks all the values at once, stores and announces the messages
 * and moves the focus. The field variations decide which errors count.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { useAuthContext } from '@/identity/authContext';
import {
  type CardFormState,
  countErrors,
  getCCFormErrors,
  getErrorMessage,
  initialErrorState,
  initialPaymentState,
  mapDeliveryToCCFormAddress,
  onCCFormChange,
  type PaymentValues,
  testCardPaymentState,
} from '../model/cards/cardForm';
import { usePaymentContext } from '../paymentContext';
import { createFieldFocus, FOCUS_ORDER } from './fieldFocus';
import { usePaymentFieldVariations } from './usePaymentFieldVariations';

type Field = keyof PaymentValues;

/** The state of one card form, which `CreditCardFormInputs` draws. */
export function useCardForm() {
  const { formatMessage } = useIntl();
  const { feCountryCode } = useLocale();
  const { user } = useAuthContext();
  const { isAdyen } = usePaymentContext();
  const { isDelivery, deliveryAddress } = useOrderContext();
  const fields = usePaymentFieldVariations();
  const acceptedCardTypes = useFlag(LaunchDarklyFlag.SUPPORTED_CARD_BRANDS_VARIATIONS) || undefined;
  const fillsTestCard = useFlag(LaunchDarklyFlag.AUTO_FILL_TEST_CARD);

  const emptyValues = () =>
    initialPaymentState({
      isDelivery,
      deliveryAddress,
      billingCountry: feCountryCode,
      userDetailsName: user?.details.name,
    });
  // The function runs on the first render only, so a flag or delivery address that changes later
  // doesn't overwrite what the guest has typed.
  const [{ state, formErrors }, setForm] = useState<CardFormState>(() => ({
    state: fillsTestCard
      ? testCardPaymentState({ isDelivery, paymentFieldVariations: fields })
      : emptyValues(),
    formErrors: initialErrorState,
  }));
  const [announcement, setAnnouncement] = useState<string>();
  const [{ inputRef, focus }] = useState(createFieldFocus);

  // The updater gets the newest form, so two changes before the next render build on each other
  // instead of the second undoing the first.
  const onChange = (field: Field, value = '') =>
    setForm((form) => {
      const next = onCCFormChange(
        field,
        value,
        form.state,
        form.formErrors,
        formatMessage,
        acceptedCardTypes,
      );
      // Only ticking the box copies the delivery address. Unticking it returns here and leaves the
      // address fields to `onCCFormChange`.
      if (field !== 'billingAddressSameAsDelivery' || !next.state[field]) return next;
      const address = mapDeliveryToCCFormAddress(deliveryAddress);
      // Gives each copied field an empty message. An address with `city` yields `{ city: '' }`,
      // which wipes an older complaint about that field.
      const noMessages = Object.fromEntries(Object.keys(address).map((name) => [name, '']));
      return { state: { ...next.state, ...address }, formErrors: { ...next.formErrors, ...noMessages } };
    });

  /** Whether the card may be sent. If not, the form says why. */
  function validate() {
    const checked = getCCFormErrors(state, formErrors, formatMessage, fields, feCountryCode, isAdyen);
    // Ignores errors in fields that the form doesn't show.
    const errors = {
      ...checked.formErrors,
      ...(!fields.cvv && { cvv: '' }),
      ...(!fields.expiration && { expiry: '' }),
    };
    setForm((form) => ({ ...form, formErrors: errors }));
    setAnnouncement(getErrorMessage(errors, formatMessage));
    focus(FOCUS_ORDER.find((field) => errors[field]));
    // Counts the local `errors`, because `formErrors` keeps the previous messages until the next
    // render.
    return countErrors(errors) === 0;
  }

  return {
    paymentValues: state,
    errors: formErrors,
    paymentFieldVariations: fields,
    isDelivery,
    announcement,
    inputRef,
    onChange,
    validate,
    reset: () => setForm((form) => ({ ...form, state: emptyValues() })),
  };
}

export type CardForm = ReturnType<typeof useCardForm>;
