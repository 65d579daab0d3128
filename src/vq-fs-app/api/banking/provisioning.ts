/*
 * Asks whether a card can be added to an Apple or Google wallet, and requests that it be added,
 * through rows of `provisioningTable`.
 */
import { call } from '../call';
import {
  type AppleProvisioningRequest,
  type GoogleWalletIds,
  provisioningTable,
} from '../table/banking/provisioning';

/**
 * This check sends an empty `walletParams` list, as only the card matters to the caller.
 */
export const checkAppleProvisioningEligibility = (cardId: string) =>
  call(provisioningTable.checkAppleProvisioningEligibility, {
    params: { cardId },
    body: { walletParams: [] },
  });

/**
 * Names the members one by one, so anything else on the caller's object is not sent.
 */
export const requestAppleProvisioning = (
  cardId: string,
  { leaf, subordinate, nonce, nonceSignature, walletParams = [] }: AppleProvisioningRequest,
) =>
  call(provisioningTable.requestAppleProvisioning, {
    params: { cardId },
    body: { leaf, subordinate, nonce, nonceSignature, walletParams },
  });

export const checkGoogleProvisioningEligibility = (cardId: string, body: GoogleWalletIds) =>
  call(provisioningTable.checkGoogleProvisioningEligibility, { params: { cardId }, body });

export const requestGoogleProvisioning = (cardId: string, body: GoogleWalletIds) =>
  call(provisioningTable.requestGoogleProvisioning, { params: { cardId }, body });
