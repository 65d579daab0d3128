/*
 * Lays out a full-screen dialog: a header row with the close button, a scrolling body and an
 * optional footer. The caller owns the open state, and the dialog only reports through `onDismiss`
 * that the guest wants to leave. While closed it renders nothing, so its content and the logger
 * are mounted anew at each opening.
 */
import { type ComponentProps, type ComponentType, type ReactNode, useState } from 'react';
import { type ImageSourcePropType, useWindowDimensions } from 'react-native';
import noop from '@/core/utils/noop';
import { useInsets } from '@/kit/device/useInsets';
import { Box, Image, NbModal } from '@/universal-components';
import { hiddenAccessibilityPlatformProps } from '../accessibility/hiddenAccessibilityPlatformProps';
import { useRevealFocusedField } from '../layout/useRevealFocusedField';
import { CloseButton, type CloseButtonProps } from './CloseButton';
import { ModalAppearanceLogger, type ModalEventData } from './ModalAppearanceLogger';
import { type ModalSize, modalTheme } from './modalConstants';

export interface ModalProps {
  /**
   * Defaults to true, so a caller that mounts the modal only when needed can leave it out.
   */
  isOpen?: boolean;
  header?: ReactNode;
  /** Is shown instead of the children. */
  body?: ReactNode;
  /**
   * Used if `body` is null or undefined; any other `body`, even an empty string or false, takes
   * their place.
   */
  children?: ReactNode;
  footer?: ReactNode;
  /**
   * Called by the close button, the back button and the screen reader's escape gesture. It doesn't
   * close anything by itself: the caller has to set `isOpen` to false or unmount the modal.
   */
  onDismiss?: () => void;
  /** Shows the close button. The phone's back button calls `onDismiss` in any case. */
  allowsDismiss?: boolean;
  /** Set by the prize campaign, which draws a close button of its own. */
  lltw?: boolean;
  /**
   * A replacement is given `onClick`, a test ID, an elevation and the props that hide it from
   * screen readers.
   */
  closeButton?: ComponentType<CloseButtonProps>;
  backgroundColor?: string;
  /**
   * Drawn before the content, which turns transparent so that the image shows through.
   */
  backgroundImage?: ImageSourcePropType;
  height?: ComponentProps<typeof NbModal>['height'];
  /**
   * Drops the padding at the top and bottom only; the side insets on iOS stay.
   */
  disableSafeArea?: boolean;
  /** Read only at the first render. */
  mParticleEventData?: ModalEventData;
  skipLoggingHeaderAndMessage?: boolean;

  // The following props are accepted but have no effect.
  size?: ModalSize;
  testID?: string;
  accessibilityLabel?: string;
  isFullHeightContent?: boolean;
  allowModalResizeWithKeyboard?: boolean;
}

/** Fills the screen over everything else, and logs each time that it opens. */
export function Modal({
  isOpen = true,
  header,
  body,
  children,
  footer,
  onDismiss = noop,
  allowsDismiss = true,
  lltw = false,
  closeButton: DismissButton = CloseButton,
  backgroundColor = modalTheme.modalContentBackground,
  backgroundImage,
  height,
  disableSafeArea = false,
  mParticleEventData,
  skipLoggingHeaderAndMessage = false,
}: ModalProps) {
  const window = useWindowDimensions();
  const insets = useInsets();
  const scrollView = useRevealFocusedField();
  // The state ignores later values, so a caller may build a new object at each render and the
  // logger still gets the first one. This also holds across openings, for as long as the modal
  // itself stays mounted.
  const [eventData] = useState(mParticleEventData);
  // Has to stay below the hooks, which must run in the same order whether the modal is open or
  // not.
  if (!isOpen) return null;

  // Insets of 47 and 34 become a top padding of 47 and a bottom padding of 34, inside the maximum
  // height set from the window below.
  const safeArea = disableSafeArea ? {} : { pt: insets.top, pb: insets.bottom };
  return (
    <NbModal isOpen size="full" onClose={onDismiss} bg={backgroundColor} height={height}>
      <ModalAppearanceLogger {...{ eventData, skipLoggingHeaderAndMessage }} />
      {backgroundImage && (
        <Image source={backgroundImage} alt="" position="absolute" width="100%" height="100%" />
      )}
      <NbModal.Content
        role="alertdialog"
        // Screen readers don't see the close button.
        onAccessibilityEscape={onDismiss}
        flexGrow={1}
        maxHeight={window.height}
        bg={backgroundImage ? 'transparent' : backgroundColor}
        _ios={{ pl: insets.left, pr: insets.right }}
        {...safeArea}
      >
        <Box zIndex={1} minHeight={56} justifyContent="center">
          {allowsDismiss && !lltw && (
            <Box position="absolute" top="2.5" left="2.5" zIndex={1}>
              <DismissButton
                onClick={onDismiss}
                testID="modal-close-button"
                elevation={1}
                {...hiddenAccessibilityPlatformProps}
              />
            </Box>
          )}
          {header}
        </Box>
        <NbModal.Body
          flexGrow={1}
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          _contentContainer={{ p: 0, flexGrow: 1 }}
        >
          {body ?? children}
        </NbModal.Body>
        {footer && <NbModal.Footer p="0">{footer}</NbModal.Footer>}
      </NbModal.Content>
    </NbModal>
  );
}
