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
  /** Where toasts can be drawn, the best place last. */
  readonly outlets: readonly Outlet[];
}

interface Outlet {
  readonly id: string;
  readonly depth: number;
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

/** Overlays cover everything else. */
export const OVERLAY_DEPTH = -1;

/**
 * The last outlet in the list draws the toasts: an open overlay's if there is one, else the outermost, because
 * screens further in may be hidden.
 */
export function addToastOutlet(outlet: Outlet) {
  change({ outlets: [...snapshot.outlets, outlet].sort((a, b) => b.depth - a.depth) });
  return () => change({ outlets: snapshot.outlets.filter((other) => other !== outlet) });
}
