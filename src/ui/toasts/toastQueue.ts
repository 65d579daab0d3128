import type { ToastVariant } from '@/core/events/toastChannel';

export interface ToastOptions {
  onPress?: () => void;
  /** Stands underlined after the message. */
  ctaText?: string;
  /** Its presence alone lets a press hide the toast. */
  dismissOnClick?: unknown;
}

export interface ShownToast {
  variant: ToastVariant;
  message: string;
  options?: ToastOptions;
}

const DISPLAY_MS = 3500;
const PAUSE_MS = 900;

/** Shows one toast at a time; the others wait in order, with a pause between two. */
export function createToastQueue() {
  const listeners = new Set<() => void>();
  const waiting: ShownToast[] = [];
  let current: ShownToast | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function change(next: ShownToast | null, then: () => void, afterMs: number) {
    clearTimeout(timer);
    timer = setTimeout(then, afterMs);
    current = next;
    for (const listener of listeners) listener();
  }

  const show = (toast: ShownToast) => change(toast, hide, DISPLAY_MS);
  const showNext = () => {
    const next = waiting.shift();
    if (next) show(next);
  };
  const hide = () => change(null, showNext, PAUSE_MS);

  return {
    add(toast: ShownToast) {
      if (current) waiting.push(toast);
      else show(toast);
    },
    hide,
    getCurrent: () => current,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
