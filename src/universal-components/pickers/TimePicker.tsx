/*
 * Shows time slots in a vertical list that scrolls within a limited height, and lets one be
 * chosen. The picker keeps the chosen value through `useControllableState` and hands each row a
 * flag and a callback, so the rows hold no state of their own. A press passes the slot's value to
 * `choose`, and the comparison in `renderItem` moves the check mark on the next render.
 */
import type { ComponentProps } from 'react';
import { useControllableState } from '@/kit/useControllableState';
import { Box, FlatList, Header, Pressable, Text, VStack } from '../components';
import { addWithConfig } from '../config/withConfig';
import { Icon } from '../icons/Icon';

interface TimeSlot {
  /**
   * Used as the list key without conversion and compared to find the chosen row, so it must be
   * unique within `data`.
   */
  readonly value: string;
  readonly time: string;
  readonly isDisabled?: boolean;
  readonly accessibilityLabel?: string;
}

export type TimePickerProps = Omit<ComponentProps<typeof VStack>, 'children'> & {
  header?: string;
  data: readonly TimeSlot[];
  value?: string;
  /** Without one, the first slot is chosen. */
  defaultValue?: string;
  onChangeValue?: (value: string) => void;
};

interface TimePickerPressableProps {
  slot: TimeSlot;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Shared by the rows and the list's limit, which is 5 * 52 = 260. Changing the row height anywhere
 * else would leave a slot cut off at the lower edge.
 */
const ROW_HEIGHT = 52;
const touched = { bg: 'token.background-hover' };

function TimePickerPressable({ slot, isSelected, onPress }: TimePickerPressableProps) {
  // A disabled slot shows no check mark even when it is the chosen one, though its accessibility
  // state still reports it as selected.
  const { time, isDisabled = false, accessibilityLabel } = slot;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint=""
      accessibilityState={{ selected: isSelected, disabled: isDisabled }}
      isDisabled={isDisabled}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      width="full"
      height={ROW_HEIGHT}
      p="$4"
      borderBottomWidth={1}
      borderColor="token.border-color-default"
      _hover={touched}
      _pressed={touched}
    >
      {isSelected && !isDisabled && (
        <Icon variant="check" color="token.icon-active" mr="$2" testID="time-picker-check" />
      )}
      <Text fontSize="14px" color={isDisabled ? 'token.text-disabled' : 'token.text-default'}>
        {time}
      </Text>
    </Pressable>
  );
}

/** One time out of a list, of which five show at once. */
function PlainTimePicker({ header, data, value, defaultValue, onChangeValue, ...props }: TimePickerProps) {
  // The fallback is a slot's `value`, not its `time`. With an empty list it is undefined.
  const [chosen, choose] = useControllableState({
    value,
    defaultValue: defaultValue || data[0]?.value,
    handleValueChange: onChangeValue,
  });
  // `nestedScrollEnabled` lets the list scroll on Android when the picker itself sits inside a
  // scrolling screen.
  return (
    <VStack width="full" accessibilityRole="radiogroup" {...props}>
      <Header variant="headerTwo">{header}</Header>
      <Box maxHeight={5 * ROW_HEIGHT}>
        <FlatList
          nestedScrollEnabled
          data={data}
          keyExtractor={(slot) => slot.value}
          renderItem={({ item }) => (
            <TimePickerPressable
              slot={item}
              isSelected={item.value === chosen}
              onPress={() => choose(item.value)}
            />
          )}
        />
      </Box>
    </VStack>
  );
}

export const TimePicker = addWithConfig(PlainTimePicker);
