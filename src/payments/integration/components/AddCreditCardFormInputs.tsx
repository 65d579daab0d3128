/*
 * Draws the card form from values and errors that it doesn't keep: each edit goes out through
 * onChange, and the new value comes back as a prop. The same bundle of values, errors and handlers
 * feeds the name, card and address inputs, while this component decides their order and rows.
 * Frame props shape only the container around them.
 */
import { useIntl } from 'react-intl';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Checkbox, Text, VStack } from '@/universal-components';
import { FieldRow, MaskedCardInputs, NameOnCardInput } from '../../components/card-form/cardInputs';
import { useAddressInputs } from '../../components/card-form/useAddressInputs';
import type { createFieldFocus } from '../../hooks/fieldFocus';
import { usePaymentFieldVariations } from '../../hooks/usePaymentFieldVariations';
import type { CreditCardFormErrors, CreditCardFormField, CreditCardFormValues } from '../model/cardForm';
import { CreditBrandIcon } from './methodIcons';

interface Frame {
  $withPadding?: boolean;
  $withBorder?: boolean;
  isHidden?: boolean;
}

/**
 * A hidden form is transparent and takes no touches, but it stays mounted and keeps its room in
 * the layout. Padding and border appear from the md width up; below it both are 0.
 */
const FormContainer = VStack.withConfig(({ $withPadding, $withBorder, isHidden }: Frame) => ({
  gap: '4',
  ...($withPadding && { p: { base: '0', md: '4' } }),
  ...($withBorder && { bg: 'white', borderWidth: { base: 0, md: 1 }, borderColor: Styles.color.grey.four }),
  ...(isHidden && { opacity: 0, pointerEvents: 'none' as const }),
}));

interface FormProps {
  values: CreditCardFormValues;
  errors: CreditCardFormErrors;
  /**
   * Reports one field at a time. The value is a boolean for saveCard.
   */
  onChange: (name: CreditCardFormField, value: string | boolean) => void;
  /** What screen readers are told after a submit that found errors. */
  errorSummary?: string;
  inputRef?: ReturnType<typeof createFieldFocus>['inputRef'];
  /** Off where the card pays once, whatever the guest would say. */
  showSaveCard?: boolean;
}

/** The card form. Its values and messages are the caller's. */
export function AddCreditCardFormInputs({ $withPadding, $withBorder, isHidden, ...form }: FormProps & Frame) {
  const { formatMessage } = useIntl();
  const { values, errors, onChange, inputRef, errorSummary, showSaveCard = true } = form;
  const paymentFieldVariations = usePaymentFieldVariations();
  const inputs = { paymentValues: values, errors, onChange, inputRef, paymentFieldVariations };
  // The address comes as ready elements, which lets the rows below pair city with region and
  // apartment with postal code.
  const { country, street, apartment, city, region, postalCode } = useAddressInputs(inputs);
  // An empty brand becomes undefined, and CreditBrandIcon then draws its plain card icon. The icon
  // is kept from screen readers.
  const brandIcon = (
    <Box {...hiddenAccessibilityPlatformProps}>
      <CreditBrandIcon brand={values.cardBrand || undefined} />
    </Box>
  );
  return (
    <FormContainer {...{ $withPadding, $withBorder, isHidden }} testID="add-credit-card-form">
      {errorSummary && <VisuallyHidden role="alert" accessibilityLabel={errorSummary} />}
      <NameOnCardInput {...inputs} />
      <MaskedCardInputs {...inputs} brandIcon={brandIcon} />
      {country}
      {street}
      <FieldRow>
        {city}
        {region}
      </FieldRow>
      <FieldRow>
        {apartment}
        {postalCode}
      </FieldRow>
      {showSaveCard && (
        <VStack gap="1">
          <Checkbox
            value="saveCard"
            isChecked={values.saveCard}
            onChange={() => onChange('saveCard', !values.saveCard)}
          >
            {formatMessage({ id: 'saveThisCard' })}
          </Checkbox>
          <Text variant="copyTwo">{formatMessage({ id: 'saveCardDisclaimer' })}</Text>
        </VStack>
      )}
    </FormContainer>
  );
}
