/*
 * Shows a sheet in an overlay window, with a dark backdrop behind a SlideContent card. While it
 * isn't visible it renders nothing, so the card mounts anew and rises at each showing. A press on
 * the backdrop, the window's close request and the card itself all lead to the same onClose.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { OverlayWindow } from '@/kit/device/OverlayWindow';
import { pressProps, useCovering } from '@/kit/press';
import { SlideContent, type SlideContentProps } from './SlideContent';

export interface SlideUpModalProps extends SlideContentProps {
  /** The sheet never hides itself. */
  isVisible?: boolean;
  /** Drawn in the overlay, before the card. */
  contentBefore?: ReactNode;
  contentStyle?: ViewProps['style'];
  /**
   * Defaults for the card: props given to the sheet itself win over these, and contentStyle takes
   * the place of their style.
   */
  slideContentProps?: SlideContentProps;
  /**
   * Comes when the window shows, whereas onShown waits until the card rests.
   */
  onOverlayShown?: () => void;
}

export function SlideUpModal({
  isVisible = false,
  style,
  contentBefore,
  contentStyle,
  slideContentProps,
  onOverlayShown,
  ...card
}: SlideUpModalProps) {
  // The backdrop is a plain View without an onPress, so the handler is split off and hung on the
  // responder's release.
  const { onPress: pressOutside, ...outside } = pressProps({ onPress: card.onClose });
  useCovering(isVisible);
  // Stands after the hooks, which have to run in every render.
  if (!isVisible) return null;
  return (
    <OverlayWindow
      visible
      animationType="fade"
      aria-label={card.heading}
      onRequestClose={card.onClose}
      onShow={onOverlayShown}
    >
      <View style={[styles.overlay, style]}>
        <View
          aria-hidden
          testID="sheet-backdrop"
          style={styles.backdrop}
          onStartShouldSetResponder={() => true}
          {...outside}
          onResponderRelease={pressOutside}
        />
        {contentBefore}
        <SlideContent {...slideContentProps} {...card} style={contentStyle} />
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, overflow: 'hidden' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'black', opacity: 0.5 },
});
