/*
 * Wraps `AlertDialog` and logs one analytics event when `isOpen` turns true, or at once if it is
 * true on the first render. The four reporting props are taken off, and the rest go on to the
 * dialog.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { AlertDialog } from '@/universal-components/alert-dialog/AlertDialog';

interface Props extends ComponentProps<typeof AlertDialog> {
  modalAppearanceEventMessage?: string;
  modalAppearanceHeader?: string;
  modalAppearanceMessage?: string;
  errorEventMessage?: string;
}

/** An alert dialog that reports each time that it opens. */
export function AlertDialogEventLogger({
  modalAppearanceEventMessage,
  modalAppearanceHeader,
  modalAppearanceMessage,
  errorEventMessage,
  ...props
}: Props) {
  const { logEvent } = useMParticleContext();
  // An effect event reads the latest texts without being a dependency, so texts that change while
  // the dialog is open don't log it again.
  const logAppearance = useEffectEvent(() =>
    logEvent(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, {
      Message: modalAppearanceEventMessage,
      ErrorMessage: errorEventMessage,
      ModalHeader: modalAppearanceHeader,
      ModalMessage: modalAppearanceMessage,
    }),
  );
  const { isOpen } = props;
  useEffect(() => {
    if (isOpen) logAppearance();
  }, [isOpen]);
  return <AlertDialog {...props} />;
}
