/*
 * Lays out one list line: an icon or custom node in front, a title with an optional subtitle, a
 * value and a trailing node. The same laid-out row is returned bare when there is no press
 * handler, or wrapped in a button when there is one.
 */
import type { ReactNode } from 'react';
import { Box, HStack, Icons, Pressable, Text } from '@/vq-design-system/src';
import type { IconName } from '../controls/PressableIcon';

interface ListRowProps {
  title: string;
  subtitle?: string;
  icon?: IconName;
  /** In the icon's place: an avatar, a card. */
  left?: ReactNode;
  value?: string;
  /** In the chevron's place: a switch, another icon. */
  right?: ReactNode;
  /** Makes the row a button with a chevron. */
  onPress?: () => void;
  /**
   * Has an effect only together with `onPress`, since the bare row ignores it.
   */
  isDisabled?: boolean;
  testID?: string;
}

export function ListRow({
  title,
  subtitle,
  icon,
  left,
  value,
  right,
  onPress,
  isDisabled,
  testID,
}: ListRowProps) {
  const Icon = icon && Icons[icon];
  // The test id goes on this stack only when nothing wraps it; with `onPress` the outer Pressable
  // carries it. A `right` of `null` isn't `undefined`, so it leaves a pressable row without a
  // chevron.
  const row = (
    <HStack minHeight={56} py="3" space="3" alignItems="center" testID={onPress ? undefined : testID}>
      {Icon ? <Icon /> : left}
      <Box flex={1}>
        <Text variant="labelMd">{title}</Text>
        {subtitle ? (
          <Text variant="bodyS" color="secondary_2">
            {subtitle}
          </Text>
        ) : null}
      </Box>
      {value ? <Text textAlign="right">{value}</Text> : null}
      {right === undefined && onPress ? <Icons.ChevronRight color="secondary_2" /> : right}
    </HStack>
  );
  if (!onPress) return row;
  return (
    <Pressable
      accessibilityRole="button"
      isDisabled={isDisabled}
      opacity={isDisabled ? 0.56 : 1}
      _pressed={{ opacity: 0.7 }}
      testID={testID}
      onPress={() => onPress()}
    >
      {row}
    </Pressable>
  );
}
