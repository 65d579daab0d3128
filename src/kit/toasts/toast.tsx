// biome-ignore-all lint/correctness/noComponentHookFactories: a kit is made once for each component set, when its module loads
import { type ReactNode, use, useEffect, useMemo, useRef } from 'react';
import type { KitParts } from '../parts';
import { closeAllToasts, closeToast, openToast, type ToastPlacement } from './toasts';

export interface ToastOptions {
  id?: string;
  /** Milliseconds on screen; null keeps it until it is closed. */
  duration?: number | null;
  placement?: ToastPlacement;
  /** Draws the toast. Without it, title and description are drawn in the look `Toast`. */
  render?: (toast: { id: string }) => ReactNode;
  title?: ReactNode;
  description?: ReactNode;
  onCloseComplete?: () => void;
}

let count = 0;

export function createToast({ KitContext, ToastFrame, Text }: KitParts) {
  const draw = ({ title, description }: ToastOptions) => (
    <ToastFrame accessibilityRole="alert">
      {title !== undefined && (
        <Text bold color="kit.onAccent">
          {title}
        </Text>
      )}
      {description !== undefined && <Text color="kit.onAccent">{description}</Text>}
    </ToastFrame>
  );

  /** The toast service: one record for as long as its caller lives. */
  return function useToast() {
    const value = use(KitContext);
    const latest = useRef(value);
    useEffect(() => {
      latest.current = value;
    }, [value]);
    return useMemo(
      () => ({
        /** Shows a toast and returns its id. */
        show({ duration = 5000, placement = 'bottom', ...options }: ToastOptions): string {
          const id = options.id ?? `toast-${++count}`;
          const drawn = options.render?.({ id }) ?? draw(options);
          // The outlet may stand outside this provider, so the toast brings the theme along.
          const element = <KitContext value={latest.current}>{drawn}</KitContext>;
          openToast({ id, placement, element, onCloseComplete: options.onCloseComplete }, duration);
          return id;
        },
        close: closeToast,
        closeAll: closeAllToasts,
      }),
      [],
    );
  };
}
