/*
 * Draws one tier as a radio button with its picture, name, plain-text description and points. It
 * holds no state: the parent decides what is selected or disabled and what a press does.
 */
import { useIntl } from 'react-intl';
import type { RewardTierRecord } from '@/api/content/loyaltyProgramme';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, Icons, Pressable, Text, VStack } from '@/vq-design-system/src';
import { blockContentToPlainText } from '../../model/blockContent';

interface TierOptionProps {
  tier: RewardTierRecord;
  isSelected: boolean;
  isDisabled: boolean;
  /**
   * Also called for the option that is already selected; the parent tells the two cases apart.
   */
  onPress: () => void;
}

export function TierOption({ tier, isSelected, isDisabled, onPress }: TierOptionProps) {
  const { formatMessage } = useIntl();
  // Selection changes only the border's colour and fills a box of fixed width, so the row keeps
  // its layout when the choice moves. A tier without points shows 0.
  return (
    <Pressable accessibilityRole="radio" aria-checked={isSelected} isDisabled={isDisabled} onPress={onPress}>
      <HStack
        p="3"
        space="3"
        alignItems="center"
        bg="surface_2"
        borderRadius="md"
        borderWidth={2}
        borderColor={isSelected ? 'secondary' : 'secondary_5'}
      >
        <Picture image={tier.image} width="64px" height="64px" />
        <VStack flex={1} space="0.5">
          <Text variant="labelMd">{tier.name?.locale}</Text>
          <Text variant="bodyXs" color="secondary_1">
            {blockContentToPlainText(tier.description?.localeRaw)}
          </Text>
          <Text variant="labelS" color="primaryAccent_1">
            {formatMessage({ id: 'rewardsManagementPoints' }, { points: tier.points ?? 0 })}
          </Text>
        </VStack>
        <Box width="24px">{isSelected && <Icons.CircleCheck color="secondary" />}</Box>
      </HStack>
    </Pressable>
  );
}
