import type { ComponentType } from 'react';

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
  let state: DialogModalState<Pending> = { options: initialOptions, isOpen: initialOptions.init ?? false };
  const listeners = new Set<() => void>();

  const update = (changes: Partial<DialogModalState<Pending>>) => {
    state = { ...state, ...changes };
    for (const listener of listeners) listener();
  };
  const end = (mayClose = true) => {
    const { allowClose = true } = state.options;
    update({ pending: undefined, isOpen: state.isOpen && !(mayClose && allowClose) });
  };

  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    setOptions: (options: DialogModalOptions<Pending>) => update({ options }),
    open: (pending?: Pending) => {
      state.options.onOpen?.(pending);
      update({ pending, isOpen: true });
    },
    confirm: () => {
      state.options.onConfirm?.(state.pending);
      end();
    },
    cancel: () => {
      state.options.onCancel?.(state.pending);
      end();
    },
    dismiss: () => {
      const { onCancel, onDismiss = onCancel, allowDismiss } = state.options;
      onDismiss?.(state.pending);
      end(allowDismiss);
    },
  };
}

export type DialogModal<Pending> = ReturnType<typeof createDialogModal<Pending>>;
