/*
 * Sends the answer for support access through `call`, as the request body.
 */
import { call } from '../call';
import { type SupportAccessAnswer, supportTable } from '../table/customer/support';

export const verifyIVR = (body: SupportAccessAnswer) => call(supportTable.verifyIVR, { body });
