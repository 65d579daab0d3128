/*
 * Draws the error held by an `ErrorModal` store, and nothing while it is hidden. It either hands
 * over to the screen's own component or fills `Dialog` with a heading, a body and one or two
 * buttons. A single button and the link report to the store through `modal.confirm` and
 * `modal.dismiss`, while a pair of buttons calls the handlers that came with the error.
 */
import { type ComponentProps, useSyncExternalStore } from 'react';
import { useIntl } from 'react-intl';
import type { ErrorModal, ErrorToShow } from '@/core/errors/errorModal';
import { outsidePath } from '@/core/navigation/destination';
import { Button } from '@/universal-components/button/Button';
import ActionButton, { ActionButtonVariants } from '../buttons/ActionButton';
import Dialog from '../dialogs/Dialog';
import LinkBase from '../links/LinkBase';

export interface ErrorModalViewProps extends ComponentProps<typeof Dialog> {
  /** The label of the one button, when the error brings no texts for two. */
  buttonLabel?: string;
}

/**
 * Both layouts use this id, so the confirming button is found the same way in either.
 */
const CONFIRM_BUTTON = 'error-dialog-confirm-btn';

interface ActionsProps {
  shown: ErrorToShow;
  buttonLabel: string;
  confirm: () => void;
}

function Actions({ shown, buttonLabel, confirm }: ActionsProps) {
  const { confirmationText, dismissText, onConfirm, onDismiss } = shown;
  // Two buttons need both texts and both handlers. An error that brings only a `dismissText` gets
  // one button with that text, and pressing it calls `confirm`.
  if (!(confirmationText && dismissText && onConfirm && onDismiss)) {
    return (
      <ActionButton fullWidth onPress={confirm} testID={CONFIRM_BUTTON}>
        {dismissText || buttonLabel}
      </ActionButton>
    );
  }
  // `column-reverse` puts the last child on top, so the order of the buttons and the direction
  // must change together.
  return (
    // The main button stands on top, as in every dialog.
    <Button.Group flexDirection="column-reverse" space="2">
      <ActionButton
        fullWidth
        onPress={onDismiss}
        testID="error-dialog-dismiss-btn"
        variant={ActionButtonVariants.TEXT_ONLY}
      >
        {dismissText}
      </ActionButton>
      <ActionButton fullWidth onPress={onConfirm} testID={CONFIRM_BUTTON}>
        {confirmationText}
      </ActionButton>
    </Button.Group>
  );
}

/** Draws what the screen's error dialog holds at the moment. Further props replace what it worked out. */
export function ErrorModalView({
  modal,
  buttonLabel,
  heading,
  ...props
}: ErrorModalViewProps & { modal: ErrorModal }) {
  const { formatMessage } = useIntl();
  // Screens tell the dialog their options each time they are drawn, which a hidden one needn't follow.
  const state = useSyncExternalStore(modal.subscribe, () => {
    // Hands back the state as it is, without building an object here: `useSyncExternalStore`
    // compares snapshots by identity, and a new one on each call would redraw without end.
    const current = modal.getState();
    return current.isShown ? current : null;
  });
  if (!state) return null;

  // A dialog shown without an error gets an empty `shown`, and so falls through to the standard
  // texts.
  const { options, shown = {}, ...events } = state;
  const { Component } = options;
  if (Component) return <Component onConfirm={modal.confirm} onDismiss={modal.dismiss} />;

  const { link } = shown;
  // Stays undefined without a link, which lets the body fall back to `shown.body`, then
  // `shown.message`, then the standard text. Pressing the link also dismisses the dialog.
  const linkedText =
    link &&
    formatMessage(
      { id: link.key },
      {
        link: (
          <LinkBase key="link" isInline isUnderlined onPress={modal.dismiss} to={outsidePath(link.to)}>
            {link.text}
          </LinkBase>
        ),
      },
    );

  return (
    <Dialog
      showDialog
      actions={
        <Actions
          shown={shown}
          buttonLabel={buttonLabel ?? formatMessage({ id: 'okay' })}
          confirm={modal.confirm}
        />
      }
      body={linkedText || shown.body || shown.message || formatMessage({ id: 'errorProcessingRequest' })}
      errorEventMessage={events.errorEventMessage}
      heading={shown.title || (heading ?? formatMessage({ id: 'somethingWrong' }))}
      modalAppearanceEventMessage={events.appearanceMessage ?? options.modalAppearanceEventMessage}
      onDismiss={modal.dismiss}
      {...props}
    />
  );
}
