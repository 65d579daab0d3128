import { type PropsWithChildren, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { addToastListener, type ToastAnnouncement } from '@/core/events/toastChannel';
import { useLocalization } from '@/core/locale/localizationContext';
import { Toast } from './Toast';
import { ToastContext, type ToastContextValue } from './toastContext';
import { createToastQueue, type ShownToast } from './toastQueue';

/** Stands around the screens. Also shows what code outside the tree has announced. */
export function ToastProvider({ children }: PropsWithChildren) {
  const { getLocalizedStringById } = useLocalization();
  const [queue] = useState(createToastQueue);
  const toast = useSyncExternalStore(queue.subscribe, queue.getCurrent);
  const [context] = useState<ToastContextValue>(() => ({
    createToast: (variant, message, options) => queue.add({ variant, message, options }),
  }));

  const showAnnounced = useEffectEvent(({ variant, messageId, text }: ToastAnnouncement) =>
    queue.add({ variant, message: text ?? getLocalizedStringById(messageId) }),
  );
  useEffect(() => addToastListener((announcement) => showAnnounced(announcement)), []);

  const press = ({ options }: ShownToast) => {
    if (options && 'dismissOnClick' in options) queue.hide();
    options?.onPress?.();
  };

  return (
    <ToastContext value={context}>
      {children}
      {toast && (
        <Toast
          message={toast.message}
          variant={toast.variant}
          ctaText={toast.options?.ctaText}
          onPress={() => press(toast)}
        />
      )}
    </ToastContext>
  );
}
