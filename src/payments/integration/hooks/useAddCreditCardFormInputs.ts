/*
 * Holds the values, errors and focus of one card form and decides whether it may be submitted.
 * Typing goes through `handleCreditCardFormChanges`, which works out values and errors together
 * from the last state. Each drawing also computes the errors a submit would find, without showing
 * them. `validateCreditCardFormOnSubmit` then puts these into the state, writes the summary and
 * moves the focus.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultSupportedCardTypes } from '@/core/flags/flagVariations';
import { useAuthContext } from '@/identity/authContext';
import { createFieldFocus, FOCUS_ORDER } from '../../hooks/fieldFocus';
import { countErrors, type PaymentFieldVariations } from '../../model/cards/cardForm';
import {
  type CreditCardFormErrors,
  type CreditCardFormField,
  type CreditCardFormValues,
  getCreditCardErrorMessage,
  getCreditCardFormErrors,
  getSupportedBrands,
  initialCreditCardFormErrors,
  initialCreditCardFormValues,
  onCreditCardFormChange,
  testCreditCardFormValues,
} from '../model/cardForm';

interface FormOptions {
  billingCountry: string;
  paymentFieldVariations: PaymentFieldVariations;
}

/** The state of one card form. Spread `inputProps` over `AddCreditCardFormInputs`. */
export function useAddCreditCardFormInputs({ billingCountry, paymentFieldVariations: fields }: FormOptions) {
  const { formatMessage } = useIntl();
  const { user } = useAuthContext();
  const fillsTestCard = useFlag(LaunchDarklyFlag.AUTO_FILL_TEST_CARD);
  // An empty or missing flag value falls back to the default card types.
  const brands = getSupportedBrands(
    useFlag(LaunchDarklyFlag.SUPPORTED_CARD_BRANDS_VARIATIONS) || defaultSupportedCardTypes,
  );
  // Values and errors share one state because a change to a field can alter both. The starting
  // values are made once: a billing country, user name or flag that arrives later doesn't refill
  // the form.
  const [{ state: values, formErrors: errors }, setForm] = useState(() => ({
    state: fillsTestCard
      ? testCreditCardFormValues({ isDelivery: false, paymentFieldVariations: fields })
      : initialCreditCardFormValues({ billingCountry, userDetailsName: user?.details.name }),
    formErrors: initialCreditCardFormErrors(),
  }));
  const [isEdited, setIsEdited] = useState(false);
  const [errorSummary, setErrorSummary] = useState<string>();
  // Kept in state without a setter, so the refs of the fields stay the same from one drawing to
  // the next.
  const [{ inputRef, focus }] = useState(createFieldFocus);

  // Replaces the values as they are, without checking them or marking the form as edited.
  const setCreditCardFormValues = (state: CreditCardFormValues) => setForm((form) => ({ ...form, state }));
  const setCreditCardFormErrors = (formErrors: CreditCardFormErrors) =>
    setForm((form) => ({ ...form, formErrors }));

  // Over the last state, since autofill changes several fields before the next drawing.
  function handleCreditCardFormChanges(name: CreditCardFormField, value: string | boolean) {
    setIsEdited(true);
    setForm((form) =>
      onCreditCardFormChange(name, value, form.state, form.formErrors, formatMessage, brands),
    );
  }

  // The two overrides must come last to win over the computed errors. With `fields.cvv` false the
  // `cvv` error becomes empty and no longer counts; with it true, nothing is spread.
  const formErrors: CreditCardFormErrors = {
    ...getCreditCardFormErrors(values, errors, formatMessage, fields, billingCountry).formErrors,
    // Nobody can mend a field that isn't shown.
    ...(!fields.cvv && { cvv: '' }),
    ...(!fields.expiration && { expiry: '' }),
  };
  const isValid = countErrors(formErrors) === 0;

  /** Whether the card may be sent. If not, the form says why. */
  function validateCreditCardFormOnSubmit() {
    setCreditCardFormErrors(formErrors);
    setErrorSummary(getCreditCardErrorMessage({ errors: formErrors, formatMessage }));
    // Goes to the first field in `FOCUS_ORDER` with a non-empty message, or gets undefined when
    // there is none.
    focus(FOCUS_ORDER.find((field) => formErrors[field]));
    // Comes from the same drawing as `formErrors`, so the answer agrees with the errors just set.
    return isValid;
  }

  return {
    creditCardFormValues: values,
    creditCardFormErrors: errors,
    /** What a submit would find now. */
    pendingErrors: formErrors,
    isValid,
    isEdited,
    handleCreditCardFormChanges,
    setCreditCardFormValues,
    setCreditCardFormErrors,
    validateCreditCardFormOnSubmit,
    inputProps: { values, errors, errorSummary, inputRef, onChange: handleCreditCardFormChanges },
  };
}
