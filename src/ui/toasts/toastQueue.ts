import type { ToastVariant } from '@/core/events/toastChannel';
import { createObservable } from '@/core/utils/observable';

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

/**
 * Shows one toast at a time; the others wait in order, with a pause between two. One that says the same as another that
 * is shown or waits is left out.
 */
export function createToastQueue() {
  const { get, set, subscribe } = createObservable<ShownToast | null>(null);
  const waiting: ShownToast[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  function change(next: ShownToast | null, then: () => void, afterMs: number) {
    clearTimeout(timer);
    timer = setTimeout(then, afterMs);
    set(next);
  }

  const show = (toast: ShownToast) => change(toast, hide, DISPLAY_MS);
  const showNext = () => {
    const next = waiting.shift();
    if (next) show(next);
  };
  const hide = () => change(null, showNext, PAUSE_MS);

  return {
    add(toast: ShownToast) {
      const saysTheSame = (other: ShownToast | null) =>
        other?.variant === toast.variant && other.message === toast.message;
      if ([get(), ...waiting].some(saysTheSame)) return;
      if (get()) waiting.push(toast);
      else show(toast);
    },
    hide,
    getCurrent: get,
    subscribe,
  };
}
