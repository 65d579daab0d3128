/*
 * Holds the tax step's answers in one local form until the applicant presses the button, then
 * writes them to the store and moves on. formOf builds the form from stored answers, the returned
 * handlers patch it through `change`, and isComplete decides whether it can be sent. Each
 * yes-or-no answer is held twice, as a boolean for the rules and as a string for the radio
 * buttons, and the handlers for those questions set both together.
 */
import { useState } from 'react';
import { AccountType } from '../../api/table/banking/accounts';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import type { ReasonsForNotHavingTin } from '../model/applicationEnums';
import { type InputTextState, initialInputTextState, SIN_LENGTH, validateSin } from '../model/fieldRules';
import { useNavigateToNextApplicationStep } from '../steps/useNavigateToNextApplicationStep';
import { type TaxInformation, updateTaxInformation } from '../store/applicationStore';
import { useKycApplication } from '../store/kycApplicationContext';
import { TaxIdentificationDropdown, TaxIdentificationNumberInput } from './taxFields';

interface TaxForm {
  sin: InputTextState;
  taxOutsideCa?: boolean;
  taxOutsideCaSelectedValue?: string;
  country: InputTextState;
  tinExists?: boolean;
  tinExistsSelectedValue?: string;
  tin: InputTextState;
  tinNotPresentReason?: ReasonsForNotHavingTin;
}

/**
 * Undefined stays undefined, so that an unanswered question doesn't show up as 'no'.
 */
function yesOrNo(answer?: boolean) {
  if (answer === undefined) return undefined;
  return answer ? 'yes' : 'no';
}

/**
 * Missing texts become '', and the yes-or-no answers gain their radio values. For example, {
 * taxOutsideCa: true, taxCountry: 'US' } gives a country value of 'US', 'yes' for the first
 * question and undefined for the second. Only the SIN goes through validation here.
 */
const formOf = ({ sin = '', taxCountry = '', tin = '', ...answers }: TaxInformation = {}): TaxForm => ({
  ...answers,
  sin: validateSin(sin),
  country: { value: taxCountry, isValid: true },
  tin: { value: tin, isValid: true },
  taxOutsideCaSelectedValue: yesOrNo(answers.taxOutsideCa),
  tinExistsSelectedValue: yesOrNo(answers.tinExists),
});

/**
 * The order of the checks matters. A plain false needs only a whole SIN; an undefined answer
 * passes that line and is stopped by the next. With true, 'US' and `tinExists` false, the result
 * depends on the reason alone, and with `tinExists` true on the number.
 */
function isComplete({ sin, taxOutsideCa, country, tinExists, tin, tinNotPresentReason }: TaxForm) {
  if (taxOutsideCa === false) return sin.isValid && sin.value.length === SIN_LENGTH;
  if (!taxOutsideCa || !country.value || tinExists === undefined) return false;
  return Boolean(tinExists ? tin.value : tinNotPresentReason);
}

/** The tax step has no place in the step lists, so it always asks the server-driven machine. */
export function useDebitTaxInformation(isEditMode: boolean) {
  const navigation = useFsNavigation();
  const { store, dispatch } = useKycApplication();
  const { navigateToNextStep } = useNavigateToNextApplicationStep(navigation);
  // Read once, on mount: later changes in the store don't reach a form that is already open.
  const [form, setForm] = useState(() => formOf(isEditMode ? store.taxInformation : undefined));
  // Merges into the latest form instead of the one this render saw, so two changes in the same
  // event both survive.
  const change = (fields: Partial<TaxForm>) => setForm((held) => ({ ...held, ...fields }));
  const { sin, taxOutsideCa, country, tinExists, tin, tinNotPresentReason } = form;

  const handleTinChange = (value: string) => change({ tin: { value, isValid: true } });
  const handleNoTinReason = (reason: ReasonsForNotHavingTin) => change({ tinNotPresentReason: reason });

  function showTinDetails() {
    // Nothing is shown until both questions are answered, because the second answer decides
    // between the number and the reason.
    if (!taxOutsideCa || tinExists === undefined) return null;
    return tinExists ? (
      <TaxIdentificationNumberInput tin={tin} onTinChange={handleTinChange} />
    ) : (
      <TaxIdentificationDropdown value={tinNotPresentReason} onChange={handleNoTinReason} />
    );
  }

  async function onCtaPress() {
    const answers = { sin: sin.value, taxOutsideCa, taxCountry: country.value, tinExists, tin: tin.value };
    // Stored before the navigation, so that the next screen finds the new answers. The reducer
    // replaces the whole tax record, so every answer is sent, not only the changed ones.
    dispatch(updateTaxInformation({ ...answers, tinNotPresentReason }));
    if (isEditMode) navigation.navigate('confirmYourInformation', { accountType: AccountType.deposit });
    else await navigateToNextStep(AccountType.deposit);
  }

  return {
    ...form,
    setSin: (value: InputTextState) => change({ sin: value }),
    setTaxOutsideCa: (value: boolean) => change({ taxOutsideCa: value }),
    setCountry: (value: InputTextState) => change({ country: value }),
    setTinExists: (value: boolean) => change({ tinExists: value }),
    setTin: (value: InputTextState) => change({ tin: value }),
    setTinNotPresentReason: handleNoTinReason,
    // Validated on each keystroke. The form keeps the text that validateSin returns, which has
    // dashes once nine digits are in.
    onSinChange: (text: string) => change({ sin: validateSin(text) }),
    onCountryChange: (value: string) => change({ country: { value, isValid: true } }),
    handleTaxesOutsideCa: (answer: string) =>
      change({ taxOutsideCa: answer === 'yes', taxOutsideCaSelectedValue: answer }),
    // Any answer but 'yes' also empties the number, so that one typed earlier isn't sent along
    // with `tinExists` false.
    handleTinSelection: (answer: string) =>
      change({
        tinExists: answer === 'yes',
        tinExistsSelectedValue: answer,
        ...(answer !== 'yes' && { tin: initialInputTextState }),
      }),
    handleTinChange,
    handleNoTinReason,
    showTinDetails,
    validForm: () => isComplete(form),
    onCtaPress,
  };
}
