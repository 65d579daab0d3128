/*
 * Runs a simulated identity check. Photos arrive at a separate route under a short token that
 * names the customer, then the check may start, and later reads bring it to the outcome chosen by
 * a switch. The state sits in the applicant's file: a status and a flag saying that photos have
 * come. A failure clears the flag, so new photos are needed before the next start.
 */
import { KYCState } from '../../../src/vq-fs-app/application/model/applicationEnums.ts';
import { disturbed } from '../../servers/disturbed.ts';
import { BadRequest, isRecord, json, type Route, readRecord } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { bankOf, type User } from '../frame/bank.ts';
import { requireOneOf } from '../frame/fields.ts';
import { issueShortToken, readShortToken } from '../frame/shortTokens.ts';
import { defineSwitch } from '../frame/switches.ts';
import { type Applicant, applicantOf, isDue } from './applicants.ts';

/**
 * The choices must be keys of `KYCState`, since `advanceIdentityCheck` looks the new status up by
 * the chosen word.
 */
export const identityOutcome = defineSwitch('identity', 'Identity check', ['cleared', 'failed', 'rejected']);

const PURPOSE = 'identityCapture';
const DOCUMENT_TYPES = ['PASSPORT', 'DRIVING_LICENCE', 'NATIONAL_IDENTITY_CARD', 'RESIDENCE_PERMIT'];
/**
 * This is 16 MiB, or 16,777,216 bytes, for the whole request body.
 */
const TWO_PHOTOS_BYTES = 16 * 2 ** 20;

function setStatus(world: World, { kyc }: Applicant, status: KYCState) {
  Object.assign(kyc, { status, updatedAt: world.clock.now().toISOString() });
}

export const issueCaptureToken = (world: World, user: User) => issueShortToken(world, PURPOSE, user.id);

/** A check that is running, has cleared or has rejected the applicant isn't begun again. */
export function startIdentityCheck(world: World, applicant: Applicant): void {
  const { status } = applicant.kyc;
  if (status !== KYCState.notAttempted && status !== KYCState.failed) return;
  if (!applicant.areDocumentsSent) throw new BadRequest('There are no photos to check.', 409);
  setStatus(world, applicant, KYCState.inProgress);
}

export function advanceIdentityCheck(world: World, applicant: Applicant): void {
  // The status is tested first, so that reads count towards `isDue` only while a check is running.
  if (applicant.kyc.status !== KYCState.inProgress || !isDue(applicant, 'identity')) return;
  const status = KYCState[identityOutcome.read(world)];
  setStatus(world, applicant, status);
  if (status === KYCState.failed) applicant.areDocumentsSent = false;
}

/** The identity service. It keeps no photo, only that both have come. */
export const captureRoute = (world: World): Route => ({
  path: '/identity-check/captures',
  largestBody: TWO_PHOTOS_BYTES,
  handle: disturbed(
    world,
    'financial',
    async (request) => {
      const userId = readShortToken(
        world,
        PURPOSE,
        request.headers.get('authorization')?.replace(/^Bearer /, ''),
      );
      const user = bankOf(world).users.find(({ id }) => id === userId);
      // A token that leads to no user of this bank ends here, before the body is read.
      if (!user) throw new BadRequest('The token is missing, forged or out of date.', 401);
      const { document, face } = await readRecord(request);
      if (!isRecord(document) || !isRecord(face) || !document.photo || !face.photo) {
        throw new BadRequest('Both a document and a face are needed.');
      }
      requireOneOf(document.docType, 'docType', DOCUMENT_TYPES);
      requireOneOf(document.countryCode, 'countryCode', ['CAN']);
      const applicant = applicantOf(world, user);
      applicant.areDocumentsSent = true;
      // Sending photos doesn't start the check: the status stays the same and just its time is
      // renewed.
      setStatus(world, applicant, applicant.kyc.status);
      return json({});
    },
    'capture',
  ),
});
