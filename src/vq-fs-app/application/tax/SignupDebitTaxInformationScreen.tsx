/*
 * Draws the tax step of a deposit application and leaves the answers, the rules and the saving to
 * useDebitTaxInformation. Each change goes into that hook's form and comes back as new values,
 * from which the button and the visible questions are worked out again. Later questions appear
 * only once earlier answers call for them.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { AccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { TextField } from '../components/Field';
import { StepScreen } from '../components/StepScreen';
import { TaxCountrySelector, YesOrNo } from './taxFields';
import { useDebitTaxInformation } from './useDebitTaxInformation';

export function SignupDebitTaxInformationScreen() {
  const { edit = false } = useFsParams('SignupDebitTaxInformation');
  const copy = getCopy().SignupDebitTaxInformationScreen;
  const tax = useDebitTaxInformation(edit);
  const [submit, isBusy] = useBusyAction(tax.onCtaPress);

  // An unanswered `taxOutsideCa` is undefined and hides the country block just as false does.
  // showTinDetails is called, not rendered as a component: it is a new function on each render, so
  // as a component it would remount the number field and lose the focus while someone types.
  return (
    <StepScreen
      accountType={AccountType.deposit}
      title={copy.title}
      text={copy.text}
      edit={edit}
      action={{
        disabled: !tax.validForm(),
        loading: isBusy,
        onPress: submit,
      }}
    >
      <TextField
        label={copy.sinLabel}
        inputMode="numeric"
        autoComplete="off"
        value={tax.sin.value}
        isInvalid={!tax.sin.isValid}
        errorText={tax.sin.validationError}
        onChangeText={tax.onSinChange}
      />
      <YesOrNo
        label={copy.taxOutsideCanada}
        value={tax.taxOutsideCaSelectedValue}
        onChange={tax.handleTaxesOutsideCa}
      />
      {tax.taxOutsideCa && (
        <TaxCountrySelector
          headingText={copy.whichCountry}
          placeholder={copy.countryPlaceholder}
          value={tax.country.value}
          onChange={tax.onCountryChange}
          tinExistsSelectedValue={tax.tinExistsSelectedValue}
          handleTinSelection={tax.handleTinSelection}
        />
      )}
      {tax.showTinDetails()}
    </StepScreen>
  );
}
