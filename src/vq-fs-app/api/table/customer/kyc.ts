import type {
  AccountPurpose,
  EmploymentStatus,
  KYCState,
  KycStep,
  LivingArrangement,
  SourceOfIncome,
  TimeAtJob,
} from '../../../application/model/applicationEnums.ts';
import type { KycAddress } from '../../../application/model/kycAddress.ts';
import type { MonetaryValue } from '../banking/accounts.ts';
import { get, patch, post } from '../endpoint.ts';

export interface KycStatus {
  status: KYCState;
  /** The steps that have been completed, for all products together. */
  progress?: KycStep[];
  /** When `status` last changed. */
  updatedAt: string;
}

/** The applicant's answers. Each step saves its own. */
export interface KycAnswers {
  accountPurpose?: AccountPurpose;
  employmentStatus?: EmploymentStatus;
  employerName?: string;
  /** A student's field of study too. */
  occupationType?: string;
  jobTitle?: string;
  timeAtJob?: TimeAtJob;
  yearlyIncome?: MonetaryValue;
  monthlyExpenses?: MonetaryValue;
  livingArrangement?: LivingArrangement;
  monthlyCreditLoanPayments?: MonetaryValue;
  sourceOfIncome?: SourceOfIncome[];
}

/** Name, birthday and addresses are those of the customer record, once there is one. */
export interface KycApplication extends KycAnswers, Partial<KycAddress> {
  kelmpayId?: string;
  firstName?: string;
  lastName?: string;
  birthday?: string;
  previousAddress?: KycAddress;
  /** True if photos of a document and of the face have been sent, and weren't rejected. */
  areDocumentsSent?: boolean;
}

export interface OccupationCode {
  occupationType: string;
  jobTitle: string;
}

export interface AddressSearchItem {
  id: string;
  text: string;
  /** Of a group: "Toronto, ON - 12 Addresses". */
  description: string;
  isGroup?: boolean;
}

export const kycTable = {
  getKYCStatus: get('/kyc/status').answers<KycStatus>(),
  /** Replaces the whole list. */
  patchKYCStep: patch('/kyc/status').takes<{ progress: KycStep[] }>(),
  getKYCApplication: get('/kyc/application').answers<KycApplication>(),
  patchKycApplication: patch('/kyc/application').takes<KycAnswers>(),
  /** 409 while no photos have been sent. */
  postKYCCheck: post('/kyc/check'),
  getKYCToken: get('/kyc/token').answers<{ token: string }>(),
  /** With `search`, `language`, `typeOnly` and `samplesOnly`. 404 when nothing matches. */
  getKYCOccupation: get('/kyc/occupations').answers<{ codes: OccupationCode[] }>(),
  /** With `text`, `language` and, for the members of a group, `groupId`. */
  findAddresses: get('/kyc/addresses').answers<{ items: AddressSearchItem[] }>(),
  /** With `language`, in which the province is named. */
  retrieveAddress: get('/kyc/addresses/:id').answers<KycAddress>(),
};
