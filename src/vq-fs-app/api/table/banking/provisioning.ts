/*
 * Describes how a card gets into Apple's or Google's wallet. For each there is an eligibility
 * check and a request for the card's data, both addressed by card id.
 */
import { post } from '../endpoint.ts';

/**
 * PassKit supplies the certificates, the nonce and its signature when a card is being added. They
 * belong to that one attempt, so don't keep them for another.
 */
export interface AppleProvisioningRequest {
  leaf: string;
  subordinate: string;
  nonce: string;
  nonceSignature: string;
  walletParams?: unknown[];
}

/** The card, encrypted for the wallet that asked. The app can't read it. */
export interface ApplePass {
  encryptedPassData: string;
  activationData: string;
  ephemeralPublicKey: string;
}

/**
 * The eligibility check and the provisioning request both take this pair.
 */
export interface GoogleWalletIds {
  walletId: string;
  deviceId: string;
}

interface Eligibility {
  isEligible: boolean;
}

export const provisioningTable = {
  checkAppleProvisioningEligibility: post('/card/:cardId/apple/pushProvisioningEligibility')
    .takes<{ walletParams: unknown[] }>()
    .answers<Eligibility>(),
  requestAppleProvisioning: post('/card/:cardId/apple/pushProvisioningRequest')
    .takes<AppleProvisioningRequest>()
    .answers<ApplePass>(),
  checkGoogleProvisioningEligibility: post('/card/:cardId/google/pushProvisioningEligibility')
    .takes<GoogleWalletIds>()
    .answers<Eligibility>(),
  requestGoogleProvisioning: post('/card/:cardId/google/pushProvisioningRequest')
    .takes<GoogleWalletIds>()
    .answers<{ opaquePaymentCard: string }>(),
};
