/*
 * Reads agreements through `call`, with the wanted type as the query.
 */
import { call } from './call';
import { type AgreementType, agreementTable } from './table/agreement';

export const getAgreement = (types: AgreementType) => call(agreementTable.getAgreement, { query: { types } });
