/*
 * Defines the data an application gathers on the phone and the reducer that changes it. Components
 * dispatch what the `update…` functions return, and the reducer answers with a new store. Personal
 * details, address and KYC status are merged field by field, while the applications, the check
 * status and the tax information are replaced as a whole.
 */
import type { Application } from '../../api/table/customer/applications';
import type { KycStatus } from '../../api/table/customer/kyc';
import type { ReasonsForNotHavingTin } from '../model/applicationEnums';
import type { ResidentialAddress } from '../model/kycAddress';

export interface AboutYourself {
  firstName: string;
  lastName: string;
  /** A date and a time; the part before "T" is the date of birth. */
  dob: string;
}

/**
 * All fields are optional, so an empty update is valid and clears the earlier answers.
 */
export interface TaxInformation {
  sin?: string;
  taxOutsideCa?: boolean;
  taxCountry?: string;
  tinExists?: boolean;
  tin?: string;
  tinNotPresentReason?: ReasonsForNotHavingTin;
}

/** Kept in memory only, so that no personal data is stored on the phone. */
export interface KycApplicationStore {
  /**
   * Missing until the first update. The step machine counts what is held here towards the
   * completed steps.
   */
  tellUsAboutYourSelf?: AboutYourself;
  residentialAddress?: ResidentialAddress;
  creditApplication?: Application;
  depositApplication?: Application;
  /**
   * Partial because an update without a record turns a missing status into an empty object.
   */
  kycStatus?: Partial<KycStatus>;
  /**
   * Set when the server-driven navigation finds an unsecured card softly approved.
   */
  creditApplicationStatus?: { isPostWaterfallCheckCompleted?: boolean };
  taxInformation?: TaxInformation;
}

/**
 * Also the default of the context. The reducer copies instead of changing it, so it stays empty.
 */
export const initialState: KycApplicationStore = {};

/**
 * `as const` keeps each value a literal type, which the reducer needs to tell the actions apart.
 */
export const KycApplicationEnum = {
  UpdateTellUsAboutYourself: 'UpdateTellUsAboutYourself',
  UpdateResidentialAddress: 'UpdateResidentialAddress',
  updateCreditApplication: 'UpdateCreditApplication',
  updateDepositApplication: 'UpdateDepositApplication',
  updateKYCStatus: 'UpdateKYCStatus',
  updateCreditApplicationStatus: 'UpdateCreditApplicationStatus',
  updateTaxInformation: 'UpdateTaxInformation',
} as const;

/**
 * Spreading `undefined` gives an empty object, so a call without fields merges nothing and the
 * held answers stay.
 */
export const updateTellUsAboutYourself = (fields?: Partial<AboutYourself>) => ({
  type: KycApplicationEnum.UpdateTellUsAboutYourself,
  payload: { ...fields },
});

export const updateResidentialAddress = (fields?: Partial<ResidentialAddress>) => ({
  type: KycApplicationEnum.UpdateResidentialAddress,
  payload: { ...fields },
});

export const updateKycStatus = (record?: KycStatus) => ({
  type: KycApplicationEnum.updateKYCStatus,
  payload: { ...record },
});

export const updateApplicationStatus = (fields?: KycApplicationStore['creditApplicationStatus']) => ({
  type: KycApplicationEnum.updateCreditApplicationStatus,
  payload: { ...fields },
});

export const updateTaxInformation = (fields?: TaxInformation) => ({
  type: KycApplicationEnum.updateTaxInformation,
  payload: { ...fields },
});

/**
 * The payload is passed on as it is, not spread, so that `undefined` can reach the reducer and
 * remove the application.
 */
export const updateCreditApplicationDetails = (payload?: Application) => ({
  type: KycApplicationEnum.updateCreditApplication,
  payload,
});

export const updateDepositApplicationDetails = (payload?: Application) => ({
  type: KycApplicationEnum.updateDepositApplication,
  payload,
});

/**
 * Derived from the functions above, so payload types follow them. A new one must be added here
 * before its action can be dispatched.
 */
export type KycApplicationAction = ReturnType<
  | typeof updateTellUsAboutYourself
  | typeof updateResidentialAddress
  | typeof updateKycStatus
  | typeof updateApplicationStatus
  | typeof updateTaxInformation
  | typeof updateCreditApplicationDetails
  | typeof updateDepositApplicationDetails
>;

/** The cast is safe because a step's first update contains all fields. Only later ones are partial. */
const merge = <Member>(held: Member | undefined, fields: Partial<Member>) =>
  ({ ...held, ...fields }) as Member;

/**
 * `type` and `payload` are taken from one union, so each case also narrows the payload to its own
 * type.
 */
export function kycApplicationReducer(
  store: KycApplicationStore,
  { type, payload }: KycApplicationAction,
): KycApplicationStore {
  switch (type) {
    case KycApplicationEnum.UpdateTellUsAboutYourself:
      // Held names "Ann" and "Lee" with an update of only `lastName: "Roy"` give "Ann" and "Roy".
      // A field that is present but `undefined` does overwrite.
      return { ...store, tellUsAboutYourSelf: merge(store.tellUsAboutYourSelf, payload) };
    case KycApplicationEnum.UpdateResidentialAddress:
      return { ...store, residentialAddress: merge(store.residentialAddress, payload) };
    case KycApplicationEnum.updateKYCStatus:
      return { ...store, kycStatus: merge(store.kycStatus, payload) };
    case KycApplicationEnum.updateCreditApplication:
      // Replaced and not merged, so no field of an earlier application survives.
      return { ...store, creditApplication: payload };
    case KycApplicationEnum.updateDepositApplication:
      return { ...store, depositApplication: payload };
    case KycApplicationEnum.updateCreditApplicationStatus:
      // An update without fields stores an empty object, which resets the check to not completed.
      return { ...store, creditApplicationStatus: payload };
    case KycApplicationEnum.updateTaxInformation:
      // Replaced, so that a number or reason from an earlier answer does not remain beside the new
      // ones.
      return { ...store, taxInformation: payload };
    // Returning the same object lets React see that nothing has changed.
    default:
      return store;
  }
}
