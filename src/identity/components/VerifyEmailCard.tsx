/*
 * Draws a card that names the guest's address and sends the verification e-mail on request. The
 * exported component only decides whether the card is due; the inner one holds the request, the
 * toasts and the layout. Because of this split, the inner hooks run only while the card is on
 * screen.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useToast } from '@/ui/toasts/toastContext';
import { Button, Card, Text, VStack } from '@/vq-design-system/src';
import { useAuthContext } from '../authContext';
import { useUserHasToVerify, useUserVerification } from '../userVerification';

interface VerifyEmailCardProps {
  /**
   * Spread after the card's own settings, so a caller can replace the colour, the padding or the
   * whole `_container` object.
   */
  containerProps?: ComponentProps<typeof Card>;
}

function VerifyEmail({ containerProps }: VerifyEmailCardProps) {
  const { formatMessage } = useIntl();
  const { user } = useAuthContext();
  const { toast } = useToast();
  const { sendVerificationEmail, loading } = useUserVerification();
  const label = formatMessage({ id: 'verifyEmailButton' });

  // The success toast waits for the request to settle. A rejection ends in the catch block, so it
  // doesn't escape from the press handler.
  const send = async () => {
    try {
      await sendVerificationEmail();
      toast.issueSuccess(formatMessage({ id: 'verifyEmailSentMessage' }));
    } catch {
      toast.issueError(formatMessage({ id: 'errorTryAgain' }));
    }
  };

  return (
    <Card backgroundColor="base.donutLight" p="4.5" _container={{ shadow: 'none' }} {...containerProps}>
      <VStack space="3">
        <Text variant="headingXs">{formatMessage({ id: 'verifyEmail' })}</Text>
        <Text variant="bodyS">
          {formatMessage({ id: 'verifyEmailInstructions' }, { email: user?.details?.email ?? '' })}
        </Text>
        <Button
          variant="primary"
          alignSelf="flex-start"
          testID="verify-email-link"
          accessibilityLabel={label}
          isDisabled={loading}
          onPress={send}
        >
          {label}
        </Button>
      </VStack>
    </Card>
  );
}

/** Asks a guest to confirm the e-mail address, for as long as it isn't. */
export function VerifyEmailCard(props: VerifyEmailCardProps) {
  // Both hooks run before the condition is evaluated. Moving the second one behind `&&` would
  // change the order of hooks between renders whenever the flag changes.
  const isOffered = useFlag(LaunchDarklyFlag.ENABLE_AUTO_SIGN_IN_ON_SIGN_UP);
  const hasToVerify = useUserHasToVerify();
  return isOffered && hasToVerify ? <VerifyEmail {...props} /> : null;
}
