/*
 * Connects an `ErrorModal` store to the screen. It subscribes to the state, renders nothing while
 * the dialog is closed, and otherwise draws either the component from the options or the standard
 * `ErrorDialog`. Texts are picked by precedence, from the error's own down to translated defaults.
 */
import { useSyncExternalStore } from 'react';
import { useIntl } from 'react-intl';
import { DialogLink } from './DialogLink';
import { type DialogAction, ErrorDialog, type ErrorDialogProps } from './ErrorDialog';
import type { ErrorModal, ErrorToShow } from './errorModal';

export interface ErrorModalViewProps extends Partial<ErrorDialogProps> {
  /** The label of the one button, when the error brings no texts for two. */
  buttonLabel?: string;
}

const CONFIRM_BUTTON = 'error-dialog-confirm-btn';

function getActions(shown: ErrorToShow, buttonLabel: string, confirm: () => void): DialogAction[] {
  const { confirmationText, dismissText, onConfirm, onDismiss } = shown;
  // Two buttons need all four values. Their presses then run the error's own callbacks and not the
  // store's `confirm`, so closing the dialog is up to those callbacks.
  if (confirmationText && dismissText && onConfirm && onDismiss) {
    return [
      { label: dismissText, onPress: onDismiss, testID: 'error-dialog-dismiss-btn' },
      { label: confirmationText, onPress: onConfirm, testID: CONFIRM_BUTTON },
    ];
  }
  // A lone `dismissText` still labels this button, but the press confirms.
  return [{ label: dismissText || buttonLabel, onPress: confirm, testID: CONFIRM_BUTTON }];
}

/** Draws what the screen's error dialog holds at the moment. Further props replace what it worked out. */
export function ErrorModalView({
  modal,
  buttonLabel,
  heading,
  ...props
}: ErrorModalViewProps & { modal: ErrorModal }) {
  const { formatMessage } = useIntl();
  // `shown` is undefined when the dialog was opened by `init` or by `open()` without an error; the
  // empty object lets the default texts take over.
  const { options, isShown, shown = {}, ...events } = useSyncExternalStore(modal.subscribe, modal.getState);
  if (!isShown) return null;

  const { Component } = options;
  if (Component) return <Component onConfirm={modal.confirm} onDismiss={modal.dismiss} />;

  const { link } = shown;
  const linkedText =
    link &&
    formatMessage(
      { id: link.key },
      { link: <DialogLink key="link" onPress={modal.dismiss} text={link.text} to={link.to} /> },
    );

  // `heading` is kept out of the spread props because it is only a fallback: a title from the
  // error wins over it.
  return (
    <ErrorDialog
      actions={getActions(shown, buttonLabel ?? formatMessage({ id: 'okay' }), modal.confirm)}
      body={linkedText || shown.body || shown.message || formatMessage({ id: 'errorProcessingRequest' })}
      errorEventMessage={events.errorEventMessage}
      heading={shown.title || (heading ?? formatMessage({ id: 'somethingWrong' }))}
      modalAppearanceEventMessage={events.appearanceMessage ?? options.modalAppearanceEventMessage}
      onDismiss={modal.dismiss}
      {...props}
    />
  );
}
