/*
 * Joins a toast queue to React and to the kit that draws. Toasts enter through the context or
 * through announcements from outside the tree, and both go into the same queue, so they never
 * overlap. The queue's current toast is read as an external store, and an effect opens it in the
 * kit and closes it when the current one changes.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { addToastListener, type ToastAnnouncement } from '@/core/events/toastChannel';
import { useLocalization } from '@/core/locale/localizationContext';
import { kit } from '@/vq-design-system/src/kit';
import { Toast } from './Toast';
import { ToastContext, type ToastContextValue } from './toastContext';
import { createToastQueue } from './toastQueue';

/** Stands around the screens, inside the design system's provider. Also shows what code outside the tree has announced. */
export function ToastProvider({ children }: PropsWithChildren) {
  const { getLocalizedStringById } = useLocalization();
  // The function itself is passed, so React calls it for the initial state and the queue outlives
  // later renders.
  const [queue] = useState(createToastQueue);
  const toast = useSyncExternalStore(queue.subscribe, queue.getCurrent);
  // Held in state so that its identity stays the same and readers of the context don't render
  // again with every toast.
  const [context] = useState<ToastContextValue>(() => ({
    createToast: (variant, message, options) => queue.add({ variant, message, options }),
  }));

  // Reads the localization of the latest render, while the listener below is added just once.
  const showAnnounced = useEffectEvent(({ variant, messageId, text }: ToastAnnouncement) =>
    queue.add({ variant, message: text ?? getLocalizedStringById(messageId) }),
  );
  useEffect(() => addToastListener((announcement) => showAnnounced(announcement)), []);

  // The kit draws it over whatever is open: sheets, modals and dialogs too.
  const { show, close } = kit.useToast();
  // Compares toasts by identity: a repeated message is a new object, so it is closed and opened
  // again.
  useEffect(() => {
    if (!toast) return;
    const { message, variant, options } = toast;
    const press = () => {
      // Tests for the key and not its value, so even dismissOnClick: false hides the toast. Hiding
      // comes before the caller's onPress.
      if (options && 'dismissOnClick' in options) queue.hide();
      options?.onPress?.();
    };
    const id = show({
      duration: null,
      render: () => <Toast message={message} variant={variant} ctaText={options?.ctaText} onPress={press} />,
    });
    return () => close(id);
  }, [toast, queue, show, close]);

  return <ToastContext value={context}>{children}</ToastContext>;
}
