/*
 * Draws a delete button that asks before it acts: a press opens a dialog, and `onRemove` runs once
 * the guest confirms. The dialog is mounted only while the question stands, and its text gains a
 * warning if scan and pay uses this card. During the removal the button is disabled and a spinner
 * takes the place of its icon.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { blockContentToPlainText } from '@/loyalty/model/blockContent';
import { useFeatureScanAndPay } from '@/scan/scan-and-pay/useFeatureScanAndPay';
import { useScanAndPay } from '@/scan/scan-and-pay/useScanAndPay';
import ConfirmDialog from '@/ui/dialogs/ConfirmDialog';
import { Pressable, Spinner } from '@/universal-components';
import { Icons } from '@/vq-design-system/src';

interface RemoveMethodButtonProps {
  /** The card's last digits. */
  alias: string;
  /**
   * Compared with the method chosen for scan and pay, to decide on the warning.
   */
  methodId?: string;
  onRemove: () => Promise<void>;
}

/** Says so when scan and pay charges this card. */
function Question({ alias, methodId }: Omit<RemoveMethodButtonProps, 'onRemove'>) {
  const { formatMessage } = useIntl();
  const { scanAndPayEnabledForUser, selectedPaymentMethodId } = useScanAndPay();
  // This text is content that may be absent, hence the optional steps here and below. Without it
  // the guest still gets the plain question.
  const warning = useFeatureScanAndPay().scanAndPayContent?.paymentMethodDeletionModalText;
  // A card that is still selected while scan and pay is off for the user brings no warning.
  const isInUse = scanAndPayEnabledForUser && selectedPaymentMethodId === methodId;
  const sentences = [
    formatMessage({ id: 'removeCardBody' }, { alias }),
    isInUse && blockContentToPlainText(warning?.paymentMethodDeletionModalTextBody?.locale),
  ];
  // Drops the `false` of a card that isn't in use, and a missing warning, so neither ends up in
  // the sentence.
  return sentences.filter(Boolean).join(' ');
}

/** Removes a card after asking. */
export function RemoveMethodButton({ alias, methodId, onRemove }: RemoveMethodButtonProps) {
  const { formatMessage } = useIntl();
  const [isAsking, setIsAsking] = useState(false);
  const [remove, isRemoving] = useBusyAction(onRemove);
  const stopAsking = () => setIsAsking(false);
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={formatMessage({ id: 'removeCardEndingIn' }, { alias })}
        disabled={isRemoving}
        onPress={() => setIsAsking(true)}
        size={44}
        alignItems="center"
        justifyContent="center"
        testID="remove-payment-method"
      >
        {isRemoving ? <Spinner size="sm" /> : <Icons.Delete color="secondary_2" />}
      </Pressable>
      {isAsking && (
        <ConfirmDialog
          showDialog
          heading={formatMessage({ id: 'removeCardHeading' })}
          body={<Question alias={alias} methodId={methodId} />}
          confirmLabel={formatMessage({ id: 'remove' })}
          modalAppearanceEventMessage="Confirmation: Delete Payment Method"
          onConfirm={() => {
            // The dialog goes before the removal starts, so it can't be confirmed twice and the
            // button's spinner is there to see.
            stopAsking();
            remove();
          }}
          onCancel={stopAsking}
          onDismiss={stopAsking}
        />
      )}
    </>
  );
}
