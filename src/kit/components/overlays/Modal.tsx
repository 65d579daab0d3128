/*
 * Builds centred dialogs on the shared overlay, which supplies the window, the backdrop and the
 * context. The content frame reads its size from that context, and the close button reads what to
 * call. The alert dialog reuses the same pieces with another role and its own name for the first
 * focus.
 */
import type { ViewProps } from 'react-native';
import type { WithKit } from '../../bindKit';
import { type Styled, useColor } from '../../kitCore';
import { Glyph } from '../Glyph';
import { IconButton, type IconButtonProps } from '../IconButton';
import { ScrollView, type ScrollViewProps } from '../lists';
import { Overlay, type OverlayProps } from './Overlay';
import { useOverlay } from './overlayContext';

/** Content in the middle of the screen. `size` is a size of the look `ModalContent`. */
export function Modal(props: WithKit<OverlayProps>) {
  return <Overlay alignItems="center" justifyContent="center" {...props} />;
}

export type AlertDialogProps = OverlayProps & { leastDestructiveRef?: OverlayProps['initialFocusRef'] };

/** A question that has to be answered; it opens with the focus on the answer that does least harm. */
export function AlertDialog({ leastDestructiveRef, ...props }: WithKit<AlertDialogProps>) {
  // An `initialFocusRef` among the props comes later and so wins over `leastDestructiveRef`.
  return <Modal initialFocusRef={leastDestructiveRef} {...props} />;
}

export function ModalContent({ kit, ...props }: WithKit<Styled<ViewProps>>) {
  // The size is given to the Modal, not to the content, and travels through the context. A `size`
  // on the content itself still wins.
  const { size } = useOverlay();
  return (
    <kit.ModalContentFrame
      size={size}
      flexShrink={1}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      {...props}
    />
  );
}

/**
 * Works because ModalContent spreads its props after `role="dialog"`.
 */
export const AlertDialogContent = (props: WithKit<Styled<ViewProps>>) => (
  <ModalContent role="alertdialog" {...props} />
);

/**
 * The body is as tall as its content and shrinks, then scrolls, when the dialog runs out of room.
 * A caller's `_contentContainer` replaces this one whole, so `{ py: 0 }` also loses the `px`.
 */
export const ModalBody = ({ kit, ...props }: WithKit<ScrollViewProps>) => (
  <ScrollView kit={kit} flexGrow={0} flexShrink={1} _contentContainer={{ px: 24, py: 16 }} {...props} />
);

/**
 * A caller's `onPress` replaces closing instead of adding to it, so it has to close the dialog
 * itself.
 */
export function ModalCloseButton({ kit, onPress, ...props }: WithKit<IconButtonProps>) {
  const { close } = useOverlay();
  const color = useColor(kit, 'kit.text');
  return (
    <IconButton
      kit={kit}
      accessibilityLabel="Close"
      icon={<Glyph name="close" color={color} />}
      position="absolute"
      top="2"
      right="2"
      zIndex={1}
      onPress={onPress ?? close}
      {...props}
    />
  );
}
