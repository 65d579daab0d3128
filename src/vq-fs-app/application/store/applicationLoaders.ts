/*
 * Gives hooks that read a record from the back end and put it into the application store. A
 * failure is logged and not passed on, so a caller can't tell from the promise whether the read
 * succeeded.
 */
import { useCallback } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted, type FsAnswer } from '../../api/answers';
import { getCreditApplication, getDepositApplication } from '../../api/customer/applications';
import { getKYCStatus } from '../model/kycApi';
import {
  type KycApplicationAction,
  updateCreditApplicationDetails,
  updateDepositApplicationDetails,
  updateKycStatus,
} from './applicationStore';
import { useKycApplication } from './kycApplicationContext';

/** After a failed read, the store keeps its last good record. */
function useLoader<Data>(
  read: () => FsAnswer<Data | undefined>,
  update: (data?: Data) => KycApplicationAction,
) {
  const { dispatch } = useKycApplication();
  // The callback keeps its identity because `read` and `update` are functions of their modules. An
  // inline function would renew it on each render.
  return useCallback(
    () =>
      accepted(read())
        .then((data) => dispatch(update(data || undefined)))
        .catch(logFsFailure('The application was not loaded')),
    [read, update, dispatch],
  );
}

export const useFetchCreditApplication = () => ({
  fetchCreditApplication: useLoader(getCreditApplication, updateCreditApplicationDetails),
});

export const useFetchDepositApplication = () => ({
  fetchDepositApplication: useLoader(getDepositApplication, updateDepositApplicationDetails),
});

/**
 * The reducer merges this record, so an empty answer keeps the held status. For the two
 * applications it removes the held one.
 */
export const useFetchKYCStatus = () => ({ fetchKYCStatus: useLoader(getKYCStatus, updateKycStatus) });
