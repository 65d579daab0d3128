/*
 * Shows an address on one line as a button that opens the search. With `openSheet` the parent runs
 * the sheet and gets the result itself. Without it, the field opens its own sheet, holds the
 * chosen result and passes it to `onChange` from an effect. The text comes from `value` either
 * way, so a choice shows only once the parent has passed it back.
 */
import { useEffect, useState } from 'react';
import { Icons, Pressable, Text } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import type { Language } from '../../copy/copy';
import { type AddressResult, useAddressSearchSheet } from './search/useAddressSearchSheet';

interface AddressDropdownInputProps {
  value?: string;
  placeholder?: string;
  /** Must be a stable function: a new one is called at once with the current address. */
  onChange?: (result: AddressResult) => void;
  language?: Language;
  /** In place of the field's own sheet. */
  openSheet?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * Copies `data` too, so the sheet, the held state and the parent don't share one object. Choosing
 * the same address again also makes a new object and is therefore reported again.
 */
const copyOf = ({ data, isValid }: AddressResult) => ({ data: { ...data }, isValid });

export function AddressDropdownInput({
  value,
  placeholder,
  onChange,
  language,
  openSheet,
  accessibilityLabel,
  testID = 'address-dropdown-input',
}: AddressDropdownInputProps) {
  const { open } = useAddressSearchSheet(language);
  const [held, setHeld] = useState<AddressResult>();
  // Reports nothing until a first address has been chosen.
  useEffect(() => {
    if (held) onChange?.(copyOf(held));
  }, [held, onChange]);

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel && `${accessibilityLabel}, ${value || placeholder}`}
      flexDirection="row"
      alignItems="center"
      columnGap="2"
      px="4"
      py="3"
      borderWidth={2}
      borderColor="secondary_4"
      borderRadius="md"
      backgroundColor="surface_2"
      testID={getTestID(testID)}
      onPress={() => (openSheet ? openSheet() : open((result) => setHeld(copyOf(result))))}
    >
      <Icons.Search color="secondary_1" />
      <Text flex={1} numberOfLines={1} color={value ? 'secondary' : 'secondary_2'}>
        {value || placeholder}
      </Text>
    </Pressable>
  );
}
