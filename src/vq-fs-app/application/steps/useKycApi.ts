/*
 * Reads the applicant's records through the shared query client, so that calls close together
 * share one answer. `getApplicationStatus` rejects when its read fails. The other reads turn a
 * failure into `undefined`, and their callers must expect that.
 */
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted, type FsAnswer, statusOf } from '../../api/answers';
import { getAccountsNoFilter } from '../../api/banking/accounts';
import { getApplication } from '../../api/customer/applications';
import { getConsent } from '../../api/customer/consent';
import { getCustomer } from '../../api/customer/customer';
import type { AccountType } from '../../api/table/banking/accounts';
import { QueryKeys, queryClient } from '../../contexts/queryClient';
import { getKYCApplication } from '../model/kycApi';

const FRESH_MS = 100;
const KYC_FRESH_MS = 3000;

/**
 * The answer is wrapped in an object because a query function must not resolve to `undefined`,
 * which is what a missing application gives. Callers therefore read `.data`.
 */
const readCached = <Data>(queryKey: string[], read: () => FsAnswer<Data>, staleTime = FRESH_MS) =>
  queryClient.fetchQuery({ queryKey, staleTime, queryFn: async () => ({ data: await accepted(read()) }) });

function orNothing(error: unknown) {
  // 404 only means that the applicant isn't a customer yet.
  if (statusOf(error) !== 404) logFsFailure('A status read failed')(error);
  return undefined;
}

/**
 * Created once for the module, so the functions keep their identity between renders.
 */
const cachedReads = {
  getApplicationStatus: (accountType: AccountType) =>
    readCached([QueryKeys.CreditApplication, accountType], () => getApplication(accountType)),
  getCustomerStatus: () => readCached([QueryKeys.Customer], getCustomer).catch(orNothing),
  /** The application record, not the status record of `getKYCStatus`. */
  getKycStatus: () => readCached([QueryKeys.Kyc], getKYCApplication, KYC_FRESH_MS).catch(orNothing),
  getConsentStatus: () => readCached([QueryKeys.Consent], getConsent).catch(orNothing),
  getAccountStatus: () => readCached([QueryKeys.Account], getAccountsNoFilter).catch(orNothing),
};

export const useKycApi = () => cachedReads;
