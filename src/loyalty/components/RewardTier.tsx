/*
 * Shows the reward tier that the guest has chosen, with its points and a link for changing it, and
 * a skeleton for the time before it is known. The tier and the opening of the modal both come from
 * the parent.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import type { RewardTierRecord } from '@/api/content/loyaltyProgramme';
import Styles from '@/ui/legacy-styles/styles';
import { Button, HStack, Skeleton, Text, VStack } from '@/universal-components';

/**
 * The caller's `_text` is spread last and wins over `fontSize`: the link below passes `sm` there,
 * which replaces the default `md`.
 */
export const LinkButton = Button.withConfig(({ fontSize = 'md', _text }) => ({
  variant: 'ghost',
  _text: { underline: true, fontSize, ..._text },
  _hover: { _text: { color: Styles.color.tertiary } },
}));

/**
 * Without padding and minimum width the text lines up with the left edge of the tier's name.
 */
export function RewardSelectionLink({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <LinkButton
      testID="reward-selection-link"
      alignSelf="flex-start"
      px="0"
      minWidth="0"
      _text={{ color: 'token.text-link-hover', fontSize: 'sm', underline: true, textAlign: 'left' }}
      onPress={onPress}
    >
      {formatMessage({ id: 'rewardsManagementChangeRewardLevel' })}
    </LinkButton>
  );
}

interface RewardTierProps extends ComponentProps<typeof VStack> {
  openChangeRewardsModal: () => void;
  /**
   * Without a tier the component draws nothing; the skeleton is left to the parent. A tier that
   * has no points is shown with 0.
   */
  selectedTier?: RewardTierRecord;
}

/**
 * The other props go to the outer stack after its defaults, so a caller can change the spacing.
 */
export function RewardTier({ openChangeRewardsModal, selectedTier, ...props }: RewardTierProps) {
  const { formatMessage } = useIntl();
  if (!selectedTier) return null;
  return (
    <VStack testID="reward-tier" space="1" {...props}>
      <Text variant="copyTwo">{formatMessage({ id: 'rewardsManagementChoosenLevel' })}</Text>
      <HStack space="2" alignItems="center">
        <Text testID="reward-tier-title" flex={1} fontWeight="bold">
          {selectedTier.name?.locale}
        </Text>
        <Text
          testID="reward-tier-points"
          minWidth="25%"
          textAlign="right"
          fontWeight="bold"
          color={Styles.color.red}
        >
          {formatMessage({ id: 'rewardsManagementPoints' }, { points: selectedTier.points ?? 0 })}
        </Text>
      </HStack>
      <RewardSelectionLink onPress={openChangeRewardsModal} />
    </VStack>
  );
}

/**
 * The widths double as React keys, so they have to differ from each other.
 */
export const RewardTierSkeleton = () => (
  <VStack testID="reward-tier-skeleton" space="5" py="2">
    {['50%', '100%', '40%'].map((width) => (
      <Skeleton.Text key={width} lines={1} width={width} />
    ))}
  </VStack>
);
