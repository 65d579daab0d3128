/*
 * Shows a reward's cost after an icon that depends on whether it is locked. The look from the kit
 * is split between box, icon and text.
 */
import type { ComponentProps } from 'react';
import { TextChildren } from '@/kit/components/TextChildren';
import { Box } from '../components';
import { addWithConfig } from '../config/withConfig';
import { Icon } from '../icons/Icon';
import { kit } from '../kit';

export type RewardsBadgeProps = ComponentProps<typeof Box> & { isLocked?: boolean };

/** What a reward costs, behind the programme's emblem or a lock. */
function PlainRewardsBadge({ accessibilityLabel, children, ...props }: RewardsBadgeProps) {
  // isLocked goes into the look and is read back from it, and taking it out here keeps it off the
  // Box.
  const { color, _text, isLocked, ...look } = kit.useLookProps('RewardsBadge', { ...props });
  // The box is a single element for screen readers only if it has a label.
  return (
    <Box {...look} accessible={Boolean(accessibilityLabel)} accessibilityLabel={accessibilityLabel}>
      <Icon variant={isLocked ? 'locked' : 'rewards'} size="xs" mr="$1" color={color as string} />
      <TextChildren kit={kit} look={_text}>
        {children}
      </TextChildren>
    </Box>
  );
}

export const RewardsBadge = addWithConfig(PlainRewardsBadge);
