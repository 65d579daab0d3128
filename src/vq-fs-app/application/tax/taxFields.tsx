/*
 * Provides the controlled fields from which the tax step is put together. None of them keeps an
 * answer: values come in as props, and each choice or keystroke goes out through a callback to
 * whoever holds the form. The yes-or-no answers travel as the strings 'yes' and 'no', and the
 * wording comes from the copy.
 */
import { RadioSelect, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { ChoiceDropdown, type ChoiceProps } from '../components/ChoiceDropdown';
import { CountryDropdown } from '../components/CountryDropdown';
import { Field, TextField } from '../components/Field';
import { ReasonsForNotHavingTin } from '../model/applicationEnums';
import type { InputTextState } from '../model/fieldRules';

interface YesOrNoProps {
  label: string;
  value?: string;
  onChange: (answer: string) => void;
}

/**
 * The option values are fixed while their labels come from the copy, so a caller can compare an
 * answer with 'yes' whatever the wording. The label is passed twice, once to be shown and once as
 * the accessible name of the group.
 */
export function YesOrNo({ label, value, onChange }: YesOrNoProps) {
  const { Button } = getCopy().Global;
  return (
    <Field label={label}>
      <RadioSelect
        accessibilityLabel={label}
        size="large"
        itemsPerRow={2}
        selectedValue={value}
        onChange={onChange}
      >
        <RadioSelect.Item value="no">{Button.No}</RadioSelect.Item>
        <RadioSelect.Item value="yes">{Button.Yes}</RadioSelect.Item>
      </RadioSelect>
    </Field>
  );
}

type TaxCountrySelectorProps = ChoiceProps<string> & {
  headingText: string;
  tinExistsSelectedValue?: string;
  handleTinSelection: (answer: string) => void;
};

/**
 * Whatever is left after the three named props goes to CountryDropdown. So `value`, `onChange` and
 * `placeholder` belong to the country, not to the yes-or-no question below it.
 */
export const TaxCountrySelector = ({
  headingText,
  tinExistsSelectedValue,
  handleTinSelection,
  ...country
}: TaxCountrySelectorProps) => (
  <VStack space="4.5">
    <Field label={headingText}>
      <CountryDropdown {...country} />
    </Field>
    <YesOrNo
      label={getCopy().SignupDebitTaxInformationScreen.doYouHaveTaxIdentificationNumberLabel}
      value={tinExistsSelectedValue}
      onChange={handleTinSelection}
    />
  </VStack>
);

interface TaxIdentificationNumberInputProps {
  tin: InputTextState;
  onTinChange: (text: string) => void;
}

/**
 * The hint and the error take turns, since both depend on `tin.isValid`. The field takes the focus
 * when it mounts: right after someone says they have a number, but also when the step reopens with
 * that answer.
 */
export function TaxIdentificationNumberInput({ tin, onTinChange }: TaxIdentificationNumberInputProps) {
  const copy = getCopy().SignupDebitTaxInformationScreen;
  return (
    <TextField
      autoFocus
      autoComplete="off"
      label={copy.whatIsYourTin}
      value={tin.value}
      isInvalid={!tin.isValid}
      errorText={tin.validationError}
      helperText={copy.tinHint}
      displayHelperText={tin.isValid}
      onChangeText={onTinChange}
    />
  );
}

/**
 * Each reason's value is also its key in `reasonForNotHavingTinDropdown`, so a new reason needs a
 * text there. `field` is spread last and brings the selected value and the change handler.
 */
export function TaxIdentificationDropdown(field: ChoiceProps<ReasonsForNotHavingTin>) {
  const copy = getCopy().SignupDebitTaxInformationScreen;
  return (
    <Field label={copy.reasonForNotHavingTin}>
      <ChoiceDropdown
        title={copy.reasonForNotHavingTin}
        placeholder={copy.reasonPlaceholder}
        choices={Object.values(ReasonsForNotHavingTin)}
        labelOf={(reason) => copy.reasonForNotHavingTinDropdown[reason]}
        {...field}
      />
    </Field>
  );
}
