/*
 * Takes a one-time code in six boxes and offers to send another. The code and its validity belong
 * to the caller: `store` reports both on a change, typed or pasted. The pause between two resends
 * is kept locally in `ResendLine`, which swaps the link for a countdown while it lasts.
 */
import { useEffect, useState } from 'react';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { Text, Verification, VStack } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';
import { TextLink } from '../../components/controls/TextLink';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useKeyboardShow } from '../../sign-in/useKeyboardShow';

const CODE_LENGTH = 6;
const RESEND_PAUSE_SECONDS = 30;

/**
 * Counts digits, not characters: "12 456" fills five boxes of six and is incomplete.
 */
export const isCodeComplete = (code: string) => sanitizeNumber(code).length >= CODE_LENGTH;

function ResendLine({ onResend }: { onResend: () => void }) {
  const copy = getCopy().digitsCodeInput;
  // The full pause shows for two seconds, so the link is back after 31.
  const [ticksLeft, setTicksLeft] = useState(0);
  const isPaused = ticksLeft > 0;
  // Depends on `isPaused` rather than on the count, so a single interval serves the whole pause.
  // The updater form is needed because the callback would otherwise keep seeing the first count.
  // At zero `isPaused` turns false and the cleanup stops the timer.
  useEffect(() => {
    if (!isPaused) return;
    const timer = setInterval(() => setTicksLeft((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [isPaused]);

  // The pause starts with the tap and doesn't wait for the outcome, so a failed resend also has to
  // sit it out.
  const resend = () => {
    setTicksLeft(RESEND_PAUSE_SECONDS + 1);
    onResend();
  };

  return (
    <Text variant="bodyMd">
      {copy.didNotReceive}{' '}
      {isPaused ? (
        <Text testID={getTestID('ResendCode Text')} variant="bodyMd" color="secondary_2">
          {`${copy.resendUnavailableFor} ${Math.min(ticksLeft, RESEND_PAUSE_SECONDS)} ${copy.seconds}`}
        </Text>
      ) : (
        <TextLink testID={getTestID('ResendCode Input')} onPress={resend}>
          {copy.resendCode}
        </TextLink>
      )}
    </Text>
  );
}

interface DigitsCodeInputProps {
  /** A digit or a blank for each box. */
  digitsCode: string;
  setDigitsCode: (code: string) => void;
  isInvalid: boolean;
  setIsInvalid: (isInvalid: boolean) => void;
  /** Why a code was refused, where the caller knows. */
  invalidMessage?: string;
  handleResendCode: () => void;
  isLineVisible?: boolean;
  /**
   * Without this handler the line about a wrong number is left out.
   */
  handleUpdatePhoneNumber?: () => void;
}

export function DigitsCodeInput({
  digitsCode,
  setDigitsCode,
  isInvalid,
  setIsInvalid,
  invalidMessage,
  handleResendCode,
  isLineVisible,
  handleUpdatePhoneNumber,
}: DigitsCodeInputProps) {
  const copy = getCopy().digitsCodeInput;
  const { isKeyboardVisible } = useKeyboardShow();
  // `store` marks a code invalid from its first digit until it is complete, so the error is held
  // back while the keyboard is up.
  const showsError = isInvalid && !isKeyboardVisible;

  // Typed text arrives with blanks for non-digits, which keeps the other digits in their boxes:
  // "12-456" becomes "12 456". Pasted text is closed up to "12456". Both are still incomplete and
  // so invalid, while a sixth digit clears the fault, including an earlier refusal.
  const store = (code: string) => {
    setDigitsCode(code);
    setIsInvalid(!isCodeComplete(code));
  };

  return (
    <VStack space="4">
      <VStack space="2">
        <Text testID={getTestID('title')} variant="labelS">
          {copy.enterCode}
        </Text>
        <Verification
          emptyLabel={copy.emptyBox}
          testID={getTestID('verification')}
          length={CODE_LENGTH}
          keyboardType="numeric"
          value={digitsCode}
          isInvalid={showsError}
          onChange={(text) => store(text.replace(/\D/g, ' '))}
          onPaste={(text) => store(sanitizeNumber(text))}
        />
        {showsError && (
          <Text testID={getTestID('invalidMessage')} variant="bodyS" color="error" accessibilityRole="alert">
            {invalidMessage ?? copy.checkCode}
          </Text>
        )}
      </VStack>
      <ResendLine onResend={handleResendCode} />
      {isLineVisible && <Line marginY="0" />}
      {handleUpdatePhoneNumber && (
        <Text testID={getTestID('PhoneNumberText')} variant="bodyMd">
          {copy.checkNumber}{' '}
          <TextLink testID={getTestID('UpdatePhone Input')} onPress={handleUpdatePhoneNumber}>
            {copy.editNumber}
          </TextLink>
        </Text>
      )}
    </VStack>
  );
}
