/*
 * Lets a guest search for a city, pick one from a list and save it. The body holds the typed text,
 * and a hook turns it into results after a pause; until there are results, the list offers the
 * suggested cities of the region. A pick is marked in the body and passed up through a callback,
 * but not stored there. The footer shares no state with the body, so its caller must tell it
 * whether there is something to save.
 */
import { useEffect, useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import type { WeatherLocation } from '@/core/container/weatherTypes';
import { useLocalization } from '@/core/locale/localizationContext';
import { ERRORS } from '@/core/logging/catalogues/logMessages';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getTestID } from '@/core/utils/general';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import {
  Box,
  Button,
  HStack,
  Icons,
  Radio,
  Search,
  SheetTextInput,
  Text,
  VStack,
} from '@/vq-design-system/src';
import { getSuggestedCities, toWeatherLocation } from '../model/places';

/**
 * Counted on the text as typed, spaces included: “To” still shows the suggestions, “Tor” starts a
 * search.
 */
const SHORTEST_SEARCH = 3;
/**
 * Each change of the text starts this wait again, so quick typing leads to one request instead of
 * one per letter.
 */
const SEARCH_AFTER_MS = 300;

const inSheet = { TextInput: { component: SheetTextInput } };

/** No results while the text is too short. An answer to an earlier text is dropped. */
function usePlaceSearch(text: string, region: string) {
  const { location } = useAppDependencies();
  // Missing results mean that no search has answered, an empty list means that one found nothing.
  // The body shows different things for the two, so they must stay apart.
  const [{ results, hasFailed }, setSearch] = useState<{ results?: WeatherLocation[]; hasFailed?: boolean }>(
    {},
  );

  useEffect(() => {
    // Goes back to the initial state, which also takes away an earlier error and earlier results.
    if (text.length < SHORTEST_SEARCH) return setSearch({});
    let isWanted = true;
    const search = () =>
      location.fetchLocations(text, region).then(
        (places) => isWanted && setSearch({ results: places.map(toWeatherLocation) }),
        (error: unknown) => {
          defaultLogger.error({ message: ERRORS.WEATHER_ERROR, error });
          // Older results stay on show beside the error. The next successful search replaces the
          // whole object, and so clears the flag.
          if (isWanted) setSearch((old) => ({ ...old, hasFailed: true }));
        },
      );
    const timer = setTimeout(search, SEARCH_AFTER_MS);
    return () => {
      // Clearing the timer stops a search that hasn't started; this flag silences one that is
      // already on its way. Both are needed.
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text, region, location]);

  return { results, hasFailed };
}

type LocationOptionProps = WeatherLocation & { selectedValue?: string; onSelect: () => void };

const LocationOption = ({
  id,
  fullAddress,
  name,
  region,
  country,
  postalCode,
  selectedValue,
  onSelect,
}: LocationOptionProps) => (
  <Radio
    value={id}
    selectedValue={selectedValue}
    onPress={onSelect}
    py="2"
    columnGap="3"
    accessibilityLabel={fullAddress}
    testID={getTestID(`location-${id}`)}
  >
    <Box>
      <Text variant="labelMd">{`${name}, ${region}`}</Text>
      <Text variant="bodyS" color="secondary_1" testID={getTestID('weather-location-result-subtext')}>
        {postalCode ? `${postalCode}, ${country}` : country}
      </Text>
    </Box>
  </Radio>
);

interface BodyProps {
  selectedLocation?: WeatherLocation;
  onChange: (place: WeatherLocation) => void;
}

export function WeatherLocationSheetBody({ selectedLocation, onChange }: BodyProps) {
  const { getLocalizedStringById, getCurrentRegion, getCurrentLanguage } = useLocalization();
  const [text, setText] = useState('');
  // Read from the prop on the first render only; afterwards the picks made here decide.
  const [selectedId, setSelectedId] = useState(selectedLocation?.id);
  const region = getCurrentRegion();
  const { results, hasFailed } = usePlaceSearch(text, region);
  // Only missing results fall back to the suggestions. An empty list is kept, since the empty
  // state below depends on it.
  const places = results ?? getSuggestedCities(region, getCurrentLanguage());
  const prompt = getLocalizedStringById('weatherSearchPlaceholder');

  const pick = (place: WeatherLocation) => {
    setSelectedId(place.id);
    onChange(place);
  };

  return (
    <VStack space="4" pt="1">
      <Search
        autoFocus
        value={text}
        onChangeText={setText}
        placeholder={prompt}
        accessibilityLabel={prompt}
        overrides={inSheet}
        testID={getTestID('location-search-input')}
      />
      {hasFailed && (
        <HStack
          space="2"
          p="3"
          borderRadius="s"
          bg="error_1"
          alignItems="center"
          accessibilityRole="alert"
          testID={getTestID('location-error-message')}
        >
          <Icons.Remove color="error" />
          <Text variant="bodyS" flex={1}>
            {getLocalizedStringById('weatherLocationSearchError')}
          </Text>
        </HStack>
      )}
      {results?.length === 0 ? (
        <Box testID={getTestID('location-empty-state')}>
          <EmptyState
            heading={getLocalizedStringById('weatherSearchNoResultsHeading')}
            subheading={getLocalizedStringById('weatherSearchNoResultsSubheading')}
          />
        </Box>
      ) : (
        <Box>
          {!results && (
            <Text variant="headingXs" accessibilityRole="header" mb="2">
              {getLocalizedStringById('weatherSuggestionsHeading')}
            </Text>
          )}
          <Radio.Group value={selectedId} accessibilityLabel={getLocalizedStringById('weatherMyLocation')}>
            {places.map((place) => (
              <LocationOption
                key={place.id}
                {...place}
                selectedValue={selectedId}
                onSelect={() => pick(place)}
              />
            ))}
          </Radio.Group>
        </Box>
      )}
    </VStack>
  );
}

interface FooterProps {
  /**
   * The button stays disabled until this promise settles, whether it succeeds or fails, so a
   * second press doesn't start another save meanwhile.
   */
  onSave: () => Promise<void>;
  /** True while there is nothing to save. */
  locationSelected: boolean;
}

export function WeatherLocationSheetFooter({ onSave, locationSelected }: FooterProps) {
  const { getLocalizedStringById } = useLocalization();
  const [isSaving, setIsSaving] = useState(false);
  const save = () => {
    setIsSaving(true);
    void onSave().finally(() => setIsSaving(false));
  };
  return (
    <Button
      variant="primary"
      width="100%"
      isDisabled={locationSelected || isSaving}
      testID={getTestID('weather-save-location')}
      onPress={save}
    >
      {getLocalizedStringById('weatherSetLocation')}
    </Button>
  );
}
