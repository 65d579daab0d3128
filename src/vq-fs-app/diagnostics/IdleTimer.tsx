/*
 * Starts the idle timeout for the current user with a typed time.
 */
import { useState } from 'react';
import { TextInput } from '@/vq-design-system/src';
import { Button } from '../components/controls/Button';
import { useUser } from '../contexts/userContext';
import { useIdleTimeout } from '../session/useIdleTimeout';

export function IdleTimer() {
  const { vqCognitoUser } = useUser();
  const { startTimer } = useIdleTimeout();
  // Kept as text while typing and converted on the press. "5000" gives 5000; an empty field or
  // "abc" gives 0, which logs the user out at once.
  const [text, setText] = useState('');
  return (
    <>
      <TextInput
        value={text}
        onChangeText={setText}
        placeholder="Input time"
        accessibilityLabel="Input time"
        keyboardType="numeric"
        autoCapitalize="none"
      />
      <Button onPress={() => startTimer(Number(text) || 0, vqCognitoUser)}>Start idle timer</Button>
    </>
  );
}
