/*
 * Lists, for each of three steps, the fields that can be named as the one to focus, with a type of
 * the same name made of the values, so that "dob" fits the first step but not the others.
 */
import type { ValueOf } from '@/core/utils/types';

// The field that takes the focus when a step is opened to change it.

export const TellUsAboutYourselfAutofocusField = { Name: 'name', Dob: 'dob' } as const;
export type TellUsAboutYourselfAutofocusField = ValueOf<typeof TellUsAboutYourselfAutofocusField>;

export const SignupCreditFinancialAutofocusField = {
  MonthlyExpenses: 'monthlyExpenses',
  YearlyIncome: 'yearlyIncome',
} as const;
export type SignupCreditFinancialAutofocusField = ValueOf<typeof SignupCreditFinancialAutofocusField>;

export const SignupCreditQuebecAutofocusField = {
  EmployerName: 'employerName',
  MonthlyPayments: 'monthlyPayments',
} as const;
export type SignupCreditQuebecAutofocusField = ValueOf<typeof SignupCreditQuebecAutofocusField>;
