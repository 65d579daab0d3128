/*
 * Draws one toast: an icon, the message and, if given, an underlined call to action, in the
 * colours of its variant. It holds no state and no timer; showing and removing it is up to the
 * owner.
 */
import type { ToastVariant } from '@/core/events/toastChannel';
import { Announcement } from '@/kit/device/announced';
import { EverydayIcons } from '@/vq-design-system/src/components/icons/everydayIcons';
import { HStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Pressable } from '@/vq-design-system/src/components/primitives/pressable/Pressable';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';

interface ToastProps {
  message: string;
  variant: ToastVariant;
  /**
   * Only a label. The whole toast is the press target, so onPress runs wherever it is touched,
   * with or without this text.
   */
  ctaText?: string;
  onPress: () => void;
}

/** Clear of the tab bar, and of a button at the foot of the screen. */
const BOTTOM_ROOM = '80px';

/**
 * Ground and ink belong together as a pair: ink colours the icon and both texts, so change one
 * only with an eye to the other.
 */
const looks = {
  success: { Icon: EverydayIcons.CircleCheck, ground: 'interface.justGreen.900', ink: 'surface_2' },
  error: { Icon: EverydayIcons.Remove, ground: 'interface.cautionRed.900', ink: 'surface_2' },
  // The dark step of this hue has too little contrast with brown text.
  warning: { Icon: EverydayIcons.Error, ground: 'warning', ink: 'coffeeBrown' },
  default: { Icon: EverydayIcons.Info, ground: 'secondary', ink: 'surface_2' },
};

export function Toast({ message, variant, ctaText, onPress }: ToastProps) {
  // A variant that isn't in the table at run time gets the default look instead of failing on the
  // destructuring.
  const { Icon, ground, ink } = looks[variant] ?? looks.default;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="alert"
      testID="toast"
      mx="4"
      mb={BOTTOM_ROOM}
      borderRadius="s"
      shadow="1"
      bg={ground}
    >
      <Announcement>{message}</Announcement>
      <HStack alignItems="center" space="2" px="4" py="3">
        <Icon color={ink} />
        <Text variant="bodyS" color={ink} flex={1}>
          {message}
        </Text>
        {ctaText && (
          <Text variant="headingXs" color={ink} underline>
            {ctaText}
          </Text>
        )}
      </HStack>
    </Pressable>
  );
}
