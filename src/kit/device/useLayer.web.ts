import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { HostInstance } from 'react-native';

/** The open layers, the topmost last. Only that one reacts to Escape. Dialogs handle the key themselves. */
const open: HTMLElement[] = [];

/**
 * When a layer below the edge gets the focus, a browser scrolls even frames with `overflow: hidden`. `clip` prevents
 * that.
 */
function pinFrames(layer: HTMLElement) {
  for (let frame = layer.parentElement; frame; frame = frame.parentElement) {
    if (frame.style.overflow === 'hidden' && frame !== document.body) frame.style.overflow = 'clip';
  }
}

/**
 * What keys do while something lies over the screen: the tab key starts inside it, Escape calls `onBack`, and
 * afterwards the focus is where it was. A closed one can't be reached at all.
 */
export function useLayer(element: RefObject<HostInstance | null>, isOpen: boolean, onBack?: () => void) {
  // Changes an element of the page directly, which the compiler doesn't allow.
  'use no memo';
  const handleKey = useEffectEvent((event: KeyboardEvent, layer: HTMLElement) => {
    const isCovered = open.at(-1) !== layer || document.querySelector('[aria-modal="true"]') !== null;
    if (event.key === 'Escape' && !isCovered) onBack?.();
  });

  useEffect(() => {
    const layer = element.current as unknown as HTMLElement | null;
    if (!layer) return undefined;
    pinFrames(layer);
    layer.inert = !isOpen;
    if (!isOpen) return undefined;
    const before = document.activeElement as HTMLElement | null;
    if (!layer.contains(before)) {
      layer.tabIndex = -1;
      layer.style.outline = 'none';
      layer.focus({ preventScroll: true });
    }
    const listen = (event: KeyboardEvent) => handleKey(event, layer);
    open.push(layer);
    // In the capture phase, since text fields stop key events from bubbling.
    document.addEventListener('keydown', listen, true);
    return () => {
      open.splice(open.indexOf(layer), 1);
      document.removeEventListener('keydown', listen, true);
      if (layer.contains(document.activeElement) || document.activeElement === document.body) {
        before?.focus({ preventScroll: true });
      }
    };
  }, [isOpen, element]);
}
