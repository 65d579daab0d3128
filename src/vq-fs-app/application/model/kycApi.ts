import { call } from '../../api/call';
import type { RequestOptions } from '../../api/FSAPIClient';
import { type KycAnswers, kycTable } from '../../api/table/customer/kyc';
import { QueryKeys, queryClient } from '../../contexts/queryClient';
import type { Language } from '../../copy/copy';
import type { KycStep } from './applicationEnums';

export const getKYCStatus = (options?: RequestOptions) => call(kycTable.getKYCStatus, options);

export const patchKYCStep = (progress: KycStep[]) => call(kycTable.patchKYCStep, { body: { progress } });

export const getKYCApplication = () => call(kycTable.getKYCApplication);

/** Clears the cached record. With the old one, the applicant would be sent back to the question just answered. */
export const patchKycApplication = (body: KycAnswers) =>
  call(kycTable.patchKycApplication, { body }).finally(() =>
    queryClient.removeQueries({ queryKey: [QueryKeys.Kyc] }),
  );

export const postKYCCheck = () => call(kycTable.postKYCCheck);

export const getKYCToken = () => call(kycTable.getKYCToken);

export type OccupationQuery = { search: string; language: Language; typeOnly?: true; samplesOnly?: true };

export const getKYCOccupation = (query: OccupationQuery) => call(kycTable.getKYCOccupation, { query });

export const findAddresses = (query: { text: string; language: Language; groupId?: string }) =>
  call(kycTable.findAddresses, { query });

export const retrieveAddress = (id: string, language: Language) =>
  call(kycTable.retrieveAddress, { params: { id }, query: { language } });
