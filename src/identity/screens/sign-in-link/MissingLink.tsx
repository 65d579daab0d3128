import { useState } from 'react';
import { useIntl } from 'react-intl';
import { isEmailValid } from '@/core/forms/fieldChecks';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import ActionButton from '@/ui/buttons/ActionButton';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { Box, Text } from '@/universal-components';
import { useAuthContext } from '../../authContext';

const Column = Box.withConfig({ width: 'full', maxWidth: 400, px: '4', alignSelf: 'center' });

/** Stands in for a sign-in link that can't be used, and sends another. */
export function MissingLink({ username }: { username: string }) {
  const { formatMessage } = useIntl();
  const { signIn } = useAuthContext();
  const { navigate } = useNavigation();
  const [isBusy, setIsBusy] = useState(false);
  const [ErrorDialog, openError] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Invalid Password Reset Email Provided',
    onConfirm: () => navigate(routes.signIn),
  });

  const resendEmailLink = async () => {
    if (!isEmailValid(username)) {
      openError({ message: formatMessage({ id: 'invalidEmailProvided' }) });
      return;
    }
    setIsBusy(true);
    try {
      await signIn({ email: username, navigateOnSuccessParams: { email: username } });
    } catch (error) {
      openError({ error, message: formatMessage({ id: 'authError' }) });
    }
    // The screen may stay mounted under the next one, so the button is made ready for a return.
    setIsBusy(false);
  };

  const sendNewLinkText = formatMessage({ id: 'authNewLink' });
  return (
    <Column>
      <Text variant="headerOne" textAlign="center">
        {formatMessage({ id: 'authMissingLink' })}
      </Text>
      <Text variant="copyOne" textAlign="center" mb="5">
        {formatMessage({ id: 'authExpiredLink' }, { sendNewLinkText })}
      </Text>
      <ActionButton fullWidth isLoading={isBusy} onPress={resendEmailLink} testID="missing-link-button">
        {sendNewLinkText}
      </ActionButton>
      <ErrorDialog
        heading={formatMessage({ id: 'somethingWrong' })}
        buttonLabel={formatMessage({ id: 'tryAgain' })}
      />
    </Column>
  );
}
