import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { HostInstance } from 'react-native';

/** The last one that opened answers first. */
const open: HTMLElement[] = [];

/**
 * What keys do while something lies over the screen: the tab key starts inside it, Escape calls `onBack`, and
 * afterwards the focus is where it was. A closed one can't be reached at all.
 */
export function useOverlay(element: RefObject<HostInstance | null>, isOpen: boolean, onBack?: () => void) {
  const handleKey = useEffectEvent((event: KeyboardEvent, overlay: HTMLElement) => {
    if (event.key === 'Escape' && open.at(-1) === overlay) onBack?.();
  });

  useEffect(() => {
    const overlay = element.current as unknown as HTMLElement | null;
    if (!overlay) return undefined;
    overlay.inert = !isOpen;
    if (!isOpen) return undefined;
    const before = document.activeElement as HTMLElement | null;
    if (!overlay.contains(before)) {
      overlay.tabIndex = -1;
      overlay.style.outline = 'none';
      overlay.focus({ preventScroll: true });
    }
    const listen = (event: KeyboardEvent) => handleKey(event, overlay);
    open.push(overlay);
    document.addEventListener('keydown', listen);
    return () => {
      open.splice(open.indexOf(overlay), 1);
      document.removeEventListener('keydown', listen);
      if (overlay.contains(document.activeElement) || document.activeElement === document.body) {
        before?.focus({ preventScroll: true });
      }
    };
  }, [isOpen, element]);
}
