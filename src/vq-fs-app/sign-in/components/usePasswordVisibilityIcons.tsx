/*
 * Keeps one password field's shown-or-hidden state, hidden at first, and gives the caller the
 * button that flips it.
 */
import { useState } from 'react';
import { Icons, Pressable } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';

function IconVisible({ isShow, onPress }: { isShow: boolean; onPress: () => void }) {
  const copy = getCopy().newPasswordInput;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isShow ? copy.hidePassword : copy.showPassword}
      onPress={onPress}
      size={44}
      mr={-8}
      alignItems="center"
      justifyContent="center"
    >
      {isShow ? <Icons.VisibilityOn /> : <Icons.VisibilityOff />}
    </Pressable>
  );
}

export function usePasswordVisibilityIcons() {
  const [showPassword, setShowPassword] = useState(false);
  // `IconVisible` is a component from module level, so it stays the same between renders and React
  // doesn't remount the button.
  return { showPassword, passwordVisibilityHandler: () => setShowPassword(!showPassword), IconVisible };
}
