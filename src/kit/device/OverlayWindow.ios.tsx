import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Modal } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayWindowProps } from './OverlayWindow';

/** How long a closed window takes to disappear. Until then iOS can't show another. */
const LEAVING_MS = 500;

let shownCount = 0;

/** Counts an open window or layer. Call the returned function when it closes. */
function enter() {
  shownCount++;
  return () => {
    setTimeout(() => {
      shownCount--;
    }, LEAVING_MS);
  };
}

/** Lies over everything, windows included. */
function Layer({ onShow, children }: Pick<OverlayWindowProps, 'onShow' | 'children'>) {
  const handleShow = useEffectEvent(() => onShow?.());
  useEffect(() => handleShow(), []);
  return <FullWindowOverlay>{children}</FullWindowOverlay>;
}

/**
 * iOS shows one native window at a time and ignores a second one, such as an error dialog over an open modal. It also
 * can't open a window from a layer. So while anything is open, further overlays are drawn as layers in the app's own
 * window.
 */
export function OverlayWindow({ visible, ...props }: OverlayWindowProps) {
  const [place, setPlace] = useState<'window' | 'layer'>();
  // Not while drawing: of two that open in the same moment each would still take itself for the only one.
  useLayoutEffect(() => {
    if (!visible) return undefined;
    setPlace(shownCount > 0 ? 'layer' : 'window');
    const leave = enter();
    return () => {
      setPlace(undefined);
      leave();
    };
  }, [visible]);

  if (place === 'layer') return visible && <Layer onShow={props.onShow}>{props.children}</Layer>;
  return <Modal transparent {...props} visible={visible && place === 'window'} />;
}
