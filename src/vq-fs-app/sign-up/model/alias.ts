/**
 * Checks and cleans usernames: one set of letters and digits feeds both patterns, so what
 * `rmNonEnglishFrenchNumChar` leaves, unless empty, passes `validateEnglishFrenchNumOnly`. Length
 * isn't tested by these rules.
 */
const LETTERS = 'A-Za-z0-9àâäæçèéêëîïôœùûüÀÂÄÆÇÈÉÊËÎÏÔŒÙÛÜ';
const ONLY_LETTERS = new RegExp(`^[${LETTERS}]+$`);
const OTHER_CHARACTERS = new RegExp(`[^${LETTERS}]`, 'g');

export const MIN_ALIAS_LENGTH = 3;
export const MAX_ALIAS_LENGTH = 20;

const textRules = {
  validateEnglishFrenchNumOnly: (text: string) => text.match(ONLY_LETTERS),
  rmNonEnglishFrenchNumChar: (text: string) => text.replace(OTHER_CHARACTERS, ''),
  // Finds five digits in a row: "ab12345" matches, "1234a5" doesn't.
  has5Digits: (text: string) => text.match(/\d{5}/),
};

export const useValidateTextInput = () => textRules;

export const AliasStateChecking = { Pending: 0, NotAllowed: 1, AlreadyExists: 2, Available: 3 } as const;
export type AliasStateChecking = (typeof AliasStateChecking)[keyof typeof AliasStateChecking];

export interface AliasCheck {
  state: AliasStateChecking;
  messageError?: string;
}

/**
 * A change that names just `state` keeps the earlier `messageError`.
 */
export const inputTextStateReducer = (check: AliasCheck, change: Partial<AliasCheck>) => ({
  ...check,
  ...change,
});
