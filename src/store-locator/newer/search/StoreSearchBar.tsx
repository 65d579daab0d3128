/*
 * Offers address suggestions under a text field while the guest types. An edit goes into local
 * state at once, but the lookup waits for a pause in the typing. The list is open while the field
 * has focus, the text is long enough and no suggestion has been chosen since the last edit.
 * Choosing one fills the field, reports address and place id to the parent and hides the list.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useAppDependencies } from '@/core/container/appContext';
import { useLocalization } from '@/core/locale/localizationContext';
import { debounce, getTestID } from '@/core/utils/general';
import { Box, Icons, Pressable, Text, TextInput } from '@/vq-design-system/src';
import { SHORTEST_QUERY } from '../../components/address-search/useLocationPredictions';
import { type Suggestion, useLocationPredictions } from '../hooks/places';

interface StoreSearchBarProps {
  /** Only the first text. */
  value?: string;
  onInputChange?: (text: string) => void;
  /**
   * Missing parts of a suggestion arrive as empty strings, so the receiver has to be ready for an
   * empty `placeId`.
   */
  onSelection?: (selection: { address: string; placeId: string }) => void;
  onBlur?: () => void;
  noPredictionsFoundText?: string;
  placeholderText?: string;
}

const row = {
  accessibilityRole: 'button',
  minHeight: 44,
  px: '4',
  justifyContent: 'center',
  testID: 'address-suggestion',
} as const;

export function StoreSearchBar({
  value = '',
  onInputChange,
  onSelection,
  onBlur,
  noPredictionsFoundText,
  placeholderText,
}: StoreSearchBarProps) {
  const { getLocalizedStringById: text } = useLocalization();
  const { logger } = useAppDependencies();
  const { predictions, getPredictions } = useLocationPredictions();
  const [input, setInput] = useState(value);
  const [hasFocus, setHasFocus] = useState(false);
  const [isChosen, setIsChosen] = useState(false);
  // Held in state so that all renders share one debounced function and its timer. One made anew on
  // each render could not hold back the call of the one before. It keeps the `getPredictions` of
  // the first render.
  const [askAfterPause] = useState(() => debounce(getPredictions));
  // The cleanup is `cancel` itself, so a lookup still waiting when the bar goes away is dropped.
  useEffect(() => askAfterPause.cancel, [askAfterPause]);

  // The clear button comes here too, with an empty text, so the parent hears of clearing as of
  // typing. Lowering `isChosen` lets the list open again after an earlier choice.
  const change = (typed: string) => {
    setInput(typed);
    askAfterPause(typed);
    onInputChange?.(typed);
    setIsChosen(false);
  };

  const select = ({ description, placeId }: Suggestion) => {
    // Set directly and not through `change`, which would ask for predictions on the chosen text.
    // `onInputChange` therefore does not hear of a choice; `onSelection` does.
    setInput(description ?? '');
    onSelection?.({ address: description ?? '', placeId: placeId ?? '' });
    setIsChosen(true);
    logger.event('manual_location_search', undefined, ['analytics']);
    Keyboard.dismiss();
  };

  const placeholder = placeholderText ?? text('yourAddress');
  const clearButton = (
    <Pressable accessibilityRole="button" accessibilityLabel={text('clearText')} onPress={() => change('')}>
      <Icons.Close size="sm" />
    </Pressable>
  );

  return (
    <Box zIndex={1} testID={getTestID('storelocator-autocomplete')}>
      <TextInput
        value={input}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        autoCorrect={false}
        rightElement={input ? clearButton : <Icons.Search size="sm" />}
        onChangeText={change}
        onFocus={() => setHasFocus(true)}
        onBlur={() => {
          setHasFocus(false);
          onBlur?.();
        }}
      />
      {hasFocus && !isChosen && input.length >= SHORTEST_QUERY && (
        <Box
          position="absolute"
          top="100%"
          width="100%"
          bg="surface_2"
          borderWidth={1}
          borderColor="secondary_5"
          {...keepsFocus}
        >
          {predictions.length === 0 && (
            <Pressable {...row} isDisabled>
              <Text>{noPredictionsFoundText ?? text('noLocationsMatchYourSearch')}</Text>
            </Pressable>
          )}
          {predictions.map((prediction) => (
            <Pressable
              key={prediction.placeId}
              {...row}
              isDisabled={prediction.isDisabled}
              onPress={() => select(prediction)}
            >
              <Text numberOfLines={1}>
                <Text bold>{prediction.mainText}</Text> {prediction.secondaryText}
              </Text>
            </Pressable>
          ))}
        </Box>
      )}
    </Box>
  );
}

/** A browser would move the focus, and so close the list, before the press has ended. Phones ignore this. */
const keepsFocus: object = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };
