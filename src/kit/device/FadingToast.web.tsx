import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

const FADE_MS = 300;

/** React removes the element at once, so a copy of it fades out in the same place. */
function fadeOut(toast: HTMLElement) {
  const { top, left, width } = toast.getBoundingClientRect();
  const copy = toast.cloneNode(true) as HTMLElement;
  const { zIndex } = getComputedStyle(toast.parentElement ?? toast);
  Object.assign(copy.style, {
    position: 'fixed',
    top: `${top}px`,
    left: `${left}px`,
    width: `${width}px`,
    zIndex,
  });
  copy.inert = true;
  copy.ariaHidden = 'true';
  document.body.append(copy);
  copy.animate({ opacity: [1, 0] }, FADE_MS).onfinish = () => copy.remove();
}

/** Uses the browser's own animations, which run outside the main thread. */
export default function FadingToast({ children }: PropsWithChildren) {
  const view = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    const toast = view.current as unknown as HTMLElement;
    toast.animate({ opacity: [0, 1] }, FADE_MS);
    return () => fadeOut(toast);
  }, []);
  return (
    <View ref={view} pointerEvents="box-none" accessibilityLiveRegion="polite">
      {children}
    </View>
  );
}
