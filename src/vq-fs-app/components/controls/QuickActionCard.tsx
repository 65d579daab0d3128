/*
 * Shows an icon and a headline side by side in a pressable card.
 */
import { HStack, Icons, QuickAction, Text } from '@/vq-design-system/src';
import { getTestID } from '../getTestID';
import type { IconName } from './PressableIcon';

interface QuickActionCardProps {
  variant: IconName;
  headline: string;
  onPress?: () => void;
  testID: string;
}

export function QuickActionCard({ variant, headline, onPress, testID }: QuickActionCardProps) {
  const Icon = Icons[variant];
  // One `testID` yields three: with "pay", the card gets "pay", the icon "icon-pay" and the text
  // "pay-text".
  return (
    <QuickAction accessibilityRole="button" testID={getTestID(testID)} onPress={() => onPress?.()}>
      <HStack width="full" space="3" alignItems="center">
        <Icon testID={getTestID(`icon-${testID}`)} />
        <Text variant="labelMd" flex={1} testID={getTestID(`${testID}-text`)}>
          {headline}
        </Text>
      </HStack>
    </QuickAction>
  );
}
