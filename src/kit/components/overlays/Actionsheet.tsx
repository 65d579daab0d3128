/*
 * Builds a bottom sheet on top of the shared overlay. The sheet pushes its content to the bottom
 * edge and tells it through a context whether to draw the drag handle. The items are pressable
 * rows whose frame hands them the looks for text and icon.
 */
import { createContext, type ReactNode, use } from 'react';
import type { ViewProps } from 'react-native';
import type { WithKit } from '../../bindKit';
import { useInsets } from '../../device/useInsets';
import type { Styled } from '../../kitCore';
import type { ButtonProps } from '../Button';
import { TextChildren, withLook } from '../TextChildren';
import { Overlay, type OverlayProps } from './Overlay';

export type ActionsheetProps = OverlayProps & { hideDragIndicator?: boolean };

/**
 * The handle is shown by default, also for content that has no Actionsheet around it.
 */
const HasHandleContext = createContext(true);

/** Content that slides up from the bottom edge. */
export function Actionsheet({
  kit,
  hideDragIndicator = false,
  children,
  ...props
}: WithKit<ActionsheetProps>) {
  // `kit` and `animation` follow `props`, so a caller can't change them, whereas `justifyContent`
  // can be overridden.
  return (
    <Overlay justifyContent="flex-end" {...props} kit={kit} animation="slide">
      <HasHandleContext value={!hideDragIndicator}>{children}</HasHandleContext>
    </Overlay>
  );
}

export function ActionsheetContent({ kit, children, ...props }: WithKit<Styled<ViewProps>>) {
  // Added to the padding to keep the content clear of the bottom inset: an inset of 34 gives 50. A
  // `pb` from the caller replaces the whole sum.
  const { bottom } = useInsets();
  return (
    <kit.ActionsheetFrame role="dialog" aria-modal accessibilityViewIsModal pb={bottom + 16} {...props}>
      {use(HasHandleContext) && (
        <kit.Box alignSelf="center" mb={10} w={40} h={4} rounded="full" bg="kit.line" />
      )}
      {children}
    </kit.ActionsheetFrame>
  );
}

export type ActionsheetItemProps = Omit<ButtonProps, 'isLoading' | 'isLoadingText'> & {
  children?: ReactNode;
};

/**
 * `leftIcon` is used when `startIcon` is undefined; a `startIcon` of null leaves the icon out.
 */
export function ActionsheetItem({
  kit,
  children,
  leftIcon,
  startIcon = leftIcon,
  ...props
}: WithKit<ActionsheetItemProps>) {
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
