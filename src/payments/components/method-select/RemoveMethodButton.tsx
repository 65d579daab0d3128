import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useBusyAction } from '@/core/utils/useBusyAction';
import ConfirmDialog from '@/ui/dialogs/ConfirmDialog';
import { Pressable, Spinner } from '@/universal-components';
import { Icons } from '@/vq-design-system/src';

/** Removes a card after asking. `alias` is its last digits. */
export function RemoveMethodButton({ alias, onRemove }: { alias: string; onRemove: () => Promise<void> }) {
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
          body={formatMessage({ id: 'removeCardBody' }, { alias })}
          confirmLabel={formatMessage({ id: 'remove' })}
          modalAppearanceEventMessage="Confirmation: Delete Payment Method"
          onConfirm={() => {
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
