/*
 * Draws one service mode as a radio button with a name and a description, and supplies the box
 * that holds a group of them. It keeps no state: the parent says which option is selected and acts
 * on `onSelect`. An unavailable mode stays visible but can't be pressed, while a hidden one isn't
 * drawn at all.
 */
import { useIntl } from 'react-intl';
import type { ServiceMode } from '@/core/constants/ordering';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack, Pressable, Text, VStack } from '@/universal-components';

export const Container = Box.withConfig({
  py: '1',
  borderTopWidth: 1,
  borderColor: Styles.color.grey.four,
  bg: Styles.color.cardBackground,
  borderBottomRadius: Styles.borderRadius,
});

interface PickupServiceModeOptionProps {
  serviceMode: ServiceMode;
  header: string;
  description: string;
  /** The restaurant has the mode, but not now. */
  unavailable?: boolean;
  /**
   * Takes precedence over `unavailable`: a mode with both set isn't drawn.
   */
  hidden?: boolean;
  isSelected: boolean;
  onSelect: () => void;
}

export function PickupServiceModeOption({
  serviceMode,
  header,
  description,
  unavailable,
  hidden = false,
  isSelected,
  onSelect,
}: PickupServiceModeOptionProps) {
  const { formatMessage } = useIntl();
  if (hidden) return null;
  // The state is put into the words as well as the colour, so "Curbside" reads "Curbside
  // (unavailable)" both on screen and to a screen reader.
  const label = unavailable ? `${header} (${formatMessage({ id: 'unavailable' })})` : header;
  const color = unavailable ? Styles.color.grey.one : 'token.text-default';
  return (
    <Pressable
      accessibilityHint={description}
      accessibilityLabel={label}
      accessibilityRole="radio"
      aria-checked={isSelected}
      isDisabled={unavailable}
      onPress={onSelect}
      px="$6"
      py="2"
      testID={`service-mode-${serviceMode}`}
    >
      <HStack alignItems="center" space="3">
        <RadioIndicator isDisabled={unavailable} isSelected={isSelected} />
        <VStack flex={1}>
          <Text bold color={color} fontSize="md" variant="copyOne">
            {label}
          </Text>
          <Text color={color} fontSize="sm" variant="copyOne">
            {description}
          </Text>
        </VStack>
      </HStack>
    </Pressable>
  );
}
