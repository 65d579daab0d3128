/*
 * Shows the weather settings: a field that opens the place sheet, the weather of the stored place
 * and the choice of unit. The sheet hook owns the consent and the flag that a place has changed;
 * the screen passes the flag to the widget and lowers it when the widget reports that its data has
 * loaded. The unit lives both in the weather service and in this screen's state, and the radio
 * group updates the two together.
 */
import { useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import type { TemperatureUnit } from '@/core/container/weatherTypes';
import { useLocalization } from '@/core/locale/localizationContext';
import { getTestID } from '@/core/utils/general';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box, Pressable, Radio, Search, Text, VStack } from '@/vq-design-system/src';
import { WeatherWidget } from '../components/WeatherWidget';
import { useWeatherLocationSheet } from '../useWeatherLocationSheet';

/**
 * The label is both the key of the translated text and the end of the test ID.
 */
const UNITS = [
  { unit: 'C', label: 'celsius' },
  { unit: 'F', label: 'fahrenheit' },
] as const;

interface TemperatureUnitRadioProps {
  temperatureUnit: TemperatureUnit;
  onTemperatureUnitChange: (unit: TemperatureUnit) => void;
}

function TemperatureUnitRadio({ temperatureUnit, onTemperatureUnitChange }: TemperatureUnitRadioProps) {
  const { getLocalizedStringById: text } = useLocalization();
  const { weather } = useAppDependencies();
  const choose = (unit: TemperatureUnit) => {
    // Pressing the unit that is already chosen writes nothing and leaves the screen's state alone.
    if (unit === temperatureUnit) return;
    // The unit must be stored before the state changes: a load that follows the new state takes
    // its unit from the service.
    weather.setTemperatureUnit(unit);
    onTemperatureUnitChange(unit);
  };
  return (
    <VStack space="2">
      <Text variant="headingS" accessibilityRole="header">
        {text('temperatureUnits')}
      </Text>
      <Radio.Group
        nativeID="temperatureUnitRadioGroup"
        value={temperatureUnit}
        accessibilityLabel={text('temperatureUnits')}
      >
        {UNITS.map(({ unit, label }) => (
          <Radio
            key={unit}
            value={unit}
            selectedValue={temperatureUnit}
            onPress={choose}
            accessibilityLabel={`${text('select')} ${text(label)}`}
            testID={getTestID(`radio-button-${label}`)}
          >
            {text(label)}
          </Radio>
        ))}
      </Radio.Group>
    </VStack>
  );
}

/** Looks like a search field, and opens the sheet that has the real one. */
function SearchLocations({ toggleSheet }: { toggleSheet: (isOpen: boolean) => void }) {
  // The field can't be edited or reached by tabbing, and is hidden from screen readers. The
  // pressable laid over it takes the presses and carries the label, so there is just one control
  // to find.
  const prompt = useLocalization().getLocalizedStringById('weatherSearchPlaceholder');
  return (
    <Box>
      <Box aria-hidden>
        <Search placeholder={prompt} editable={false} tabIndex={-1} />
      </Box>
      <Pressable
        position="absolute"
        width="100%"
        height="100%"
        accessibilityRole="button"
        accessibilityLabel={prompt}
        accessibilityHint={prompt}
        onPress={() => toggleSheet(true)}
      />
    </Box>
  );
}

export function WeatherSettings() {
  const { getLocalizedStringById } = useLocalization();
  const { weather } = useAppDependencies();
  const { toggleSheet, didLocationChanged, setDidLocationChanged, hasConsented, hasPlaceError, onSave } =
    useWeatherLocationSheet();
  // The getter itself is passed, not its result, so the stored unit is read on the first render
  // only. After that the radio group keeps this copy up to date.
  const [unit, setUnit] = useState(weather.getTemperatureUnit);
  return (
    <BaseScreen variant="standard" title={getLocalizedStringById('weatherSettings')}>
      <VStack p="4" space="4.5">
        <SearchLocations toggleSheet={toggleSheet} />
        <VStack space="3">
          <Text variant="headingS" accessibilityRole="header">
            {getLocalizedStringById('weatherMyLocation')}
          </Text>
          {/* A first place that couldn't be found leaves no consent, but its failure must be told. */}
          {hasConsented || hasPlaceError ? (
            <WeatherWidget
              isExpanded
              temperatureUnit={unit}
              didLocationChanged={didLocationChanged}
              onSaveLocation={onSave}
              weatherDataLoadedCallback={() => setDidLocationChanged(false)}
            />
          ) : (
            <Text variant="bodyMd" color="secondary_1">
              {getLocalizedStringById('weatherMyLocationDesc')}
            </Text>
          )}
        </VStack>
        <TemperatureUnitRadio temperatureUnit={unit} onTemperatureUnitChange={setUnit} />
      </VStack>
    </BaseScreen>
  );
}
