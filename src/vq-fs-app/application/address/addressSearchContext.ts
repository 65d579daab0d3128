/*
 * Defines the state and actions of one address search and the context through which the sheet's
 * parts share them. The provider fills the context from its state, and components read it with the
 * hook at the end. Without a provider they get an idle search whose actions do nothing.
 */
import { createContext, use } from 'react';
import noop from '@/core/utils/noop';
import type { AddressSearchItem } from '../../api/table/customer/kyc';
import type { Language } from '../../copy/copy';
import type { KycAddress } from '../model/kycAddress';

export interface AddressSearchState {
  searchValue: string;
  /** The results of the search, then those of each group that was opened. The last list is shown. */
  lists: AddressSearchItem[][];
  selectedId?: string;
  /** The selected result in full. */
  address?: KycAddress;
  /**
   * Already true during the typing pause, before a request has left.
   */
  isLoading: boolean;
  hasFailed: boolean;
}

export interface AddressSearch extends AddressSearchState {
  isValid: boolean;
  /**
   * True while a group's members are shown, that is, with more than one list.
   */
  isSublist: boolean;
  search(text: string, language: Language): void;
  openGroup(text: string, groupId: string, language: Language): void;
  select(id: string, language: Language): void;
  onBackPress(): void;
  reset(): void;
}

/**
 * Leaves out `selectedId` and `address`, so a state built from it has no selection.
 */
export const noSearch: AddressSearchState = {
  searchValue: '',
  lists: [],
  isLoading: false,
  hasFailed: false,
};

export const AddressSearchContext = createContext<AddressSearch>({
  ...noSearch,
  isValid: false,
  isSublist: false,
  search: noop,
  openGroup: noop,
  select: noop,
  onBackPress: noop,
  reset: noop,
});

export const useAddressSearch = () => use(AddressSearchContext);
