/*
 * Draws a pressable card with three columns: an optional left section, the children in the
 * flexible middle, and on the right either a short text or an icon. An outer Pressable handles the
 * touch, and the card inside it does the layout.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Box, Card, Icons, Pressable, Text } from '@/vq-design-system/src';
import { getTestID } from '../getTestID';
import type { IconName } from './PressableIcon';

interface QuickActionItemProps extends Omit<ComponentProps<typeof Pressable>, 'children'> {
  children?: ReactNode;
  leftSection?: ReactNode;
  icon?: IconName;
  iconColor?: string;
  /** Stands in the icon's place. */
  text?: string;
}

/**
 * `paddingX`, `paddingY` and `shadow` are picked out of the Pressable's props here, so they style
 * the inner card and not the touch area around it.
 */
export function QuickActionItem({
  children,
  leftSection,
  icon = 'ChevronRight',
  text = '',
  iconColor = 'base.coffeeBrown',
  paddingX = 20,
  paddingY = 20,
  shadow = 'none',
  ...props
}: QuickActionItemProps) {
  const Icon = Icons[icon];
  // The remaining props are spread last, so a caller can replace the radius and the role given
  // here.
  return (
    <Pressable borderRadius="md" accessibilityRole="button" {...props}>
      <Card
        flexDirection="row"
        columnGap="3"
        paddingX={paddingX}
        paddingY={paddingY}
        overflow="hidden"
        _container={{ shadow }}
        testID={getTestID('QuickActionItem card')}
      >
        {leftSection && (
          <Box justifyContent="center" testID={getTestID('quick-action-left-box')}>
            {leftSection}
          </Box>
        )}
        <Box flex={1} justifyContent="space-around" alignItems="flex-start">
          {children}
        </Box>
        <Box justifyContent="center" alignItems="flex-end">
          {text ? (
            <Text variant="labelS" color="base.alwaysRed">
              {text}
            </Text>
          ) : (
            <Icon color={iconColor} testID={getTestID('QuickActionItem icon')} />
          )}
        </Box>
      </Card>
    </Pressable>
  );
}
