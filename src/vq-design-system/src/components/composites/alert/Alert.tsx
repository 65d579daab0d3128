/*
 * Draws a message strip with an icon and a pressable call to action. The 'Alert' look is worked
 * out from the caller's props and the variant, then split: `_icon` goes to the icon, `_text` to
 * both the message and the action, and the rest to the outer stack, where a given width replaces
 * the default.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type AccessibilityRole, useWindowDimensions } from 'react-native';
import { isWebPlatform } from '@/core/config/environment';
import { kit } from '../../../kit';
import { useFocusStyles } from '../../../theme/focusStyles';
import { Icons } from '../../icons/icons';
import { Box } from '../../primitives/layout/Box';
import { HStack } from '../../primitives/layout/layout';
import { Pressable } from '../../primitives/pressable/Pressable';
import { Text, type TextProps } from '../../primitives/text/Text';
import { Words } from '../words/Words';
import type { AlertOverride } from './alertOverride';

/**
 * Follows the keys of the look's variants, so a variant added there needs an entry in `MARKS` too.
 */
export type AlertVariant = keyof typeof AlertOverride.variants;

/**
 * `name` ends the icon's test id, as in `alert-infoIcon`.
 */
const MARKS = {
  info: { Icon: Icons.Info, name: 'infoIcon' },
  success: { Icon: Icons.CircleCheck, name: 'successIcon' },
  caution: { Icon: Icons.Remove, name: 'cautionIcon' },
  warning: { Icon: Icons.Error, name: 'warningIcon' },
};

type StackProps = ComponentProps<typeof HStack>;

export type AlertProps = Omit<StackProps, 'variant'> & {
  variant?: AlertVariant;
  /** The message. */
  children?: ReactNode;
  /**
   * Without it the pressable is still drawn, but hidden from readers and left out of the tab
   * order.
   */
  ctaText?: string;
  ctaOnPress?: () => void;
  /** The role of the call to action. */
  accessibilityRole?: AccessibilityRole;
};

/** A coloured strip with a message and a call to action. */
export function Alert({
  variant,
  children,
  ctaText,
  ctaOnPress,
  testID = 'alert',
  accessibilityRole = 'link',
  ...props
}: AlertProps) {
  // Follows changes of the window such as a rotation, so the default width stays current.
  const { width } = useWindowDimensions();
  // `variant` was taken out of `props` above and has to be put back here, or the look would lose
  // its colours.
  const { _icon, _text, ...strip } = kit.useLookProps('Alert', { ...props, variant }) as StackProps & {
    _icon?: ComponentProps<typeof Icons.Info>;
    _text?: TextProps;
  };
  // No variant gives the warning icon, and so does one that `MARKS` lacks, which the types rule
  // out but data at run time may not. Only the icon falls back; the look gets the variant as it
  // came.
  const { Icon, name } = MARKS[variant ?? 'warning'] ?? MARKS.warning;
  return (
    <HStack
      accessibilityRole="alert"
      width={isWebPlatform() ? undefined : width - 8}
      {...strip}
      testID={testID}
    >
      <HStack flex={2} mr="2">
        <Icon {..._icon} testID={`${testID}-${name}`} />
        <Box flex={1} justifyContent="flex-start">
          <Words variant="bodyS" {..._text}>
            {children}
          </Words>
        </Box>
      </HStack>
      <Pressable
        accessibilityRole={accessibilityRole}
        // Readers would stop at a link without a name.
        {...(!ctaText && { 'aria-hidden': true, tabIndex: -1 })}
        onPress={ctaOnPress}
        _focusVisible={useFocusStyles()}
        testID={`${testID}-ctaOnPress`}
      >
        <Text {..._text} variant="labelS" textDecorationLine="underline" testID={`${testID}-ctaText`}>
          {ctaText}
        </Text>
      </Pressable>
    </HStack>
  );
}
