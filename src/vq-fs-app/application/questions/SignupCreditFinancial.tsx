/*
 * Asks for two amounts and the living arrangement, and saves all three in one patch of the KYC
 * record. The outer screen hands the loaded record to the form, which copies it into local state
 * and then edits that copy. Each amount input reports its value and its validity separately, and
 * the button depends on both.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { AmountInput } from '../../amount/AmountInput';
import { cad, type MonetaryValue } from '../../api/table/banking/accounts';
import type { KycAnswers } from '../../api/table/customer/kyc';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { Field } from '../components/Field';
import { StepScreen, type StepScreenProps } from '../components/StepScreen';
import { WithApplication } from '../components/WithApplication';
import { KYCStepsCredit } from '../model/applicationEnums';
import type { SignupCreditFinancialAutofocusField } from '../model/autofocusFields';
import { usePatchKycWorkflow } from '../steps/usePatchKycWorkflow';
import { LivingArrangementDropdown } from './LivingArrangementDropdown';
import { MAXIMUM_AMOUNTS_CENTS } from './maximumAmounts';

type AmountName = SignupCreditFinancialAutofocusField;

/**
 * In cents, the unit that cad takes.
 */
const CAPS = {
  yearlyIncome: MAXIMUM_AMOUNTS_CENTS.YEARLY_INCOME,
  monthlyExpenses: MAXIMUM_AMOUNTS_CENTS.MONTHLY_EXPENSES,
};

/**
 * Needs the loaded record when it mounts: useState reads its initial value once, so a later change
 * of saved doesn't reach the fields.
 */
function FinancialForm({ frame, saved }: { frame: StepScreenProps; saved: KycAnswers }) {
  const { accountType, subAccountType, edit, autofocus } = useFsParams('SignupCreditFinancial');
  const copy = getCopy().signupCreditFinancialScreen;
  const { patchKycProcess } = usePatchKycWorkflow(KYCStepsCredit.financial);
  const { yearlyIncome, monthlyExpenses, livingArrangement } = saved;
  // Picks three fields, so the patch sends nothing else of the record.
  const [answers, setAnswers] = useState({ yearlyIncome, monthlyExpenses, livingArrangement });
  const [errors, setErrors] = useState({ yearlyIncome: false, monthlyExpenses: false });
  const [submit, isBusy] = useBusyAction(() => patchKycProcess(edit, answers, accountType, subAccountType));
  // Tests that an answer exists, not its size: cad(0) is an object and passes, undefined doesn't.
  const isComplete = Object.values(answers).every(Boolean) && !errors.yearlyIncome && !errors.monthlyExpenses;

  // The name is the key to the label, the value, the cap and the error flag, so these objects must
  // share their keys. Both setters build on the held state, so two reports in one event don't
  // overwrite each other. An unchanged validity returns the held object, which spares a render.
  const amountField = (name: AmountName) => (
    <Field label={copy[name]}>
      <AmountInput
        accessibilityLabel={copy[name]}
        autoFocus={autofocus === name}
        firstRender
        showCents="never"
        showSign="never"
        value={answers[name]}
        validations={{
          required: true,
          requiredError: copy.requiredError,
          max: cad(CAPS[name]),
          maxError: copy.maxError,
        }}
        onChangeValue={(value: MonetaryValue) => setAnswers((held) => ({ ...held, [name]: value }))}
        onChangeValidity={(hasError: boolean) =>
          setErrors((held) => (held[name] === hasError ? held : { ...held, [name]: hasError }))
        }
      />
    </Field>
  );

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
      {amountField('yearlyIncome')}
      {amountField('monthlyExpenses')}
      <Field label={copy.livingArrangementText}>
        <LivingArrangementDropdown
          value={answers.livingArrangement}
          onChange={(value) => setAnswers((held) => ({ ...held, livingArrangement: value }))}
        />
      </Field>
    </StepScreen>
  );
}

/**
 * The wrapper and the form get the same frame, so the title and text are the same in both.
 */
export function SignupCreditFinancial() {
  const { accountType } = useFsParams('SignupCreditFinancial');
  const { title, text } = getCopy().signupCreditFinancialScreen;
  const frame = { accountType, title, text };
  return (
    <WithApplication frame={frame}>
      {(record) => <FinancialForm frame={frame} saved={record} />}
    </WithApplication>
  );
}
