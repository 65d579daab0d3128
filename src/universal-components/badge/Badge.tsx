/*
 * Draws a short text in a box, with an optional icon before it. The kit resolves the variant into
 * a look, which is then shared out: the colour to the icon, the text style to the children and the
 * rest to the box.
 */
import type { ComponentProps } from 'react';
import { TextChildren } from '@/kit/components/TextChildren';
import { Box } from '../components';
import { addWithConfig } from '../config/withConfig';
import { Icon, type IconProps } from '../icons/Icon';
import { kit } from '../kit';

/**
 * Variants outside this list ignore iconName.
 */
const WITH_ICON = ['default-solid', 'default-outline', 'default-subtle'];

export type BadgeProps = ComponentProps<typeof Box> & {
  /** An icon before the text; "number-solid" has none. */
  iconName?: IconProps['variant'];
};

function PlainBadge({ accessibilityLabel, iconName, children, ...props }: BadgeProps) {
  // The icon check below reads the variant from the props and not from this look, so a badge given
  // no variant shows no icon.
  const { color, _text, ...look } = kit.useLookProps('Badge', { ...props });
  return (
    <Box {...look} accessibilityLabel={accessibilityLabel}>
      {iconName && WITH_ICON.includes(props.variant ?? '') && (
        <Icon variant={iconName} size="xs" marginRight="$1" color={color as string} />
      )}
      <TextChildren kit={kit} look={_text}>
        {children}
      </TextChildren>
    </Box>
  );
}

export const Badge = addWithConfig(PlainBadge);
