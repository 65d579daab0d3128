import type { RefObject } from 'react';
import { type HostInstance, StyleSheet, View, type ViewProps } from 'react-native';
import { KeyboardRoom } from '../../device/keyboardRoom';
import { moveFocus } from '../../device/moveFocus';
import { OverlayWindow } from '../../device/OverlayWindow';
import { type Styled, useColor } from '../../kitCore';
import type { KitParts } from '../../parts';
import { pressProps, useCovering } from '../../press';
import { ToastOutlet } from '../../toasts/ToastOutlet';
import { OverlayContext } from './overlayContext';

export type OverlayProps = Omit<Styled<ViewProps>, 'size'> & {
  isOpen?: boolean;
  /** Called by the back button, by Escape, by a press outside and by a close button. */
  onClose?: () => void;
  closeOnOverlayClick?: boolean;
  /** What the focus moves to when the overlay opens. */
  initialFocusRef?: RefObject<HostInstance | null>;
  size?: string;
};

type Props = OverlayProps & { kit: KitParts; animation?: 'fade' | 'slide'; backdrop?: string };

const noClose = () => {};

/** A layer over everything, which keeps the focus inside itself for as long as it is open. */
export function Overlay({ kit, animation = 'fade', backdrop = 'kit.backdrop', ...props }: Props) {
  const {
    isOpen,
    onClose = noClose,
    closeOnOverlayClick = true,
    initialFocusRef,
    size,
    children,
    ...frame
  } = props;
  const backgroundColor = useColor(kit, backdrop);
  const { onPress: pressOutside, ...outside } = pressProps({ onPress: onClose });
  useCovering(isOpen ?? false);
  return (
    <OverlayWindow
      visible={isOpen ?? false}
      animationType={animation}
      onRequestClose={onClose}
      onShow={() => moveFocus(initialFocusRef)}
    >
      <OverlayContext value={{ close: onClose, size }}>
        <KeyboardRoom isWindow>
          <kit.View flex={1} {...frame}>
            {/* A plain view instead of a button, so that the focus goes to the content. */}
            <View
              aria-hidden
              testID="overlay-backdrop"
              style={[StyleSheet.absoluteFill, { backgroundColor }]}
              onStartShouldSetResponder={() => closeOnOverlayClick}
              {...outside}
              onResponderRelease={pressOutside}
            />
            {children}
          </kit.View>
        </KeyboardRoom>
        <ToastOutlet isInOverlay />
      </OverlayContext>
    </OverlayWindow>
  );
}
