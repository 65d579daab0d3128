/*
 * Loads both applications and the KYC status as one cached result and lets components read it.
 * `fetch` fills the cache, and the hook only observes it, so each user of the hook sees the same
 * load, failure and data.
 */
import { useQuery } from '@tanstack/react-query';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getCreditApplication, getDepositApplication } from '../../api/customer/applications';
import type { Application } from '../../api/table/customer/applications';
import type { KycStatus } from '../../api/table/customer/kyc';
import { QueryKeys, queryClient } from '../../contexts/queryClient';
import { getKYCStatus } from '../model/kycApi';

export interface ProductSelectionData {
  creditApplication?: Application;
  depositApplication?: Application;
  kycStatus?: KycStatus;
}

/**
 * Within one second of a load, another `fetch` is answered from the cache without new requests.
 */
const query = {
  queryKey: [QueryKeys.ProductSelection],
  staleTime: 1000,
  async queryFn(): Promise<ProductSelectionData> {
    // One failed read fails the whole load, so the three parts are never mixed from different
    // loads.
    const [credit, deposit, kycStatus] = await Promise.all([
      accepted(getCreditApplication()),
      accepted(getDepositApplication()),
      accepted(getKYCStatus()),
    ]);
    // An empty answer, such as null, becomes undefined, which the rules read as no application.
    return { creditApplication: credit || undefined, depositApplication: deposit || undefined, kycStatus };
  },
};

/**
 * A shared constant keeps the same identity across renders while there is no data.
 */
const NOT_LOADED: ProductSelectionData = {};

function fetch() {
  queryClient.fetchQuery(query).catch(logFsFailure('The products were not loaded'));
}

/** Reads the cached data, which all callers share. It is loaded only on request. */
export function useProductSelectionData() {
  // With `enabled: false` mounting a component starts no request. After a failed reload the
  // earlier data remains, so `isReady` and `hasFailed` can both be true.
  const { data, isError, isFetching } = useQuery({ ...query, enabled: false });
  return {
    productSelectionData: data ?? NOT_LOADED,
    isReady: data !== undefined,
    hasFailed: isError && !isFetching,
    fetch,
  };
}
