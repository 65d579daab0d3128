/*
 * Posts consents as one list and reads consent, through rows of `consentTable`.
 */
import { call } from '../call';
import { type Consent, consentTable } from '../table/customer/consent';

export const postConsent = (body: { consents: Consent[] }) => call(consentTable.postConsent, { body });

export const getConsent = () => call(consentTable.getConsent);
