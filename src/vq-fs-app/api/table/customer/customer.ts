/*
 * Describes the customer record and the requests that read, create and change it. Each of them
 * answers with the whole `Customer`, so the caller can show the result without reading it again.
 */
import { get, patch, post } from '../endpoint.ts';

/**
 * Can be read both ways: `FROZEN` gives 2, and 2 gives 'FROZEN'. `Object.values` therefore returns
 * six entries, names and numbers mixed.
 */
export const CustomerStatus = {
  ACTIVE: 0,
  INACTIVE: 1,
  FROZEN: 2,
  0: 'ACTIVE',
  1: 'INACTIVE',
  2: 'FROZEN',
} as const;

export interface PostalAddress {
  buildingNumber: string;
  street: string;
  unitNumber?: string;
  city: string;
  /** Two letters. */
  province: string;
  postalCode: string;
  country?: string;
  moveInTimeFrame?: string;
}

export interface Customer {
  firstName: string;
  lastName: string;
  email: string;
  isQuebecUser: boolean;
  currentAddress?: PostalAddress;
}

/** Forms may lack a field; the server refuses an address that isn't whole. */
type AddressEntry = Partial<PostalAddress>;

export interface NewCustomer {
  firstName?: string;
  lastName?: string;
  /** The date alone: 1990-04-12. */
  dob?: string;
  currentAddress?: AddressEntry;
  previousAddress?: AddressEntry;
  language?: string;
}

/**
 * Narrower than `NewCustomer`: name, birthday and language can't be changed through this type.
 */
export interface CustomerChanges {
  currentAddress?: AddressEntry;
}

export const customerTable = {
  getCustomer: get('/customer').answers<Customer>(),
  postCustomer: post('/customer').takes<NewCustomer>().answers<Customer>(),
  patchCustomer: patch('/customer').takes<CustomerChanges>().answers<Customer>(),
};
