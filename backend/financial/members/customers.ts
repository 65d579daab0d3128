/*
 * Reads, creates and changes the customer record kept on a bank user. All three endpoints answer
 * through `customerOf`, so they give the same shape, which leaves out the date of birth and the
 * previous address.
 */
import { type Customer, customerTable } from '../../../src/vq-fs-app/api/table/customer/customer.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { User } from '../frame/bank.ts';
import { found, requireAddress, requireText } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';

function customerOf({ customer, email }: User): Customer {
  const { firstName, lastName, currentAddress } = found(customer, 'customer');
  // Worked out anew from the current address each time, so a move into or out of "QC" shows in the
  // next answer.
  return { firstName, lastName, email, currentAddress, isQuebecUser: currentAddress.province === 'QC' };
}

export const customerEndpoints = serve(customerTable, {
  getCustomer: ({ user }) => customerOf(user),

  postCustomer({ user, body }) {
    if (user.customer) throw new BadRequest('Customer already exists.', 409);
    // The record is complete before it is assigned, so a refused field leaves no half-made
    // customer and the guest can post again.
    user.customer = {
      firstName: requireText(body.firstName, 'firstName'),
      lastName: requireText(body.lastName, 'lastName'),
      dob: requireText(body.dob, 'dob', /^\d{4}-\d\d-\d\d$/),
      currentAddress: requireAddress(body.currentAddress),
      previousAddress: body.previousAddress && requireAddress(body.previousAddress),
    };
    user.name = `${user.customer.firstName} ${user.customer.lastName}`;
    return customerOf(user);
  },

  patchCustomer({ user, body }) {
    const customer = found(user.customer, 'customer');
    // Other members of the body are ignored; without an address the customer is answered
    // unchanged.
    if (body.currentAddress) customer.currentAddress = requireAddress(body.currentAddress);
    return customerOf(user);
  },
});
