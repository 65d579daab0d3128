/** Of every seeded guest who has signed up. */
export const SEEDED_PASSWORD = 'warm-scone-42';

export const MONEY_GUESTS = {
  /** An everyday account and a credit card. */
  robin: 'robin@example.com',
  /** Lives in Quebec and has an everyday account: someone to send money to. */
  camille: 'camille@example.com',
  /** Has signed up, and applied for nothing yet. */
  taylor: 'taylor@example.com',
  /** A secured credit card, whose plastic is still in the mail. */
  sasha: 'sasha@example.com',
  /** Refused wherever the bank is asked. */
  frankie: 'frankie@example.com',
  /** Known to the chain, but not to the bank. */
  morgan: 'morgan@example.com',
} as const;
