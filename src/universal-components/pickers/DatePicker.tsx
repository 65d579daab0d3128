/*
 * Shows days in a row that scrolls sideways and lets one of them be chosen. The choice lives in
 * `useControllableState`, not in the cells: a press calls `select` with the item's value, and on
 * the next render the cell whose value is strictly equal to the choice is drawn as selected. The
 * list and its cells carry the radio roles, so that the row is announced as one choice among
 * several.
 */
import type { ComponentProps } from 'react';
import { useControllableState } from '@/kit/useControllableState';
import { Box, FlatList, Header, Pressable, Text } from '../components';
import { addWithConfig } from '../config/withConfig';

interface DateItem<Value> {
  /**
   * Compared with `===` and turned into a string for the list key. Values must therefore differ as
   * strings, and objects would match only by reference.
   */
  readonly value: Value;
  /** The upper label, such as a weekday. */
  readonly day: string;
  readonly date: string;
  readonly isDisabled?: boolean;
  readonly accessibilityLabel?: string;
}

export type DatePickerProps<Value> = Omit<ComponentProps<typeof Box>, 'children'> & {
  header?: string;
  data: readonly DateItem<Value>[];
  value?: Value;
  /** Without one, the first day is selected. */
  defaultValue?: Value;
  onChangeValue?: (value: Value) => void;
};

/**
 * The cell never reads the value, so `unknown` spares it the type parameter; the picker binds the
 * value into `onPress`.
 */
interface DayCellProps {
  item: DateItem<unknown>;
  isSelected: boolean;
  onPress: () => void;
}

const touched = { bg: 'token.background-hover' };

function DayCell({ item, isSelected, onPress }: DayCellProps) {
  const { day, date, isDisabled = false, accessibilityLabel = '' } = item;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint=""
      accessibilityState={{ selected: isSelected, disabled: isDisabled }}
      isDisabled={isDisabled}
      onPress={onPress}
      borderWidth={1}
      rounded={8}
      p="$4"
      minWidth="104px"
      mr="$2"
      borderColor={isSelected ? 'token.border-color-active' : 'token.border-color-default'}
      bg={isSelected ? 'token.background-button-secondary-hover' : 'token.background-pattern'}
      _hover={touched}
      _pressed={touched}
      _disabled={{ bg: 'token.background-input-disabled' }}
    >
      <Text
        fontSize="14px"
        lineHeight="16px"
        color={isSelected ? 'token.text-active' : 'token.text-input-placeholder'}
      >
        {day}
      </Text>
      <Text
        fontSize="16px"
        lineHeight="20px"
        color={isDisabled ? 'token.text-disabled' : 'token.text-default'}
      >
        {date}
      </Text>
    </Pressable>
  );
}

/** One day out of a row of them. */
function PlainDatePicker<Value>({
  header,
  data,
  value,
  defaultValue,
  onChangeValue,
  ...props
}: DatePickerProps<Value>) {
  // With neither `value` nor `defaultValue`, the first item's value is the start. An empty `data`
  // gives undefined through `?.`, and no cell is drawn.
  const [selected, select] = useControllableState<Value>({
    value,
    defaultValue: defaultValue || data[0]?.value,
    handleValueChange: onChangeValue,
  });
  // `renderItem` is a new function at each render, which makes the list redraw its cells when
  // `selected` changes while `data` stays the same. A memoised one would need `extraData`.
  return (
    <Box role="group" ml="$4" {...props}>
      <Header variant="headerTwo">{header}</Header>
      <Box height="72px" mb="$8">
        <FlatList
          horizontal
          accessibilityRole="radiogroup"
          showsHorizontalScrollIndicator={false}
          data={data}
          keyExtractor={(item) => String(item.value)}
          renderItem={({ item }) => (
            <DayCell item={item} isSelected={item.value === selected} onPress={() => select(item.value)} />
          )}
        />
      </Box>
    </Box>
  );
}

export const DatePicker = addWithConfig(PlainDatePicker);
