/*
 * Shows a banner to users whose stored phone number is unverified and leads them through the
 * check. Pressing the link has a code sent; only when that succeeds does the dialog for entering
 * it open. A failed send opens an error dialog instead, with sentences chosen by status code. The
 * conditions are tested in the outer component, so the banner's hooks and state exist only while
 * it is needed.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import LinkBase from '@/ui/links/LinkBase';
import { Box, Text } from '@/universal-components';
import { useAuthContext } from '../../../authContext';
import { getStatusCode } from '../../../model/signInFailure';
import { useOtpFeature } from '../../../useOtpFeature';
import { explainFailedSend } from './phoneRefusals';
import { useUserSendPhoneVerification } from './phoneVerification';
import { UserPhoneVerificationModal } from './UserPhoneVerificationModal';

function Banner() {
  const { formatMessage } = useIntl();
  const { phoneVerification } = useUserSendPhoneVerification();
  const [isAskingForCode, setIsAskingForCode] = useState(false);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Phone Verification Failure',
  });
  // The second handler of then deals with the failed send, so the action ends normally either way
  // and the link, disabled meanwhile, can be pressed again.
  const [send, isSending] = useBusyAction(() =>
    phoneVerification().then(
      () => setIsAskingForCode(true),
      (error) => {
        // A status of too many requests gives two sentences, which are joined with a space into
        // one message; the other refusals give one.
        const sentences = explainFailedSend(getStatusCode(error)).map((id) => formatMessage({ id }));
        openErrorDialog({ error, message: sentences.join(' '), body: sentences.join(' ') });
      },
    ),
  );
  return (
    <Box
      testID="verify-phone-banner"
      borderWidth={1}
      borderColor="token.border-color-default"
      bg="token.background-default"
      rounded="xl"
      px="4"
      pt="4"
      mb="4"
    >
      <Text fontWeight="bold">{formatMessage({ id: 'pleaseVerifyYourPhoneNumber' })}</Text>
      <LinkBase
        isUnderlined
        py="3"
        alignSelf="flex-start"
        isDisabled={isSending}
        onPress={() => send()}
        testID="verify-phone-link"
      >
        {formatMessage({ id: 'verifyNow' })}
      </LinkBase>
      <UserPhoneVerificationModal showDialog={isAskingForCode} onDismiss={() => setIsAskingForCode(false)} />
      <ErrorDialog />
    </Box>
  );
}

/** Offers to prove a stored phone number by a texted code. */
export function VerifyPhoneMessage() {
  const { smsOtpEnabled } = useOtpFeature();
  const details = useAuthContext().user?.details;
  // Only an explicit false counts as unverified. If phoneVerified is undefined, or there is no
  // number or no user, nothing is shown.
  return smsOtpEnabled && details?.phoneNumber && details.phoneVerified === false ? <Banner /> : null;
}
