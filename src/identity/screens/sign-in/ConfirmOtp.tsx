import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/universal-components';
import { getCodeRecipient } from '../../otpCredentials';
import { AskForCode } from './AskForCode';
import {
  CodeSentText,
  ErrorMessage,
  PressableTextWrapper,
  SentEmailText,
  SentNotice,
  TransformedHeadline,
} from './confirmOtpParts';
import { OtpForm } from './OtpForm';
import { useCodeConfirmation } from './useCodeConfirmation';

interface ConfirmOtpProps {
  /** Told whenever the view gets busy or idle. */
  emitLoading?: (isLoading: boolean) => void;
  /** Leads back to where the guest gave the address. */
  onChangeAddress?: () => void;
}

/** Takes the code that the guest was sent, and helps when it doesn't arrive or isn't taken. */
export function ConfirmOtp({ emitLoading, onChangeAddress }: ConfirmOtpProps) {
  const { formatMessage } = useIntl();
  const { isBusy, isChecking, checkCode, tryAgain, askForCode, codesAskedFor, ...messages } =
    useCodeConfirmation();
  const { otpValidationError, resendOrSendNewOtpError, showHasSentNewOtpMessage } = messages;
  useEffect(() => emitLoading?.(isBusy), [emitLoading, isBusy]);

  const address = <SentEmailText key="address">{getCodeRecipient()}</SentEmailText>;
  return (
    <Box>
      <TransformedHeadline>{formatMessage({ id: 'enterYourCode' })}</TransformedHeadline>
      <CodeSentText>{formatMessage({ id: 'codeSentTo' }, { address })}</CodeSentText>
      <OtpForm
        // Another code is on its way: the entry begins anew, and so does the wait below.
        key={`entry ${codesAskedFor}`}
        errorMessage={otpValidationError ?? undefined}
        loading={isChecking}
        onSubmit={checkCode}
      />
      {resendOrSendNewOtpError && <ErrorMessage>{resendOrSendNewOtpError}</ErrorMessage>}
      {(messages.showHasSentResentOtpMessage || showHasSentNewOtpMessage) && (
        <SentNotice>
          {formatMessage({ id: showHasSentNewOtpMessage ? 'newCodeSent' : 'codeSentAgain' })}
        </SentNotice>
      )}
      {tryAgain ? (
        <PressableTextWrapper onPress={tryAgain}>{formatMessage({ id: 'tryAgain' })}</PressableTextWrapper>
      ) : (
        <AskForCode
          key={`wait ${codesAskedFor}`}
          isUrgent={Boolean(otpValidationError || resendOrSendNewOtpError)}
          isBusy={isBusy}
          label={formatMessage({ id: messages.showSendNewOtpForm ? 'sendNewCode' : 'sendCodeAgain' })}
          onPress={askForCode}
        />
      )}
      {onChangeAddress && (
        <PressableTextWrapper disabled={isBusy} onPress={onChangeAddress}>
          {formatMessage({ id: 'signInWithOtherAddress' })}
        </PressableTextWrapper>
      )}
    </Box>
  );
}
