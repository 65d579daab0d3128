import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Modal } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayWindowProps } from './OverlayWindow';

/** How long a window takes to leave. Until then it is in the way of the next one. */
const LEAVING_MS = 500;

let windows = 0;

/** Counts a window. Returns what counts it no longer, once it has gone. */
function enterWindow() {
  windows++;
  return () => {
    setTimeout(() => {
      windows--;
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
 * order confirmed in the first one has failed. So any further one is drawn as a layer.
 */
export function OverlayWindow({ visible, ...props }: OverlayWindowProps) {
  const [opened, setOpened] = useState({ visible: false, isLayer: false });
  if (visible !== opened.visible) setOpened({ visible, isLayer: visible && windows > 0 });

  const isWindow = visible && !opened.isLayer;
  useLayoutEffect(() => (isWindow ? enterWindow() : undefined), [isWindow]);

  if (opened.isLayer) return <Layer onShow={props.onShow}>{props.children}</Layer>;
  return <Modal transparent {...props} visible={visible} />;
}
