/*
 * Draws a text input with a search or clear icon at its end and a floating panel of places to
 * choose from. The text and the predictions belong to the parent, and edits and choices go out
 * through callbacks; the state kept here decides only whether the panel may show. Focus opens the
 * panel and a choice closes it, after which it takes both a new focus and an edit to bring it
 * back. The clear button reports through `onSelection` too, with two empty strings.
 */
import { type ComponentProps, useState } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard } from 'react-native';
import type { Prediction } from '@/platform/services/placesService';
import Styles from '@/ui/legacy-styles/styles';
import { Box, FormControl, HStack, Icon, Input, Pressable, Text } from '@/universal-components';
import { SHORTEST_QUERY } from './useLocationPredictions';

/** The number in a length such as "4px", without its sign. */
const styleToNumber = (text?: string) => Number(text?.replace(/[^\d.]/g, '') ?? '');

/** The input's own height. */
export const OPTIONS_LIST_WRAPPER_MARGIN_TOP = '$12';

type InputProps = ComponentProps<typeof Input>;

export interface AutocompleteOptionsDropdownProps extends Pick<InputProps, 'ref' | 'onBlur' | 'testID'> {
  /**
   * The input shows just this text, so an edit that the parent doesn't feed back is lost.
   */
  value: string;
  label?: string;
  errorMessage?: string;
  predictions: readonly Prediction[];
  /** Left out while an answer is awaited. */
  noPredictionsFoundText?: string;
  clearTextIconTitle: string;
  onInputChange: (text: string) => void;
  onSelection: (selection: { address: string; placeId: string }) => void;
}

/**
 * Lies over the right end of the input, whose `pr="12"` keeps the text from running beneath it;
 * change the two sizes together. While the field is empty it lets touches through, so a tap on the
 * search icon reaches the input.
 */
const EndOfInput = Box.withConfig({ position: 'absolute', top: 0, right: 0, size: '12' });
/**
 * Shared by the clear button and the search icon, so that the icon doesn't shift when one replaces
 * the other.
 */
const centered = { flex: 1, alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Absolute, so that opening it doesn't push the content below downwards. The top margin equals the
 * input's height and makes the panel start at its lower edge.
 */
const Panel = Box.withConfig({
  position: 'absolute',
  top: 0,
  width: 'full',
  mt: OPTIONS_LIST_WRAPPER_MARGIN_TOP,
  zIndex: Styles.zIndex.max,
  bg: 'token.background-pattern',
  shadow: '4',
  borderBottomRadius: styleToNumber(Styles.borderRadius),
});

/**
 * The line is on top of each row, which also parts the first row from the input.
 */
const PredictionRow = Pressable.withConfig({
  accessibilityRole: 'button',
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: '12',
  px: '3',
  py: '2',
  borderTopWidth: 1,
  borderColor: 'token.border-color-default',
  _pressed: { bg: 'token.background-hover' },
});

/**
 * An input whose predictions are drawn over the content below. Give its parents a `zIndex` above that of their later
 * siblings.
 */
export function AutocompleteOptionsDropdown({
  value,
  label,
  errorMessage,
  predictions,
  noPredictionsFoundText,
  clearTextIconTitle,
  onInputChange,
  onSelection,
  ...inputProps
}: AutocompleteOptionsDropdownProps) {
  // Names the search icon and, joined with `clearTextIconTitle`, the clear button.
  const searchLabel = useIntl().formatMessage({ id: 'searchLocation' });
  const [isOpen, setIsOpen] = useState(false);
  // Set by a choice, unset by the next edit. A parent that puts the chosen address into `value`
  // causes a lookup for it, and without this flag a return to the field would offer places for the
  // address just chosen.
  const [isJustSelected, setIsJustSelected] = useState(false);
  // With a shortest query of 3, "Ki" shows no panel and "Kin" does. Losing the focus doesn't close
  // it, so a row is still there to receive the press that took the focus away.
  const showsList = isOpen && !isJustSelected && value.length >= SHORTEST_QUERY;

  const select = ({ description, placeId }: Prediction) => {
    // Before `onSelection`, which may move the focus to the next field.
    Keyboard.dismiss();
    setIsJustSelected(true);
    setIsOpen(false);
    // The service may leave out either field, but the callback promises strings, so a missing one
    // goes out as an empty string.
    onSelection({ address: description ?? '', placeId: placeId ?? '' });
  };

  return (
    <FormControl isInvalid={Boolean(errorMessage)} m="0" zIndex={Styles.zIndex.top}>
      <Input
        {...inputProps}
        value={value}
        placeholder={label}
        accessibilityLabel={label}
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="search"
        pr="12"
        onChangeText={(text) => {
          setIsJustSelected(false);
          onInputChange(text);
        }}
        onFocus={() => setIsOpen(true)}
      />
      <EndOfInput pointerEvents={value ? 'auto' : 'none'}>
        {value ? (
          <Pressable
            {...centered}
            accessibilityRole="button"
            accessibilityLabel={`${searchLabel}, ${clearTextIconTitle}`}
            onPress={() => onSelection({ address: '', placeId: '' })}
          >
            <Icon variant="cancel" size="5" />
          </Pressable>
        ) : (
          <Box {...centered}>
            <Icon variant="search" size="5" accessibilityLabel={searchLabel} />
          </Box>
        )}
      </EndOfInput>
      <FormControl.ErrorMessage leftIcon={<Icon variant="error" size="4" color="token.text-error" />}>
        {errorMessage}
      </FormControl.ErrorMessage>

      {showsList && (
        <Panel accessibilityLiveRegion="polite">
          {predictions.length === 0 && noPredictionsFoundText && (
            <HStack minHeight="12" px="3" alignItems="center">
              <Text fontSize="xs">{noPredictionsFoundText}</Text>
            </HStack>
          )}
          {predictions.map((prediction) => (
            <PredictionRow
              key={prediction.placeId}
              onPress={() => select(prediction)}
              testID="address-suggestion"
            >
              <Icon variant="location" size="5" mr="3" />
              <Box flex={1}>
                <Text bold>{prediction.mainText}</Text>
                <Text variant="copyTwo">{prediction.secondaryText}</Text>
              </Box>
            </PredictionRow>
          ))}
        </Panel>
      )}
    </FormControl>
  );
}
