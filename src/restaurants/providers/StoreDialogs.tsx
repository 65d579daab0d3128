import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { logFailure } from '@/core/logging/logFailure';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { getLocalizedServiceModeCategory } from '../model/serviceModeMessages';
import type { StoreChange } from '../storeContext';
import type { StoreNotice } from './useSelectStore';

interface StoreDialogsProps {
  notice: StoreNotice;
  onConfirmStoreChange: (change?: StoreChange) => Promise<void>;
  onClose: () => void;
}

/** Tells why a store can't be chosen, or asks before the cart moves to it. */
export function StoreDialogs({ notice, onConfirmStoreChange, onClose }: StoreDialogsProps) {
  const { formatMessage } = useIntl();
  const [UnavailableDialog, openUnavailable] = useDialogModal<{ title: string; message: string }>({
    onConfirm: onClose,
    onCancel: onClose,
    modalAppearanceEventMessage: 'Error: Ordering unavailable at the store',
  });
  const [ChangeDialog, openChange] = useDialogModal<StoreChange & { message: string }>({
    showCancel: true,
    onConfirm(change) {
      onClose();
      onConfirmStoreChange(change).catch(logFailure('What follows a change of store has failed'));
    },
    onCancel: onClose,
    modalAppearanceEventMessage: 'Confirmation: Change store',
  });

  const open = useEffectEvent(({ decision, change, serviceMode: mode }: StoreNotice) => {
    if (decision.action === 'askToConfirm') {
      const serviceMode = mode ? getLocalizedServiceModeCategory(mode, formatMessage) : '';
      openChange({ ...change, message: formatMessage({ id: decision.disclaimer }, { serviceMode }) });
    } else if (decision.action === 'refuseNoOrdering') {
      openUnavailable({
        title: formatMessage({ id: 'storeNoOrderingHeading' }),
        message: formatMessage({ id: 'storeNoOrderingBody' }),
      });
    } else {
      openUnavailable();
    }
  });
  useEffect(() => open(notice), [notice]);

  return (
    <>
      <UnavailableDialog
        heading={formatMessage({ id: 'storeClosedHeading' })}
        body={formatMessage({ id: 'storeClosedBody' })}
        testID="ordering-unavailable-dialog"
      />
      <ChangeDialog
        heading={formatMessage({ id: 'changeStoreHeading' })}
        buttonLabel={formatMessage({ id: 'changeStore' })}
        cancelLabel={formatMessage({ id: 'keepStore' })}
        testID="change-store-dialog"
      />
    </>
  );
}
