/*
 * Turns a transfer into the body for the server and a function that sends it once given a request
 * id. Amounts go through cents to monetary values, and people become recipient ids. A single
 * request has one body and a split an array of them, both for the same call; sending money uses
 * another call, which takes its recipients as a list.
 */
import { postRequest, postTransaction } from '../../../api/banking/p2p';
import { convertDollarsToCents, monetaryValueFromNumber } from '../../../format/money';
import type { ContactData } from '../people/contactData';
import { getRecipientId } from '../people/recipients';
import { shareCents } from '../split/shares';
import type { TransferKind } from '../transfers/transferKinds';

export interface SinglePayload {
  transferType: TransferKind;
  /** Dollars, with a point. */
  amount: string;
  contact: ContactData;
  message: string;
}

interface SplitPayload {
  transferType: 'Split';
  /** Without the guest. */
  contact: ContactData[];
  message: string;
}

export type TransactionPayload = SinglePayload | SplitPayload;

/** Participants without a share get no request. */
export const payersOf = (participants: ContactData[]) =>
  participants.filter((person) => shareCents(person) > 0);

const requestOf = (cents: number, memo: string, person: ContactData) => ({
  amount: monetaryValueFromNumber(cents),
  memo,
  recipient: getRecipientId(person),
});

/**
 * The shared type parameter keeps a body from being paired with a call that expects another shape.
 * The call sends the same object that is returned as `payload`.
 */
const paired = <Body, Answer>(payload: Body, call: (body: Body, requestId: string) => Answer) => ({
  payload,
  endpoint: (requestId: string) => call(payload, requestId),
});

/** The body that the server gets for a transfer, and the call that sends it. */
export function getTransactionPayloadAndEndpoint(transaction: TransactionPayload) {
  const memo = transaction.message;
  if (transaction.transferType === 'Split') {
    // Shares of zero are filtered out first, so a split in which nobody has a share gives an empty
    // array.
    const requests = payersOf(transaction.contact).map((person) =>
      requestOf(shareCents(person), memo, person),
    );
    return paired(requests, postRequest);
  }
  const request = requestOf(convertDollarsToCents(transaction.amount), memo, transaction.contact);
  if (transaction.transferType === 'Request') return paired(request, postRequest);
  // Reached by whatever is neither a split nor a request, so a further transfer kind would be sent
  // as a payment unless it gets its own branch.
  return paired({ amount: request.amount, memo, recipients: [request.recipient] }, postTransaction);
}
