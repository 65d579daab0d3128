/*
 * Joins the endpoints, outcome switches and routes of the application process into one flow; the
 * pages are built per world because the capture route needs one.
 */
import type { Flow } from '../frame/flow.ts';
import { applicationEndpoints } from './applications.ts';
import { captureRoute, identityOutcome } from './identity.ts';
import { kycEndpoints } from './kyc.ts';
import { siteRoute } from './sites.ts';
import { decisionOutcome, hardCheckOutcome, securedFundingOutcome } from './underwriting.ts';

export const applicationFlow: Flow = {
  endpoints: [...applicationEndpoints, ...kycEndpoints],
  switches: [identityOutcome, decisionOutcome, hardCheckOutcome, securedFundingOutcome],
  pages: (world) => [captureRoute(world), siteRoute],
};
