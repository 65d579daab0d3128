import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { type DialogModalProps, DialogModalView } from './DialogModalView';
import { createDialogModal, type DialogModalOptions } from './dialogModal';

function createAccessor<Pending>(options: DialogModalOptions<Pending>) {
  const modal = createDialogModal(options);
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen, which then keeps it
  const ScreenDialog = (props: DialogModalProps) => <DialogModalView {...props} modal={modal} />;
  return { modal, ScreenDialog };
}

/**
 * A screen's own dialog: the component to place in the screen, the function that opens it, the value it was
 * opened with, and the function that dismisses it. All but the value stay the same while the screen lives.
 */
export function useDialogModal<Pending = unknown>(options: DialogModalOptions<Pending> = {}) {
  const [{ modal, ScreenDialog }] = useState(() => createAccessor(options));
  useLayoutEffect(() => modal.setOptions(options));
  const pending = useSyncExternalStore(modal.subscribe, () => modal.getState().pending);
  return [ScreenDialog, modal.open, pending, modal.dismiss] as const;
}
