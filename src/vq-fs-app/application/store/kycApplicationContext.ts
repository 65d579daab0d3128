/*
 * Shares the application store and its `dispatch`, with short hooks for single members. A
 * component that uses one of them renders again whenever the context value changes, even if its
 * own member is the same.
 */
import { createContext, type Dispatch, use } from 'react';
import noop from '@/core/utils/noop';
import { SubAccountType } from '../../api/table/banking/accounts';
import { initialState, type KycApplicationAction, type KycApplicationStore } from './applicationStore';

interface KycApplicationContextValue {
  store: KycApplicationStore;
  dispatch: Dispatch<KycApplicationAction>;
}

/**
 * Used without a provider above: reads find an empty store and updates vanish without an error.
 */
export const KycApplicationContext = createContext<KycApplicationContextValue>({
  store: initialState,
  dispatch: noop,
});

export const useKycApplication = () => use(KycApplicationContext);

export const useCreditApplication = () => useKycApplication().store.creditApplication;

/**
 * Also gives unsecured while no application is loaded.
 */
export const useCreditApplicationSubAccountType = () =>
  useCreditApplication()?.subAccountType ?? SubAccountType.Unsecured;

export const useDepositApplication = () => useKycApplication().store.depositApplication;

export const useKYCAddress = () => useKycApplication().store.residentialAddress;

export const useKYCStatus = () => useKycApplication().store.kycStatus;
