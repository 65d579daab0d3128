import type { ComponentType } from 'react';
import { createObservable } from '@/core/utils/observable';

/** What a screen's own dialog component is given, beside the screen's display props. */
export interface OwnDialogProps {
  heading: string;
  onConfirm: () => void;
  onDismiss: () => void;
  modalAppearanceEventMessage?: string;
}

export interface DialogModalOptions<Pending> {
  /** Shown in place of the standard dialogs. */
  Component?: ComponentType<never>;
  onConfirm?: (pending?: Pending) => void;
  onCancel?: (pending?: Pending) => void;
  /** Does what `onCancel` does, unless given. */
  onDismiss?: (pending?: Pending) => void;
  onOpen?: (pending?: Pending) => void;
  /** Asks to confirm or to cancel. */
  showCancel?: boolean;
  /** Open from the start. */
  init?: boolean;
  /** Whether dismissing closes the dialog; true unless said otherwise. */
  allowDismiss?: boolean;
  /** Whether anything closes the dialog; true unless said otherwise. */
  allowClose?: boolean;
  modalAppearanceEventMessage?: string;
}

interface DialogModalState<Pending> {
  options: DialogModalOptions<Pending>;
  isOpen: boolean;
  pending?: Pending;
}

/** The state of one screen's dialog, kept outside React so that the dialog stays the same component. */
export function createDialogModal<Pending>(initialOptions: DialogModalOptions<Pending>) {
  const { get, set, subscribe } = createObservable<DialogModalState<Pending>>({
    options: initialOptions,
    isOpen: initialOptions.init ?? false,
  });
  const update = (changes: Partial<DialogModalState<Pending>>) => set({ ...get(), ...changes });
  const end = (mayClose = true) => {
    const { options, isOpen } = get();
    const { allowClose = true } = options;
    update({ pending: undefined, isOpen: isOpen && !(mayClose && allowClose) });
  };

  return {
    getState: get,
    subscribe,
    setOptions: (options: DialogModalOptions<Pending>) => update({ options }),
    open: (pending?: Pending) => {
      get().options.onOpen?.(pending);
      update({ pending, isOpen: true });
    },
    confirm: () => {
      get().options.onConfirm?.(get().pending);
      end();
    },
    cancel: () => {
      get().options.onCancel?.(get().pending);
      end();
    },
    dismiss: () => {
      const { onCancel, onDismiss = onCancel, allowDismiss } = get().options;
      onDismiss?.(get().pending);
      end(allowDismiss);
    },
  };
}

export type DialogModal<Pending> = ReturnType<typeof createDialogModal<Pending>>;
