import type { MessageId } from '../locale/messageId';

export type ToastVariant = 'default' | 'success' | 'error' | 'warning';

/** The id of a text, or a text that comes ready-made. */
export type ToastAnnouncement = { variant: ToastVariant } & (
  | { messageId: MessageId; text?: undefined }
  | { text: string; messageId?: undefined }
);

type Listener = (toast: ToastAnnouncement) => void;

const listeners = new Set<Listener>();
let unheard: ToastAnnouncement[] = [];

/** For code outside the toast provider. What nobody hears yet waits for the first listener. */
export function announceToast(toast: ToastAnnouncement) {
  if (listeners.size === 0) unheard.push(toast);
  for (const listener of listeners) listener(toast);
}

export function addToastListener(listener: Listener) {
  listeners.add(listener);
  const waiting = unheard;
  unheard = [];
  for (const toast of waiting) listener(toast);
  return () => {
    listeners.delete(listener);
  };
}
