/*
 * Names the kinds of agreement and describes the request that finds their documents. The answer is
 * a list whose entries differ by language, so the caller picks one.
 */
import { get } from '../endpoint.ts';

export const AgreementType = {
  DepositAccountAgrement: 'DEPOSIT_ACCOUNT_AGREEMENT',
  DepositAccountDisclosure: 'DEPOSIT_ACCOUNT_DISCLOSURE',
  PrepaidCardholderAgreemeent: 'PREPAID_CARDHOLDER_AGREEMENT',
  PrepaidCardholderDisclosure: 'PREPAID_CARDHOLDER_DISCLOSURE',
  CreditCardholderAgreement: 'CREDIT_CARDHOLDER_AGREEMENT',
  CreditCardholderDisclosure: 'CREDIT_CARDHOLDER_DISCLOSURE',
  CreditCardholderDisclosureMobile: 'CREDIT_CARDHOLDER_DISCLOSURE_MOBILE',
} as const;
/**
 * Made from the values: 'CREDIT_CARDHOLDER_AGREEMENT' fits this type, the key
 * `CreditCardholderAgreement` doesn't.
 */
export type AgreementType = (typeof AgreementType)[keyof typeof AgreementType];

export interface AgreementDocument {
  /** In capitals: "EN" or "FR". */
  language: string;
  agreementUrl: string;
}

export const agreementTable = {
  /** With the query `types`. */
  getAgreement: get('/agreements').answers<{ list: AgreementDocument[] }>(),
};
