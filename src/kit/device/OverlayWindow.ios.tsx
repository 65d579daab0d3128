import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Modal } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayWindowProps } from './OverlayWindow';

/** How long a window takes to leave. Until then it is in the way of the next one. */
const LEAVING_MS = 500;

let shownCount = 0;

/** Counts a window or a layer. Returns what counts it no longer, once it has gone. */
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
 * iOS shows one window at a time, and forgets another that is opened meanwhile: the dialog, say, that tells why the
 * order confirmed in the first one has failed. And a layer can't open a window at all. So any further one is drawn as a
 * layer.
 */
export function OverlayWindow({ visible, ...props }: OverlayWindowProps) {
  const [opened, setOpened] = useState({ visible: false, isLayer: false });
  if (visible !== opened.visible) setOpened({ visible, isLayer: visible && shownCount > 0 });
  useLayoutEffect(() => (visible ? enter() : undefined), [visible]);

  if (opened.isLayer) return <Layer onShow={props.onShow}>{props.children}</Layer>;
  return <Modal transparent {...props} visible={visible} />;
}
