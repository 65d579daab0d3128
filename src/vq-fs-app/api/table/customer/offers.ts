/*
 * Pairs two offer paths with their HTTP methods and answer types.
 */
import { get, post } from '../endpoint.ts';

export const offerTable = {
  getUserEligibility: get('/offers/transora/eligibility').answers<{ isUserEligible: boolean }>(),
  postClaimFlicklaneOffer: post('/offers/flicklane/claim'),
};
