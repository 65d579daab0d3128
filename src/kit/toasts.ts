import type { ReactNode } from 'react';

export type ToastPlacement = 'top' | 'top-left' | 'top-right' | 'bottom' | 'bottom-left' | 'bottom-right';

export interface Toast {
  readonly id: string;
  readonly placement: ToastPlacement;
  readonly element: ReactNode;
  readonly onCloseComplete?: () => void;
}

interface Snapshot {
  readonly toasts: readonly Toast[];
  /** Where toasts can be drawn; the last outlet draws them. */
  readonly outlets: readonly string[];
}

let snapshot: Snapshot = { toasts: [], outlets: [] };
const listeners = new Set<() => void>();
const timers = new Map<string, ReturnType<typeof setTimeout>>();

function change(part: Partial<Snapshot>) {
  snapshot = { ...snapshot, ...part };
  for (const listener of listeners) listener();
}

export function subscribeToToasts(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const getToasts = () => snapshot;

export function closeToast(id: string) {
  const toast = snapshot.toasts.find((candidate) => candidate.id === id);
  if (!toast) return;
  clearTimeout(timers.get(id));
  timers.delete(id);
  change({ toasts: snapshot.toasts.filter((candidate) => candidate !== toast) });
  toast.onCloseComplete?.();
}

export function closeAllToasts() {
  for (const { id } of snapshot.toasts) closeToast(id);
}

/** Shows a toast until its time is up; without a duration, until it is closed. One with a known id takes its place. */
export function openToast(toast: Toast, duration: number | null) {
  clearTimeout(timers.get(toast.id));
  const others = snapshot.toasts.filter(({ id }) => id !== toast.id);
  change({ toasts: [...others, toast] });
  if (duration !== null)
    timers.set(
      toast.id,
      setTimeout(() => closeToast(toast.id), duration),
    );
}

/** An overlay covers the outlets of the screen, so while it is open its own outlet comes last. */
export function addToastOutlet(id: string, isInOverlay: boolean) {
  change({ outlets: isInOverlay ? [...snapshot.outlets, id] : [id, ...snapshot.outlets] });
  return () => change({ outlets: snapshot.outlets.filter((outlet) => outlet !== id) });
}
