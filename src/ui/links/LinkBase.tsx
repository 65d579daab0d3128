/*
 * Draws a link as a pressable box or as inline text, and sends both through the same press
 * handling. A press is first filtered for quick repeats, then logged, then given to the caller's
 * handler, and only then followed. Styling and configured variants are laid over this through
 * `addWithConfig`.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { wordsOf } from '@/kit/childrenText';
import { Pressable, Text } from '@/universal-components/components';
import { addWithConfig } from '@/universal-components/config/withConfig';
import Styles from '../legacy-styles/styles';
import { getActionName } from './getActionName';
import { type LinkTarget, useFollowLink } from './useFollowLink';
import { useSinglePress } from './useSinglePress';

type TextProps = ComponentProps<typeof Text>;
type PressableProps = ComponentProps<typeof Pressable>;

export type LinkBaseProps = Omit<PressableProps, 'children' | 'onPress' | 'variant' | '_text'> &
  LinkTarget & {
    children?: ReactNode;
    /** Runs before the link is followed. */
    onPress?: (event: GestureResponderEvent) => void;
    /** Logged as a navigation click. */
    eventName?: string;
    /** Draws the link as a part of the text around it. */
    isInline?: boolean;
    isUnderlined?: boolean;
    isSelected?: boolean;
    /** The label's text variant. */
    variant?: TextProps['variant'];
    _text?: TextProps;
    'dd-action-name'?: string;
  };

/**
 * The default of `color` reads `isSelected`, which therefore has to be destructured before it.
 */
function PlainLink({
  to,
  linkPath,
  replace,
  state,
  onPress,
  eventName,
  isInline = false,
  isUnderlined = false,
  isSelected = false,
  variant = 'copyOne',
  color = isSelected ? Styles.color.tertiary : Styles.color.black,
  _text,
  children,
  ...props
}: LinkBaseProps) {
  const { logNavigationClick } = useMParticleContext();
  const followLink = useFollowLink();

  // The pause is kept per link, so a press on one link doesn't hold back another. Logging and the
  // caller's handler sit inside it and are skipped together with the navigation.
  const press = useSinglePress((event: GestureResponderEvent) => {
    if (eventName) logNavigationClick(eventName);
    onPress?.(event);
    followLink({ to, linkPath, replace, state });
  });
  const common = {
    accessible: true,
    accessibilityRole: to ? 'link' : 'button',
    // `preventDefault` stays outside `press`: a repeated press that is ignored there would
    // otherwise still make the browser load the address.
    onPress: (event: GestureResponderEvent) => {
      // Keeps a browser from loading the address.
      event?.preventDefault?.();
      press(event);
    },
    ...props,
    'dd-action-name': getActionName({ ...props, eventName, children }),
  } as const;
  // In both forms `_text` is spread after these, so it can override them.
  const label: TextProps = { variant, underline: isUnderlined, color };

  if (isInline) {
    return (
      <Text {...label} {...(common as TextProps)} {..._text}>
        {children}
      </Text>
    );
  }
  // An empty `to` gives no `href` at all. React Native needs strings inside a text element, so
  // words are wrapped below, while other children are drawn as they are.
  const address = { href: to || undefined };
  return (
    <Pressable {...common} {...address}>
      {wordsOf(children) !== undefined ? (
        <Text {...label} {..._text}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Pressable>
  );
}

/** A text, or anything else, that takes the guest somewhere. */
const LinkBase = addWithConfig(PlainLink);
export default LinkBase;

/** For dark backgrounds. */
export const SecondaryLink = LinkBase.withConfig(({ isSelected }) => ({
  color: isSelected ? '#000' : Styles.color.white,
}));
