/**
 * Checks a password for length, for an unaccented letter, and for a digit or listed symbol. The
 * dot matches no line break, so 'ab1' before a break counts as three characters.
 */
export const regexWith8Char = /^.{8,}/;
export const regexWithUpperLowerChar = /[A-Za-z]/;
export const regexWithNumberSymbol = /[0-9!@#$%^&*]/;
export const regexAll = /^(?=.*[A-Za-z])(?=.*[0-9!@#$%^&*]).{8,}/;

export const MAX_TEXT_LENGTH = 255;

export const PasswordCheckStatus = { ERROR: -1, CHECK_PENDING: 0, PASSED: 1 } as const;
export type PasswordCheckStatus = (typeof PasswordCheckStatus)[keyof typeof PasswordCheckStatus];

export interface PasswordChecks {
  is8CharStatus: PasswordCheckStatus;
  isUpperLowerCharStatus: PasswordCheckStatus;
  isNumberSymbolCharStatus: PasswordCheckStatus;
}

export const cleanPassword = (text: string) => text.replaceAll(' ', '').slice(0, MAX_TEXT_LENGTH);

/**
 * `unmet` is the status given to a rule that fails, so the caller decides what a gap means.
 * 'abcdefgh' with `ERROR` gives 1, 1 and -1.
 */
export function checkPassword(text: string, unmet: PasswordCheckStatus): PasswordChecks {
  const check = (rule: RegExp) => (rule.test(text) ? PasswordCheckStatus.PASSED : unmet);
  return {
    is8CharStatus: check(regexWith8Char),
    isUpperLowerCharStatus: check(regexWithUpperLowerChar),
    isNumberSymbolCharStatus: check(regexWithNumberSymbol),
  };
}

/**
 * Two empty fields are not a match.
 */
export const checkPasswordMatch = (a: string, b: string) => a !== '' && a === b;

/** Stricter than the rules: the line under a confirmation speaks only of a password like this. */
export const isStrongPassword = (text: string) =>
  text.length >= 11 && [/[a-z]/, /[A-Z]/, /[0-9]/, /[!@#$%^&*]/].every((kind) => kind.test(text));
