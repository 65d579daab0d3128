/*
 * Sends the two customer offer requests through `call`, without parameters or a body.
 */
import { call } from '../call';
import { offerTable } from '../table/customer/offers';

export const getUserEligibility = () => call(offerTable.getUserEligibility);

export const postClaimFlicklaneOffer = () => call(offerTable.postClaimFlicklaneOffer);
