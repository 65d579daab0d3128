import type { ReactNode, RefObject } from 'react';
import { type HostInstance, Modal as NativeModal, StyleSheet, View } from 'react-native';
import { moveFocus } from '../moveFocus';
import type { KitParts } from '../parts';
import type { Style } from '../resolveProps';
import { OverlayProvider } from './overlayContext';
import { ToastOutlet } from './ToastOutlet';

export interface OverlayProps {
  isOpen?: boolean;
  /** Called by the back button, by Escape, by a press outside and by a close button. */
  onClose?: () => void;
  closeOnOverlayClick?: boolean;
  /** What the focus moves to when the overlay opens. */
  initialFocusRef?: RefObject<HostInstance | null>;
  size?: string;
  children?: ReactNode;
}

type Props = OverlayProps & {
  kit: KitParts;
  animation?: 'fade' | 'slide' | 'none';
  backdrop?: string;
  /** Where the content stands. */
  style: Style;
};

const noClose = () => {};

/** A layer over everything, which keeps the focus inside itself for as long as it is open. */
export function Overlay(props: Props) {
  const { kit, isOpen = false, onClose = noClose, closeOnOverlayClick = true, initialFocusRef, size } = props;
  const backdrop = kit.useColor(props.backdrop ?? 'kit.backdrop');
  return (
    <NativeModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isOpen}
      animationType={props.animation ?? 'fade'}
      onRequestClose={onClose}
      onShow={() => moveFocus(initialFocusRef)}
    >
      <OverlayProvider value={{ close: onClose, size }}>
        <View style={[StyleSheet.absoluteFill, props.style]}>
          {/* Not a button: the focus is to go to the content. */}
          <View
            aria-hidden
            testID="overlay-backdrop"
            style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }]}
            onStartShouldSetResponder={() => closeOnOverlayClick}
            onResponderRelease={onClose}
          />
          {props.children}
        </View>
        <ToastOutlet isInOverlay />
      </OverlayProvider>
    </NativeModal>
  );
}
