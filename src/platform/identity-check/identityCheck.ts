/*
 * Photographs a document, then a face, and posts both to the identity service in a single request.
 * Nothing is sent until both photos exist: if the guest leaves the camera at either, `takePhoto`
 * throws and the upload is never reached.
 */
import { requestJson } from '../services/http';
import { reportMissingAddress } from '../services/missingAddress';
import { takePhoto } from './camera';

/**
 * The constant and the type share a name, so `DocumentType` works both as a value and as an
 * annotation.
 */
export const DocumentType = {
  PASSPORT: 'PASSPORT',
  DRIVING_LICENCE: 'DRIVING_LICENCE',
  NATIONAL_IDENTITY_CARD: 'NATIONAL_IDENTITY_CARD',
  RESIDENCE_PERMIT: 'RESIDENCE_PERMIT',
} as const;
export type DocumentType = (typeof DocumentType)[keyof typeof DocumentType];

export interface CaptureConfig {
  /** Tells the service whose photos these are. */
  sdkToken: string;
  flowSteps: {
    captureDocument: { docType: DocumentType; countryCode: string };
    captureFace: { type: 'PHOTO' };
  };
}

const UPLOAD_MS = 60_000;

/** Photographs a document and a face, and hands both to the identity service. Fails if the guest leaves. */
export async function startIdentityCapture(
  address: string | undefined,
  { sdkToken, flowSteps }: CaptureConfig,
) {
  // Checked before the camera opens, so that no guest takes photos that have nowhere to go.
  if (!address) {
    reportMissingAddress('the identity service', 'nobody can prove who they are');
    throw new Error('This build has no identity service');
  }
  // The photos are awaited in turn, since each one opens the camera.
  const document = { ...flowSteps.captureDocument, photo: await takePhoto('document') };
  const face = { ...flowSteps.captureFace, photo: await takePhoto('face') };
  await requestJson(`${address}/captures`, {
    headers: { authorization: `Bearer ${sdkToken}` },
    body: { document, face },
    timeoutMs: UPLOAD_MS,
  });
}
