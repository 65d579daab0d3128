/*
 * Draws the card form from the state it is handed and keeps none of its own. The `form` object is
 * spread into the name and card inputs, which read their values and errors from it and report
 * edits through its `onChange`. The payment context decides which set of card fields appears, and
 * the form's variation decides which address inputs do. The frame props only style the container
 * around them.
 */
import { useIntl } from 'react-intl';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { Checkbox, Text, VStack } from '@/universal-components';
import type { CardForm } from '../../hooks/useCardForm';
import { usePaymentContext } from '../../paymentContext';
import { AdyenCustomCardInputs, FieldRow, FirstDataCreditCardInputs, NameOnCardInput } from './cardInputs';
import { FormTitle } from './FormTitle';
import { useAddressInputs } from './useAddressInputs';

export const SAVE_CARD_DISCLAIMER = 'saveCardDisclaimer';

interface Frame {
  withBorder?: boolean;
  withPadding?: boolean;
  /** The form keeps what was typed while it is out of sight. */
  isHidden?: boolean;
}

/**
 * The style objects are merged in order, and an absent flag spreads nothing. `display: 'none'`
 * leaves the children mounted, so state held inside an input outlives a spell of being hidden.
 */
const FormContainer = VStack.withConfig(({ withBorder, withPadding, isHidden }: Frame) => ({
  gap: '4',
  ...(withBorder && { borderWidth: 1, borderColor: 'token.border-color-default', borderRadius: 4 }),
  ...(withPadding && { p: '4' }),
  ...(isHidden && { display: 'none' as const }),
}));

function BillingAddressInputs({ form }: { form: CardForm }) {
  const { formatMessage } = useIntl();
  // The checkbox passes `onChange` only the field's name, without a new value, so working out the
  // toggled state is left to the form.
  const { paymentValues, onChange } = form;
  const { country, street, apartment, city, region, postalCode } = useAddressInputs(form);
  // Each entry is an element, or falsy when the variation leaves it out. The apartment is not part
  // of the test: on its own it doesn't bring up the section and its heading.
  if (!(country || street || city || region || postalCode)) return null;
  return (
    <>
      <Text fontWeight="bold" mt="2">
        {formatMessage({ id: 'billingAddress' })}
      </Text>
      {form.isDelivery && (
        <Checkbox
          value="sameAsDelivery"
          isChecked={paymentValues.billingAddressSameAsDelivery}
          onChange={() => onChange('billingAddressSameAsDelivery')}
        >
          {formatMessage({ id: 'billingAddressSameAsDelivery' })}
        </Checkbox>
      )}
      {country}
      {street}
      <FieldRow>
        {apartment}
        {city}
      </FieldRow>
      <FieldRow>
        {region}
        {postalCode}
      </FieldRow>
    </>
  );
}

interface CreditCardFormInputsProps extends Frame {
  form: CardForm;
  /** Where a card may also pay without being stored. */
  showSaveCard?: boolean;
}

/** The card form. Its state comes from `useCardForm`. */
export function CreditCardFormInputs({ form, showSaveCard = false, ...frame }: CreditCardFormInputsProps) {
  const { formatMessage } = useIntl();
  const { isAdyen } = usePaymentContext();
  // The disclaimer follows this value and not `showSaveCard`, so it also appears where the card is
  // saved without a checkbox to say so.
  const { saveCard } = form.paymentValues;
  return (
    <FormContainer {...frame} testID="credit-card-form">
      {form.announcement && <VisuallyHidden role="alert" accessibilityLabel={form.announcement} />}
      <FormTitle title={formatMessage({ id: 'acceptedCards' })} />
      <NameOnCardInput {...form} />
      {isAdyen ? <AdyenCustomCardInputs {...form} /> : <FirstDataCreditCardInputs {...form} />}
      <BillingAddressInputs form={form} />
      {showSaveCard && (
        <Checkbox value="saveCard" isChecked={saveCard} onChange={() => form.onChange('saveCard')}>
          {formatMessage({ id: 'saveThisCard' })}
        </Checkbox>
      )}
      {saveCard && <Text variant="copyTwo">{formatMessage({ id: SAVE_CARD_DISCLAIMER })}</Text>}
    </FormContainer>
  );
}
