/*
 * Describes the requests that change and read consents. Changes go out as a list of grants and
 * removals; the answer is a record.
 */
import { get, post } from '../endpoint.ts';

export interface Consent {
  name: string;
  type: 'EXPLICIT';
  action: 'GRANT' | 'REMOVE';
}

/** The granted ones, by name. */
export type Consents = Record<string, { grantedAt: string } | undefined>;

/**
 * Look it up in `Consents`: undefined means not granted.
 */
export const PERSONALIZED_OFFERS = 'CONSENT_FOR_PERSONALIZED_OFFERS';

export const consentTable = {
  postConsent: post('/consent').takes<{ consents: Consent[] }>(),
  getConsent: get('/consents').answers<Consents>(),
};
