import { Box } from '../../primitives/layout/Box';
import { HStack } from '../../primitives/layout/layout';
import { Text } from '../../primitives/text/Text';
import { ClearButton, SearchMark } from '../search/searchParts';
import { useBlink } from '../search/useBlink';

interface FakeSearchProps {
  placeholder?: string;
  value?: string;
  /** A whole text that begins with the value: its rest is drawn faintly behind the caret. */
  autoCompleteValue?: string;
  /** Draws the focused look even while the value is empty. */
  pressed?: boolean;
  isLoading?: boolean;
  isInvalid?: boolean;
  onChangeText?: (text: string) => void;
}

const restOf = (whole: string, start: string) =>
  start && whole.toLowerCase().startsWith(start.toLowerCase()) ? whole.slice(start.length) : '';

/** Looks like a search field, and can show how the guest's text might go on. Lies over the field that is typed into. */
export function FakeSearch({
  placeholder,
  value = '',
  autoCompleteValue = '',
  pressed = false,
  isLoading = false,
  isInvalid = false,
  onChangeText,
}: FakeSearchProps) {
  const isCaretVisible = useBlink();
  return (
    <HStack
      position="absolute"
      width="full"
      alignItems="center"
      justifyContent="space-between"
      backgroundColor="surface_2"
      borderColor={isInvalid ? 'error' : 'secondary_4'}
      borderRadius="md"
      borderWidth={2}
      px="4"
      py="2.5"
    >
      <Box mr="2">
        <SearchMark isLoading={isLoading} />
      </Box>
      <HStack flex={1} minHeight={24} alignItems="center">
        {value || pressed ? (
          <Text noOfLines={1}>
            <Text fontFamily="body" fontWeight="700">
              {value}
            </Text>
            <Text fontFamily="body" fontWeight="800" color={isCaretVisible ? 'secondary_1' : 'transparent'}>
              |
            </Text>
            <Text color="secondary_2">{restOf(autoCompleteValue, value)}</Text>
          </Text>
        ) : (
          <Text noOfLines={1} color="secondary_1">
            {placeholder}
          </Text>
        )}
      </HStack>
      {value !== '' && <ClearButton onPress={() => onChangeText?.('')} tabIndex={onChangeText ? 0 : -1} />}
    </HStack>
  );
}
