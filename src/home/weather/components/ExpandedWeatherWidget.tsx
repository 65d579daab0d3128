/*
 * Shows a weather reading as a card: the place and current conditions on top, a row of coming
 * hours below, and the service's name at the foot. A reading without conditions becomes an error
 * text with a button to try again. The card fetches nothing itself; the reading and the retry
 * handler both come from its parent.
 */
import { useAppDependencies } from '@/core/container/appContext';
import type { TemperatureUnit } from '@/core/container/weatherTypes';
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import { Box, Button, HStack, Text, VStack } from '@/vq-design-system/src';
import { temperatureUnitDisplayMap, writeTemperature } from '../model/readings';
import type { WeatherError, WeatherReading } from '../useCurrentWeather';
import { WeatherIcon } from './WeatherIcon';

interface HourlyWeatherWidgetProps {
  /**
   * Anything that the Date constructor takes; a number has to be in milliseconds.
   */
  hour: string | number;
  icon: string;
  temperature: number;
  unit: TemperatureUnit;
}

export function HourlyWeatherWidget({ hour, icon, temperature, unit }: HourlyWeatherWidgetProps) {
  const isFrench = useLocalization().getCurrentLanguage() === 'fr';
  // The hour is shown in the device's time zone, not that of the place. In French 15:00 is '15 h',
  // otherwise '3pm'. As 0 % 12 and 12 % 12 are both 0, the fallback to 12 turns midnight into
  // '12am' and noon into '12pm'.
  const time = new Date(hour);
  return (
    <VStack alignItems="center" space="1" testID={`hourly-widget-${hour}`}>
      <Text variant="bodyXs" color="secondary_1">
        {isFrench
          ? `${time.getHours()} h`
          : `${time.getHours() % 12 || 12}${time.getHours() < 12 ? 'am' : 'pm'}`}
      </Text>
      <WeatherIcon icon={icon} size={24} alt={icon} />
      <Text
        variant="labelXs"
        testID={`hourly-temp-${hour}`}
      >{`${temperature}${temperatureUnitDisplayMap[unit]}`}</Text>
    </VStack>
  );
}

/**
 * The Record type makes the compiler ask for a text when a new kind of error is added.
 */
const ERROR_TEXTS: Record<WeatherError, MessageId> = {
  location: 'weatherErrorLocation',
  weather: 'weatherErrorNoData',
  generic: 'weatherErrorGeneric',
};

export function ExpandedWeatherWidget({
  reading,
  onRetry,
}: {
  reading: WeatherReading;
  /**
   * The button calls this without arguments, so the press event doesn't reach the handler.
   */
  onRetry: () => void;
}) {
  const { getLocalizedStringById, getLocalizedStringByIdWithValues } = useLocalization();
  const { weather } = useAppDependencies();
  // The defaults cover a partial reading: no hours gives an empty row, and missing conditions
  // without a stated error give the generic text.
  const { place, conditions, hours = [], unit = 'C', error = 'generic' } = reading;

  // The conditions decide, not the error, so a reading that has both still shows its weather.
  if (!conditions) {
    return (
      <VStack flex={1} alignItems="center" justifyContent="center" space="4" accessibilityRole="alert">
        <Text variant="bodyMd" textAlign="center">
          {getLocalizedStringById(ERROR_TEXTS[error])}
        </Text>
        <Button variant="secondary" onPress={() => onRetry()}>
          {getLocalizedStringById('tryAgain')}
        </Button>
      </VStack>
    );
  }
  // The service gives datetimeEpoch in seconds, hence the factor 1000 for Date; 1 becomes 1000 ms.
  // The hourly temperatures are rounded here, as HourlyWeatherWidget prints the number it gets.
  return (
    <VStack flex={1} justifyContent="space-between">
      <HStack alignItems="center" space="3">
        <Box flex={1}>
          <Text variant="headingXs" numberOfLines={1}>
            {place}
          </Text>
          <Text variant="display" my="1">
            {writeTemperature(conditions.temp)}
          </Text>
          <Text variant="bodyS" color="secondary_1" numberOfLines={1}>
            {conditions.conditions}
          </Text>
        </Box>
        <WeatherIcon icon={conditions.icon} size={80} />
      </HStack>
      <HStack justifyContent="space-between" pt="3" borderTopWidth={1} borderColor="secondary_5">
        {hours.map(({ datetimeEpoch, icon, temp }) => (
          <HourlyWeatherWidget
            key={datetimeEpoch}
            hour={datetimeEpoch * 1000}
            icon={icon}
            temperature={Math.round(temp)}
            unit={unit}
          />
        ))}
      </HStack>
      <Text variant="bodyXs" color="secondary_2">
        {getLocalizedStringByIdWithValues('weatherExpandedBodyText', { serviceName: weather.serviceName })}
      </Text>
    </VStack>
  );
}
