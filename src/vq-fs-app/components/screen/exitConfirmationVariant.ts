/**
 * The situations in which leaving is confirmed; each string can select its own text in the exit
 * sheet.
 */
export const ExitConfirmationVariant = {
  Exit: 'exit',
  Decline: 'decline',
  Reissue: 'reissue',
  General: 'general',
  CreditLimit: 'creditLimit',
  Agreements: 'agreements',
  SecurityDeposit: 'securityDeposit',
  DeclineDeposit: 'declineDeposit',
} as const;

export type ExitConfirmationVariant = (typeof ExitConfirmationVariant)[keyof typeof ExitConfirmationVariant];
