/*
 * Renders one button with two behaviours, chosen by whether the guest still has to verify an
 * e-mail address.
 */
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import type { MessageId } from '@/core/locale/messageId';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useVerificationGate } from '../../hooks/useVerificationGate';

/** Leads to the card form, once the guest's e-mail address is verified. */
export function AddMethodButton({ label }: { label: MessageId }) {
  const { formatMessage } = useIntl();
  const { logAddPaymentMethodClick } = useMParticleContext();
  // Until then the button has no `to`, so a press only asks for verification and no click is
  // logged. Afterwards the press is logged and the link leads on. The dialog must stay rendered
  // beside the button for the request to show.
  const { hasToVerify, askToVerify, verificationDialog } = useVerificationGate();
  return (
    <>
      <ActionButton
        fullWidth
        variant={ActionButtonVariants.OUTLINE}
        to={hasToVerify ? undefined : routes.addCard}
        onPress={hasToVerify ? askToVerify : logAddPaymentMethodClick}
        testID="add-new-payment-method"
      >
        {formatMessage({ id: label })}
      </ActionButton>
      {verificationDialog}
    </>
  );
}
