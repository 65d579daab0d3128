/**
 * Holds the status strings of credit and deposit accounts, each set as a constant object and a
 * union type of the same name. The sets differ: only credit accounts can be `PENDING`, only
 * deposit accounts `SUSPENDED`.
 */
export const CreditAccountStatus = { Pending: 'PENDING', Open: 'OPEN', Closed: 'CLOSED' } as const;
export type CreditAccountStatus = (typeof CreditAccountStatus)[keyof typeof CreditAccountStatus];

export const DepositAccountStatus = { Open: 'OPEN', Suspended: 'SUSPENDED', Closed: 'CLOSED' } as const;
export type DepositAccountStatus = (typeof DepositAccountStatus)[keyof typeof DepositAccountStatus];

/**
 * Can be read both ways: `FROZEN` gives 0, and 0 gives 'FROZEN'.
 */
export const CustomerAccAccessFlags = { FROZEN: 0, 0: 'FROZEN' } as const;
