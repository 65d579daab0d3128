import type { ReactNode } from 'react';
import { Text, theme } from '@/universal-components';

interface MessageState {
  $disabled?: boolean;
  $hasError?: boolean;
}

function messageColor({ $disabled, $hasError }: MessageState) {
  if ($disabled) return theme.token('text-disabled');
  return theme.token($hasError ? 'text-error' : 'text-default');
}

export const InputMessageText = Text.withConfig<MessageState>(({ $disabled, $hasError }) => ({
  pt: '2',
  fontSize: 'sm',
  textAlign: 'left',
  color: messageColor({ $disabled, $hasError }),
}));

interface InputMessageProps {
  /** Ties the message to its group of inputs. */
  id?: string;
  disabled?: boolean;
  hasError?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** The line under a group of inputs. It takes no room while it has nothing to say. */
export const InputMessage = ({ id, disabled, hasError, testID, children }: InputMessageProps) => (
  <InputMessageText
    nativeID={id}
    testID={testID}
    accessibilityLiveRegion="polite"
    $disabled={disabled}
    $hasError={hasError}
    display={children ? 'flex' : 'none'}
  >
    {children}
  </InputMessageText>
);
