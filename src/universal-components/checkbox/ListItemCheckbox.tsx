import type { ComponentProps } from 'react';
import { HStack, Pressable, Text } from '../components';
import { addWithConfig } from '../config/withConfig';
import { Checkbox } from './Checkbox';

export type ListItemCheckboxProps<Value extends string | number> = Omit<
  ComponentProps<typeof Pressable>,
  'children' | 'onPress'
> & {
  value: Value;
  label: string;
  isChecked?: boolean;
  onChange?: (value: Value) => void;
  /** Draws no rule below the row. */
  isLastItem?: boolean;
};

const touched = { bg: 'token.background-hover' };

/** A row of a list that is checked as a whole. */
function PlainListItemCheckbox<Value extends string | number>({
  value,
  label,
  isChecked = false,
  onChange,
  disabled,
  isLastItem = false,
  accessibilityLabel = label,
  ...props
}: ListItemCheckboxProps<Value>) {
  const isDisabled = Boolean(disabled);
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: isChecked }}
      accessibilityHint=""
      py={0}
      width="full"
      bg="token.background-pattern"
      _pressed={touched}
      _hover={touched}
      pointerEvents="box-only"
      disabled={isDisabled}
      onPress={() => onChange?.(value)}
      {...props}
    >
      <HStack
        justifyContent="space-between"
        alignItems="center"
        space="3"
        mx="$4"
        py="$2"
        borderBottomWidth={isLastItem ? 0 : 1}
        borderColor="token.border-color-options"
      >
        <Text flexShrink={1} color={isDisabled ? 'token.text-disabled' : 'token.text-default'}>
          {label}
        </Text>
        {/* Only a picture: the row is the control. */}
        <Checkbox
          accessibilityRole="none"
          aria-hidden
          tabIndex={-1}
          accessibilityLabel={label}
          accessibilityHint=""
          value={String(value)}
          my="$2.5"
          isDisabled={isDisabled}
          isChecked={isDisabled || isChecked}
          isNullVariation={isDisabled}
        />
      </HStack>
    </Pressable>
  );
}

export const ListItemCheckbox = addWithConfig(PlainListItemCheckbox);
