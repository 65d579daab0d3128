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
  const [opened, setOpened] = useState({ visible: false, isLayer: false });
  if (visible !== opened.visible) setOpened({ visible, isLayer: visible && shownCount > 0 });
  useLayoutEffect(() => (visible ? enter() : undefined), [visible]);

  if (opened.isLayer) return <Layer onShow={props.onShow}>{props.children}</Layer>;
  return <Modal transparent {...props} visible={visible} />;
}
