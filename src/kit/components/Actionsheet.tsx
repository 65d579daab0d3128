/*
 * Provides a sheet at the bottom edge: an overlay that slides in, a dialog frame and pressable
 * rows. The parts are nested by the caller and draw with the kit they get as a prop.
 */
import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import type { Styled } from '../kitCore';
import { useInsets } from '../useInsets';
import type { ButtonProps } from './Button';
import { Overlay, type OverlayProps } from './Overlay';
import { TextChildren, withLook } from './TextChildren';

export type ActionsheetProps = OverlayProps & { hideDragIndicator?: boolean };

/** Content that slides up from the bottom edge. */
export function Actionsheet({
  kit,
  hideDragIndicator = false,
  children,
  ...props
}: WithKit<ActionsheetProps>) {
  // The caller's props may move the content, but can't replace the kit or the slide animation,
  // which come after them.
  return (
    <Overlay justifyContent="flex-end" {...props} kit={kit} animation="slide">
      {!hideDragIndicator && (
        <kit.Box alignSelf="center" mb="2" w={36} h={4} rounded="full" bg="kit.surface" />
      )}
      {children}
    </Overlay>
  );
}

export function ActionsheetContent({ kit, ...props }: WithKit<Styled<ViewProps>>) {
  // Keeps the content above the screen's bottom inset: 34 gives a padding of 42. A caller's own pb
  // replaces the sum.
  const { bottom } = useInsets();
  return (
    <kit.ActionsheetFrame role="dialog" aria-modal accessibilityViewIsModal pb={bottom + 8} {...props} />
  );
}

export type ActionsheetItemProps = Omit<ButtonProps, 'isLoading' | 'isLoadingText'> & {
  children?: ReactNode;
};

/**
 * leftIcon is only a fallback, so startIcon wins when both are given.
 */
export function ActionsheetItem({
  kit,
  children,
  leftIcon,
  startIcon = leftIcon,
  ...props
}: WithKit<ActionsheetItemProps>) {
  // The frame hands its look to the child function, which passes it on to icon and words.
  return (
    <kit.ActionsheetItemFrame accessibilityRole="button" {...props}>
      {({ _text, _icon }) => (
        <>
          {withLook(startIcon, _icon)}
          <TextChildren kit={kit} look={_text}>
            {children}
          </TextChildren>
        </>
      )}
    </kit.ActionsheetItemFrame>
  );
}
