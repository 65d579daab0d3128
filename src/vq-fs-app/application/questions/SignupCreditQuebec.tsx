/*
 * Asks for the monthly loan payments, the sources of income and, if the applicant is employed, the
 * employer's name, then saves them in one patch. The payment is held as typed text and parsed on
 * each render, so the field, the limit check and the saved amount come from one state. The outer
 * screen supplies the loaded record, and the form edits copies of its values.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Checkbox } from '@/vq-design-system/src';
import { dollarSignSide } from '../../amount/dollarField';
import { AccountType, cad } from '../../api/table/banking/accounts';
import type { KycAnswers } from '../../api/table/customer/kyc';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import {
  balanceConversion,
  convertDollarsToCents,
  monetaryValueFromFormattedString,
  validCurrencyWhileTyping,
} from '../../format/money';
import { useFsParams } from '../../navigation/useFsNavigation';
import { Field, TextField } from '../components/Field';
import { StepScreen, type StepScreenProps } from '../components/StepScreen';
import { WithApplication } from '../components/WithApplication';
import { isEmployed, KYCStepsCredit, SourceOfIncome } from '../model/applicationEnums';
import { SignupCreditQuebecAutofocusField } from '../model/autofocusFields';
import { validateEmployerName } from '../model/fieldRules';
import { usePatchKycWorkflow } from '../steps/usePatchKycWorkflow';
import { MAXIMUM_AMOUNTS } from './maximumAmounts';

function QuebecForm({ frame, saved }: { frame: StepScreenProps; saved: KycAnswers }) {
  const { subAccountType, edit, autofocus } = useFsParams('SignupCreditQuebec');
  const { signupCreditQuebecScreen: copy, whereDoYouWorkScreen } = getCopy();
  const language = getLanguage();
  const { patchKycProcess } = usePatchKycWorkflow(KYCStepsCredit.quebecFinancial);
  const savedCents = saved.monthlyCreditLoanPayments?.valueCents;
  // Taken from the saved record, which this form doesn't change. It decides whether the name is
  // shown, required and sent.
  const hasEmployer = isEmployed(saved.employmentStatus);
  // Cents become dollars as text: 110 is shown as 1.1. A saved zero leaves the field empty, as a
  // missing amount does.
  const [payments, setPayments] = useState(
    savedCents ? validCurrencyWhileTyping(String(savedCents / 100), language) : '',
  );
  const [sourceOfIncome, setSourceOfIncome] = useState(saved.sourceOfIncome ?? []);
  const [employerName, setEmployerName] = useState(hasEmployer ? (saved.employerName ?? '') : '');

  // If the parser gives no value, the amount is zero, which passes the limit check and is what
  // gets saved.
  const monthlyCreditLoanPayments = monetaryValueFromFormattedString(payments, language) ?? cad(0);
  // The limit itself is allowed: 10,000 dollars are 1,000,000 cents, and 10000.01 gives 1,000,001,
  // which is too high.
  const isTooHigh =
    monthlyCreditLoanPayments.valueCents > convertDollarsToCents(MAXIMUM_AMOUNTS.MONTHLY_LOAN_PAYMENTS);
  const employer = validateEmployerName(employerName);
  // The name must be valid even where no employer is asked for, so the validator has to accept the
  // initial empty name. The trim refuses a name made of spaces. The result can be a string, which
  // is why it is used only through a negation.
  const isComplete =
    !isTooHigh && sourceOfIncome.length > 0 && employer.isValid && (!hasEmployer || employerName.trim());

  // Pressing a source again removes it. The list keeps the order in which sources were added.
  const toggle = (source: SourceOfIncome) =>
    setSourceOfIncome((held) =>
      held.includes(source) ? held.filter((other) => other !== source) : [...held, source],
    );
  // Without an employer, spreading false adds nothing, so the patch has no employerName key at
  // all.
  const [submit, isBusy] = useBusyAction(() => {
    const changes = {
      monthlyCreditLoanPayments,
      sourceOfIncome,
      ...(hasEmployer && { employerName: employerName.trim() }),
    };
    return patchKycProcess(edit, changes, AccountType.credit, subAccountType);
  });

  return (
    <StepScreen
      {...frame}
      edit={edit}
      action={{
        disabled: !isComplete,
        loading: isBusy,
        onPress: submit,
      }}
    >
      {hasEmployer && (
        <TextField
          label={whereDoYouWorkScreen.employerName}
          autoFocus={autofocus === SignupCreditQuebecAutofocusField.EmployerName}
          value={employerName}
          isInvalid={!employer.isValid}
          errorText={employer.validationError}
          onChangeText={setEmployerName}
        />
      )}
      <TextField
        label={copy.monthlyPayments}
        autoFocus={autofocus === SignupCreditQuebecAutofocusField.MonthlyPayments}
        inputMode="decimal"
        {...dollarSignSide()}
        value={payments}
        helperText={copy.monthlyPaymentsHint}
        isInvalid={isTooHigh}
        errorText={interpolate(copy.monthlyPaymentsError, {
          max: balanceConversion(MAXIMUM_AMOUNTS.MONTHLY_LOAN_PAYMENTS, language),
        })}
        onChangeText={(text) => setPayments(validCurrencyWhileTyping(text, language))}
      />
      <Field label={copy.sourcesOfIncome}>
        {Object.values(SourceOfIncome).map((source) => (
          <Checkbox key={source} isChecked={sourceOfIncome.includes(source)} onPress={() => toggle(source)}>
            {copy.sources[source]}
          </Checkbox>
        ))}
      </Field>
    </StepScreen>
  );
}

/**
 * The account type is a constant here, because the route's params carry only the sub-account type.
 */
export function SignupCreditQuebec() {
  const { title, text } = getCopy().signupCreditQuebecScreen;
  const frame = { accountType: AccountType.credit, title, text };
  return (
    <WithApplication frame={frame}>{(record) => <QuebecForm frame={frame} saved={record} />}</WithApplication>
  );
}
