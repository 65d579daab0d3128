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

const saysTheSame = (one: ShownToast | null, other: ShownToast) =>
  one?.variant === other.variant && one.message === other.message;

/**
 * Shows one toast at a time; the others wait in order, with a pause between two. The last one always says what is the
 * case. So that many taps don't make many toasts, each text waits only once, and one that is in sight stays longer.
 */
export function createToastQueue() {
  const { get, set, subscribe } = createObservable<ShownToast | null>(null);
  let waiting: ShownToast[] = [];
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
      const mayShowNow = waiting.length === 0 && (!get() || saysTheSame(get(), toast));
      if (mayShowNow) show(toast);
      else waiting = [...waiting.filter((other) => !saysTheSame(other, toast)), toast];
    },
    hide,
    getCurrent: get,
    subscribe,
  };
}
