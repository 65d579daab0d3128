/*
 * Reads, creates and changes the customer, and links an external banking partner, through `call`.
 */
import { call } from '../call';
import { bankLinkTable } from '../table/banking/bankLink';
import { type CustomerChanges, customerTable, type NewCustomer } from '../table/customer/customer';

export const getCustomer = () => call(customerTable.getCustomer);

export const postCustomer = (body: NewCustomer) => call(customerTable.postCustomer, { body });

export const patchCustomer = (body: CustomerChanges) => call(customerTable.patchCustomer, { body });

/**
 * Sends the same request as `patchCustomer`; only the type is stricter, since no top-level member
 * may be left out.
 */
export const patchCustomerAddress = (body: Required<CustomerChanges>) => patchCustomer(body);

export const postLinkExternalBankingPartner = (body: { id: string; token: string }) =>
  call(bankLinkTable.postLinkExternalBankingPartner, { body });
