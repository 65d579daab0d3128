import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { useAuthContext } from '@/identity/authContext';
import { getStoredOtpCredentials } from '@/identity/otpCredentials';
import { Box } from '@/universal-components';
import { AskForCode } from './AskForCode';
import { explainCodeRefusal } from './codeRefusal';
import {
  CodeSentText,
  ErrorMessage,
  PressableTextWrapper,
  SentEmailText,
  SentNotice,
  TransformedHeadline,
} from './confirmOtpParts';
import { OtpForm } from './OtpForm';
import { useResendOtp } from './useResendOtp';
import { useSendNewOtp } from './useSendNewOtp';

interface ConfirmOtpProps {
  /** Told whenever the view gets busy or idle. */
  emitLoading?: (isLoading: boolean) => void;
  /** Leads back to where the guest gave the address. */
  onChangeAddress?: () => void;
}

/** Takes the code that the guest was sent, and helps when it doesn't arrive or isn't taken. */
export function ConfirmOtp({ emitLoading, onChangeAddress }: ConfirmOtpProps) {
  const { formatMessage } = useIntl();
  const { validateOtpCode, setOtpAuthError } = useAuthContext();
  const [isChecking, setIsChecking] = useState(false);
  /** With each, the entry and the wait begin anew. */
  const [codesAskedFor, setCodesAskedFor] = useState(0);
  const [otpValidationError, setOtpValidationError] = useState<string | null>(null);
  const [resendOrSendNewOtpError, setResendOrSendNewOtpError] = useState<string | null>(null);
  const [showHasSentResentOtpMessage, setShowHasSentResentOtpMessage] = useState(false);
  const [showHasSentNewOtpMessage, setShowHasSentNewOtpMessage] = useState(false);
  const [showSendNewOtpForm, setShowSendNewOtpForm] = useState(false);

  const shared = { setOtpValidationError, setResendOrSendNewOtpError, setShowSendNewOtpForm };
  const resend = useResendOtp({ ...shared, setShowHasSentResentOtpMessage, sendSameOtpCodeOnce: true });
  const sendNew = useSendNewOtp({ ...shared, setShowHasSentNewOtpMessage, setOtpAuthError });

  const clearMessages = () => {
    setOtpValidationError(null);
    setResendOrSendNewOtpError(null);
    setShowHasSentResentOtpMessage(false);
    setShowHasSentNewOtpMessage(false);
  };

  const checkCode = async (otpCode: string) => {
    clearMessages();
    setIsChecking(true);
    try {
      await validateOtpCode({ otpCode });
    } catch (failure) {
      const { messageId, needsNewCode } = explainCodeRefusal(failure);
      setOtpValidationError(formatMessage({ id: messageId }));
      if (needsNewCode) setShowSendNewOtpForm(true);
      throw failure;
    } finally {
      setIsChecking(false);
    }
  };

  const askForCode = (event: GestureResponderEvent) => {
    clearMessages();
    setCodesAskedFor(codesAskedFor + 1);
    if (showSendNewOtpForm) sendNew.sendNewOtp(event);
    else resend.resendOtp(event);
  };

  const isBusy = isChecking || resend.isLoading || sendNew.isLoading;
  useEffect(() => emitLoading?.(isBusy), [emitLoading, isBusy]);

  const { email, phoneNumber } = getStoredOtpCredentials() ?? {};
  const address = <SentEmailText key="address">{email ?? phoneNumber}</SentEmailText>;
  const isSentAgain = showHasSentResentOtpMessage || showHasSentNewOtpMessage;
  return (
    <Box>
      <TransformedHeadline>{formatMessage({ id: 'enterYourCode' })}</TransformedHeadline>
      <CodeSentText>{formatMessage({ id: 'codeSentTo' }, { address })}</CodeSentText>
      <OtpForm
        key={`entry ${codesAskedFor}`}
        errorMessage={otpValidationError ?? undefined}
        onSubmit={checkCode}
      />
      {resendOrSendNewOtpError && <ErrorMessage>{resendOrSendNewOtpError}</ErrorMessage>}
      {isSentAgain && (
        <SentNotice>
          {formatMessage({ id: showHasSentNewOtpMessage ? 'newCodeSent' : 'codeSentAgain' })}
        </SentNotice>
      )}
      <AskForCode
        key={`wait ${codesAskedFor}`}
        isUrgent={Boolean(otpValidationError || resendOrSendNewOtpError)}
        isBusy={isBusy}
        label={formatMessage({ id: showSendNewOtpForm ? 'sendNewCode' : 'sendCodeAgain' })}
        onPress={askForCode}
      />
      {onChangeAddress && (
        <PressableTextWrapper disabled={isBusy} onPress={onChangeAddress}>
          {formatMessage({ id: 'signInWithOtherAddress' })}
        </PressableTextWrapper>
      )}
    </Box>
  );
}
