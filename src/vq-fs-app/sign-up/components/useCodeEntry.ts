/*
 * Keeps a one-time code and its fault, and runs the caller's `check` and `resend` around them.
 * `submit` leads to `onAccepted` or to `refuse`, which sorts a refused code from other failures.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useToast } from '../../components/controls/useToast';
import { getCopy } from '../../copy/copy';
import { getCodeRefusal } from '../model/codeRefusal';
import { isCodeComplete } from './DigitsCodeInput';

interface CodeEntry {
  /** Rejects when the code isn't taken. */
  check: (code: string) => Promise<unknown>;
  resend: () => Promise<unknown>;
  onAccepted: () => unknown;
  presetCode?: string;
}

/** The state behind a `DigitsCodeInput`, whose props are `entry`. */
export function useCodeEntry({ check, resend, onAccepted, presetCode = '' }: CodeEntry) {
  const { digitsCodeInput: copy, Global } = getCopy();
  const toast = useToast();
  const [digitsCode, setDigitsCode] = useState(presetCode);
  /** Without a message, the code is merely incomplete. */
  const [fault, setFault] = useState<{ message?: string }>();

  // A known refusal is shown at the boxes. Any other failure says nothing about the code, so it is
  // logged and shown as a toast, and the digits stay for another try.
  const refuse = (error: unknown) => {
    const refusal = getCodeRefusal(error);
    if (refusal) return setFault({ message: copy[refusal] });
    logFsFailure('A code was not checked')(error);
    toast.caution({ message: Global.Error.badConnection });
  };

  const [submit, isBusy] = useBusyAction(() => {
    Keyboard.dismiss();
    // `refuse` is the second argument of `then`, not a `catch`, so a failure in `onAccepted` isn't
    // mistaken for a refused code.
    return check(digitsCode).then(onAccepted, refuse);
  });

  const handleResendCode = () =>
    resend().then(
      () => {
        // Digits of the old code are dropped once a new one is sent. The fault goes too, or the
        // emptied boxes would still be marked. If sending fails, both stay.
        setDigitsCode('');
        setFault(undefined);
        toast.success({ message: copy.codeSent });
      },
      (error) => {
        logFsFailure('No new code was sent', 'warn')(error);
        toast.caution({ message: copy[getCodeRefusal(error) ?? 'codeNotSent'] });
      },
    );

  const entry = {
    digitsCode,
    setDigitsCode,
    isInvalid: fault !== undefined,
    // Replaces the whole fault, so editing a refused code also drops its message.
    setIsInvalid: (isInvalid: boolean) => setFault(isInvalid ? {} : undefined),
    invalidMessage: fault?.message,
    handleResendCode,
  };
  return { entry, submit, canSubmit: isCodeComplete(digitsCode), isBusy };
}
