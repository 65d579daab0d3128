/*
 * Fakes the back end for tests about applicants, around one mutable state. Reads look into `held`
 * at the moment of the request and the patch endpoints write to it, so a test can change the state
 * between requests or check what was saved.
 */
import { type Application, applicationTable } from '../api/table/customer/applications';
import { type KycApplication, type KycStatus, kycTable } from '../api/table/customer/kyc';
import { KYCState } from '../application/model/applicationEnums';
import type { KycAddress } from '../application/model/kycAddress';
import { fakeApi } from './fakeApi';

export const toronto: KycAddress = {
  buildingNumber: '12',
  street: 'King Street West',
  city: 'Toronto',
  province: 'ON',
  postalCode: 'M5V 2M9',
  country: 'CA',
};
export const montreal: KycAddress = { ...toronto, city: 'Montréal', province: 'QC', postalCode: 'H3B 2Y5' };

interface Applicant extends Partial<KycStatus> {
  record: KycApplication;
  application?: Application;
}

/** A back end that answers from one record, which a test may read and change. */
export function fakeApplicant(given: Partial<Applicant> = {}) {
  // The spread is shallow: a `record` given by the test is the very object that later patches
  // change.
  const held: Applicant = { record: {}, ...given };
  const answer = fakeApi();
  answer(kycTable.getKYCStatus, () => ({
    status: held.status ?? KYCState.notAttempted,
    updatedAt: held.updatedAt ?? new Date().toISOString(),
    progress: held.progress,
  }));
  // A copy, so that an answer already handed out doesn't change with the next patch.
  answer(kycTable.getKYCApplication, () => ({ ...held.record }));
  answer(kycTable.patchKycApplication, (answers) => void Object.assign(held.record, answers));
  answer(applicationTable.getDepositApplication, () => held.application);
  answer(applicationTable.submitApplication, () => undefined);
  // Replaces `progress` as a whole, whereas a patch of the application merges its answers into the
  // record key by key.
  const savedSteps = answer(kycTable.patchKYCStep, ({ progress }) => void Object.assign(held, { progress }));
  const creditReads = answer(applicationTable.getCreditApplication, () => held.application);
  return { held, answer, savedSteps, creditReads };
}
