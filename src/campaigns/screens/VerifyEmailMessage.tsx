/*
 * Asks the guest to verify their e-mail address, through a banner whose button opens the
 * verification modal, or through the modal alone. The banner and the modal share one piece of
 * state, which says whether the modal is open.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { Destination } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { UserVerificationModal } from '@/identity/components/UserVerificationModal';
import ActionButton from '@/ui/buttons/ActionButton';
import { Text, VStack } from '@/universal-components';

interface VerifyEmailMessageProps {
  /** Where the guest goes after the dialog. */
  redirectUrl?: Destination;
  showModalOnLoad?: boolean;
  /**
   * Leaves out the banner, and with it the button that opens the modal. Without `showModalOnLoad`
   * as well, nothing is drawn.
   */
  showModalOnly?: boolean;
}

export function VerifyEmailMessage({
  redirectUrl,
  showModalOnLoad = false,
  showModalOnly = false,
}: VerifyEmailMessageProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  // The prop sets the first value only; changing it later neither opens nor closes the modal.
  const [showModal, setShowModal] = useState(showModalOnLoad);
  // With a redirect the modal isn't closed here; the guest is taken elsewhere instead.
  const dismiss = () => (redirectUrl ? navigate(redirectUrl) : setShowModal(false));
  return (
    <>
      {!showModalOnly && (
        <VStack testID="verify-email-banner" p="4" space="3" alignItems="center">
          <Text textAlign="center">{formatMessage({ id: 'pleaseVerifyEmail' })}</Text>
          <ActionButton testID="verify-email-link" onPress={() => setShowModal(true)}>
            {formatMessage({ id: 'verify' })}
          </ActionButton>
        </VStack>
      )}
      {showModal && <UserVerificationModal showDialog onDismiss={dismiss} />}
    </>
  );
}
