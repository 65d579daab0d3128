/*
 * Holds the repeated password and whether it matches the first. The caller passes the first one in
 * with each change, so if that changes later, the match must be checked again.
 */
import { useState } from 'react';
import { checkPasswordMatch, cleanPassword } from './model/passwordRules';

export function useMatchPassword() {
  const [confirmPassword, setConfirmPassword] = useState('');
  const [isShowMatch, setIsShowMatch] = useState(false);

  const onConfirmPasswordChange = (text: string, password: string) => {
    const cleaned = cleanPassword(text);
    setIsShowMatch(checkPasswordMatch(cleaned, password));
    setConfirmPassword(cleaned);
  };

  return { confirmPassword, isShowMatch, setIsShowMatch, onConfirmPasswordChange, checkPasswordMatch };
}
