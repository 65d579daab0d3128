/*
 * Draws the card that the For-you row is built from, and the picture or icon at its left.
 * `ActionCard` takes its colours from a theme, sizes itself by the window and logs each press
 * before handing it to the caller. `LeftIcon` is separate, so callers can pass any other node as
 * the picture.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type ImageSourcePropType, useWindowDimensions } from 'react-native';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { IconWithBadge } from '@/ui/cards/IconWithBadge';
import { Box, Image, PictorialIcons, QuickAction, Text } from '@/vq-design-system/src';
import { CARD_WIDTH_PERCENTAGE, ROW_HEIGHT, THEMES } from '../model/quickActions';

/**
 * Checks own keys only, so that an inherited name such as "toString" isn't taken for an icon. The
 * type guard lets `LeftIcon` index `PictorialIcons` without a cast.
 */
const isPictorialIcon = (key: string): key is keyof typeof PictorialIcons =>
  Object.hasOwn(PictorialIcons, key);

/** A picture, or a pictorial icon by its key. */
export function LeftIcon({
  source,
  badgeText,
}: {
  source: ImageSourcePropType | string;
  badgeText?: string;
}) {
  if (typeof source !== 'string')
    return <Image source={source} alt="" width={72} height={76} resizeMode="contain" />;
  // An unknown key still gets an icon, so the card keeps its layout. The badge is left out in this
  // case.
  if (!isPictorialIcon(source)) return <PictorialIcons.Donut />;
  if (badgeText)
    return (
      <IconWithBadge
        pictorialIcon={source}
        badgeText={badgeText}
        badgePositionLeft={1}
        badgePositionBottom={1}
      />
    );
  const Icon = PictorialIcons[source];
  return <Icon />;
}

interface ActionCardProps extends Pick<ComponentProps<typeof QuickAction>, 'testID' | 'width' | 'children'> {
  title: string;
  body: string;
  bodyLines?: number;
  picture?: ReactNode;
  /** A key of `THEMES`. */
  theme?: string;
  /** What the press is logged as; the title by default. */
  action?: string;
  /**
   * Without it the card is disabled.
   */
  onPress?: () => void;
}

/** The one look of the cards in the For-you row. */
export function ActionCard({
  title,
  body,
  bodyLines = 3,
  picture,
  theme = '',
  action,
  onPress,
  children,
  ...props
}: ActionCardProps) {
  // The width follows the window, so the card is resized when the device is rotated. A `width`
  // from the caller wins, because the remaining props are spread last.
  const { width } = useWindowDimensions();
  const logElementClick = useLogElementClick();
  // A theme that isn't in `THEMES` gives the default background. The text colour then stays
  // undefined, which lets title and body each fall back to their own shade.
  const { backgroundColor = 'surface_3', textColor } = THEMES[theme] ?? {};

  // Logs first, so the press is recorded even if the handler navigates away. Without an `action`,
  // a title such as "Earn More Points" is logged as "earn_more_points".
  const press = () => {
    logElementClick({
      element_name: 'quick_action',
      element: 'area',
      element_action: action ?? title.toLowerCase().replaceAll(' ', '_'),
    });
    onPress?.();
  };

  return (
    <QuickAction
      icon="ChevronRight"
      accessibilityRole="button"
      width={width * CARD_WIDTH_PERCENTAGE}
      minHeight={ROW_HEIGHT}
      cardProps={{ backgroundColor, color: textColor, px: '3', py: '2' }}
      leftSection={
        picture && (
          <Box width={72} mr="1" alignItems="center">
            {picture}
          </Box>
        )
      }
      _middleSectionContainer={{ alignItems: 'stretch', gap: '1' }}
      disabled={!onPress}
      onPress={press}
      {...props}
    >
      <Text variant="headingXs" numberOfLines={2} color={textColor ?? 'secondary'} loadingText={title}>
        {title}
      </Text>
      <Text variant="bodyXs" numberOfLines={bodyLines} color={textColor ?? 'secondary_1'} loadingText={body}>
        {body}
      </Text>
      {children}
    </QuickAction>
  );
}
