/*
 * Draws pressable text that is announced as a link; a press runs the caller's handler first and
 * then hands `href` to the system.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, Linking } from 'react-native';
import type { PressableProps } from '../basics';
import type { WithKit } from '../bindKit';
import type { LookProps } from '../theme/theme';
import { TextChildren } from './TextChildren';

export type LinkProps = Omit<PressableProps, 'children'> & {
  /** Opened by the system when the link is pressed, after `onPress`. */
  href?: string;
  isUnderlined?: boolean;
  children?: ReactNode;
};

export function Link({ kit, href, isUnderlined = true, children, onPress, ...props }: WithKit<LinkProps>) {
  const open = (event: GestureResponderEvent) => {
    onPress?.(event);
    if (href) Linking.openURL(href);
  };
  // `isUnderlined` only sets a default: an `underline` in the look's `_text` is spread after it
  // and wins. `open` comes after the other props, as it has to be the handler.
  return (
    <kit.LinkFrame accessibilityRole="link" {...props} onPress={open}>
      {({ _text }) => (
        <TextChildren kit={kit} look={{ underline: isUnderlined, ...(_text as LookProps) }}>
          {children}
        </TextChildren>
      )}
    </kit.LinkFrame>
  );
}
