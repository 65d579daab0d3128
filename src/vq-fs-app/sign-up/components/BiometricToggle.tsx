/*
 * Lays out a title and an explanation beside a switch whose state belongs to the caller.
 */
import { HStack, Switch, Text, VStack } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';

interface BiometricToggleProps {
  title: string;
  content: string;
  isChecked: boolean;
  isDisabled?: boolean;
  onToggle: (isChecked: boolean) => void;
}

/**
 * `control` gathers `isChecked`, `isDisabled` and `onToggle` and passes them on to the switch, so
 * a prop added to the interface reaches it too.
 */
export const BiometricToggle = ({ title, content, ...control }: BiometricToggleProps) => (
  <HStack space="4" alignItems="center">
    <VStack flex={1} space="1">
      <Text variant="labelMd">{title}</Text>
      <Text variant="bodyS" color="secondary_2">
        {content}
      </Text>
    </VStack>
    <Switch testID={getTestID('Toggle')} accessibilityLabel={title} {...control} />
  </HStack>
);
