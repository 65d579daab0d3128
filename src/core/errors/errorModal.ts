import type { ComponentType, ReactNode } from 'react';
import type { MessageId } from '../locale/messageId';
import { defaultLogger } from '../logging/defaultLogger';
import { createObservable } from '../utils/observable';
import { createGqlErrorMap, getServerErrors, parseGraphQLErrorCodes } from './graphQLErrors';

/** What went wrong, and how the dialog is to tell it. Texts come resolved. */
export interface ErrorToShow {
  error?: unknown;
  title?: string;
  message?: string;
  body?: ReactNode;
  /** A message with a `link` placeholder, and what to put there. */
  link?: { key: MessageId; to: string; text: string };
  confirmationText?: string;
  dismissText?: string;
  onConfirm?: () => void;
  onDismiss?: () => void;
  /** Names the failure for the log and the analytics event. */
  modalAppearanceEventMessage?: string;
}

type Callback = (shown?: ErrorToShow) => void;

export interface ErrorModalOptions {
  /** Shown in place of the standard dialog. */
  Component?: ComponentType<{ onDismiss: () => void; onConfirm: () => void }>;
  onConfirm?: Callback;
  /** Called after `onConfirm`, and when the dialog is dismissed without an `onDismiss`. */
  onCancel?: Callback;
  onDismiss?: Callback;
  onOpen?: Callback;
  /** True opens the dialog at once. */
  init?: boolean;
  /** False keeps the dialog open when the guest dismisses it. True by default. */
  allowDismiss?: boolean;
  modalAppearanceEventMessage?: string;
}

interface ErrorModalState {
  options: ErrorModalOptions;
  isShown: boolean;
  shown?: ErrorToShow;
  /** Kept for later errors that bring no messages of their own. */
  appearanceMessage?: string;
  errorEventMessage?: string;
}

/** The state of one screen's error dialog, kept outside React so that the dialog stays the same component. */
export function createErrorModal(initialOptions: ErrorModalOptions) {
  const { get, set, subscribe } = createObservable<ErrorModalState>({
    options: initialOptions,
    isShown: initialOptions.init ?? false,
  });
  const update = (changes: Partial<ErrorModalState>) => set({ ...get(), ...changes });

  const log = ({ error, message, modalAppearanceEventMessage }: ErrorToShow) => {
    const [coded] = parseGraphQLErrorCodes(error);
    const serverErrors = coded && getServerErrors(error);
    const appearanceMessage = modalAppearanceEventMessage ?? get().options.modalAppearanceEventMessage;
    defaultLogger.error({
      error: serverErrors ? createGqlErrorMap(serverErrors) : error,
      message: appearanceMessage,
      modalHeader: appearanceMessage,
      modalMessage: typeof message === 'string' ? message : null,
    });
    update({
      appearanceMessage: modalAppearanceEventMessage ?? get().appearanceMessage,
      errorEventMessage: serverErrors ? `${coded.errorCode} ${coded.message}` : get().errorEventMessage,
    });
  };

  return {
    getState: get,
    subscribe,
    setOptions: (options: ErrorModalOptions) => update({ options }),
    open: (error?: ErrorToShow) => {
      get().options.onOpen?.(error);
      if (error) log(error);
      update({ shown: error, isShown: true });
    },
    dismiss: () => {
      const { onDismiss, onCancel, allowDismiss = true } = get().options;
      (onDismiss ?? onCancel)?.(get().shown);
      update({ shown: undefined, isShown: get().isShown && !allowDismiss });
    },
    confirm: () => {
      const { onConfirm, onCancel } = get().options;
      onConfirm?.(get().shown);
      update({ shown: undefined, isShown: false });
      onCancel?.();
    },
  };
}

export type ErrorModal = ReturnType<typeof createErrorModal>;
