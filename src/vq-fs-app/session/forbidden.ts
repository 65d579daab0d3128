import { parseStringifiedJSON } from '@/core/utils/encoding';
import { CreditAccountStatus, CustomerAccAccessFlags } from '../api/table/banking/accountStatus';

/** The device's entry for the credit status that a refusal last named. */
export const CLOSED_CREDIT_FLAG = 'closedCreditFlag';

export type Refusal = { kind: 'frozen' } | { kind: 'creditStatus'; status: string } | { kind: 'plain' };

interface ForbiddenBody {
  isAllowedFlag?: unknown;
  customerFlag?: unknown;
  accountFlag?: unknown;
}

function readBody(data: unknown): ForbiddenBody {
  // For a download the error's body arrives as bytes.
  const body =
    data instanceof ArrayBuffer ? String.fromCharCode(...new Uint8Array(data).slice(0, 1000)) : data;
  return (typeof body === 'string' ? parseStringifiedJSON({ value: body }) : body) ?? {};
}

/** What a 403 asks of the mini-app; nothing for any other answer. */
export function readRefusal(response: { status: number; data: unknown } | undefined): Refusal | undefined {
  if (response?.status !== 403) return undefined;
  const { isAllowedFlag, customerFlag, accountFlag } = readBody(response.data);
  if (isAllowedFlag !== false) return { kind: 'plain' };
  if (Object.values(CustomerAccAccessFlags).some((flag) => flag === customerFlag)) return { kind: 'frozen' };
  const status = Object.values(CreditAccountStatus).find((known) => known === accountFlag);
  return status ? { kind: 'creditStatus', status } : { kind: 'plain' };
}
