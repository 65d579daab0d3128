/*
 * Reads agreements of a type, as in `/agreements?types=CREDIT_CARDHOLDER_DISCLOSURE`.
 */
import { call } from '../call';
import { type AgreementType, agreementTable } from '../table/customer/agreement';

export const getAgreement = (types: AgreementType) => call(agreementTable.getAgreement, { query: { types } });
