/*
 * Turns a design system icon into a button with a spoken label and a touch area larger than its
 * layout space. It also derives `IconName` from the icon set, so components that take one accept
 * only names found there.
 */
import type { ComponentProps } from 'react';
import { Box, Icons, Pressable } from '@/vq-design-system/src';
import { type Copy, getCopy } from '../../copy/copy';

export type IconName = keyof typeof Icons;

interface PressableIconProps extends Omit<ComponentProps<typeof Box>, 'variant'> {
  variant: IconName;
  color?: string;
  onPress?: () => void;
}

/**
 * Icons map to keys of the copy and not to texts, so the label is looked up at render in the copy
 * that `getCopy` then returns.
 */
const LABELS: Partial<Record<IconName, keyof Copy['controls']>> = {
  ArrowLeft: 'back',
  Close: 'close',
  Help: 'help',
  Upload: 'share',
  Info: 'info',
  Settings: 'settings',
};

/** Takes an icon's room and a finger's touch. An icon that `LABELS` lacks needs an `accessibilityLabel`. */
export function PressableIcon({
  variant,
  onPress,
  testID,
  color,
  accessibilityLabel,
  ...props
}: PressableIconProps) {
  const Icon = Icons[variant];
  const label = LABELS[variant];
  // The button measures 44, but its margin of -10px on each side leaves 44 - 20 = 24 in the
  // layout.
  return (
    <Box {...props}>
      <Pressable
        width={44}
        height={44}
        m="-10px"
        alignItems="center"
        justifyContent="center"
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel ?? (label && getCopy().controls[label])}
        testID={testID ?? variant}
        disableSkeleton
        onPress={() => onPress?.()}
      >
        <Icon color={color} disableSkeleton />
      </Pressable>
    </Box>
  );
}
