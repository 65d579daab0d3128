/*
 * Keeps a new password together with the result of each rule, both taken from the same cleaned
 * text. The overall pass is worked out from the stored password at each render, not from the
 * single results.
 */
import { useState } from 'react';
import { checkPassword, cleanPassword, PasswordCheckStatus, regexAll } from './model/passwordRules';

/** A new password, and how it stands against each rule. */
export function useValidatePassword() {
  const [password, setPassword] = useState('');
  const [checks, setChecks] = useState(() => checkPassword('', PasswordCheckStatus.CHECK_PENDING));

  // The caller chooses how an unmet rule is shown. While the guest types it is pending.
  const validatePassword = (unmet: PasswordCheckStatus, text: string) =>
    setChecks(checkPassword(text, unmet));
  const onPasswordChange = (text: string) => {
    const cleaned = cleanPassword(text);
    validatePassword(PasswordCheckStatus.CHECK_PENDING, cleaned);
    setPassword(cleaned);
  };

  return {
    password,
    validatePasswordContents: checks,
    isAllValidationPass: regexAll.test(password),
    validatePassword,
    onPasswordChange,
  };
}
