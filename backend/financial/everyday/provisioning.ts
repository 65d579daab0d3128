/*
 * Decides whether a card may go into a phone's wallet and answers the wallet's request for a pass.
 * Both request handlers pass through `checkRequest`, which applies the same eligibility rule that
 * the two eligibility endpoints report.
 */
import { randomBytes } from 'node:crypto';
import { provisioningTable } from '../../../src/vq-fs-app/api/table/banking/provisioning.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { ownCard } from '../accounts/cards.ts';
import { serve, type Visit } from '../frame/flow.ts';

type CardVisit = Visit<'/card/:cardId'>;

/**
 * `ownCard` limits the lookup to the user's own cards, so a stranger's card is refused rather than
 * called ineligible. A frozen card of one's own is simply not eligible.
 */
function eligibility({ bank, user, params }: CardVisit) {
  const { status, isFrozen } = ownCard(bank, user, params.cardId);
  return { isEligible: status === 'ACTIVATED' && !isFrozen };
}

/**
 * Eligibility comes first, so a frozen card answers 409 even when the proofs are missing too.
 * Every proof must be a non-empty string.
 */
function checkRequest(visit: CardVisit, proofs: unknown[]) {
  if (!eligibility(visit).isEligible) throw new BadRequest('This card can’t be added to a wallet.', 409);
  if (!proofs.every((proof) => proof && typeof proof === 'string')) {
    throw new BadRequest('The wallet has not said who it is.');
  }
}

/** No wallet here could open a real pass, so these hold nothing of the card. */
const sealed = () => randomBytes(48).toString('base64');

export const provisioningEndpoints = serve(provisioningTable, {
  checkAppleProvisioningEligibility: eligibility,
  checkGoogleProvisioningEligibility: eligibility,

  requestAppleProvisioning(visit) {
    const { leaf, subordinate, nonce, nonceSignature } = visit.body;
    checkRequest(visit, [leaf, subordinate, nonce, nonceSignature]);
    // Each field draws its own 48 random bytes, which make 64 base64 characters, so repeated
    // requests get different answers.
    return { encryptedPassData: sealed(), activationData: sealed(), ephemeralPublicKey: sealed() };
  },

  requestGoogleProvisioning(visit) {
    checkRequest(visit, [visit.body.walletId, visit.body.deviceId]);
    return { opaquePaymentCard: sealed() };
  },
});
