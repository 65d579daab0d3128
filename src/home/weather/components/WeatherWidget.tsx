/*
 * Loads the weather through useCurrentWeather and shows it in one of two sizes, a pill with icon
 * and temperature or the expanded card. The frame animates between the sizes, and both shapes use
 * the skeleton colour until a reading arrives. A reading can also stand for a failure: the pill
 * then falls back to a plain label, and the card offers to try again.
 */
import { useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { TemperatureUnit } from '@/core/container/weatherTypes';
import { useLocalization } from '@/core/locale/localizationContext';
import { getTestID } from '@/core/utils/general';
import { Box, HStack, Text } from '@/vq-design-system/src';
import { writeTemperature } from '../model/readings';
import { useCurrentWeather, type WeatherReading } from '../useCurrentWeather';
import { ExpandedWeatherWidget } from './ExpandedWeatherWidget';
import { WeatherIcon } from './WeatherIcon';

interface WeatherWidgetProps {
  temperatureUnit: TemperatureUnit;
  isExpanded?: boolean;
  didLocationChanged?: boolean;
  weatherDataLoadedCallback?: () => void;
  /** Called when the guest tries again after the place's coordinates weren't found. */
  onSaveLocation?: () => void;
}

const TIMING = { duration: 250 };
const SMALL = { width: 76, height: 36 };
const EXPANDED_HEIGHT = 248;
/**
 * Both sides together: a window 390 wide leaves 358 for the card.
 */
const SIDE_MARGINS = 32;

/**
 * No reading gives an empty skeleton, and a reading with an error gives the word for weather in
 * place of figures, so the pill can still be recognised and pressed.
 */
function Temperature({ reading }: { reading?: WeatherReading }) {
  const { getLocalizedStringById } = useLocalization();
  const conditions = reading?.conditions;
  return (
    <HStack
      flex={1}
      alignItems="center"
      justifyContent="center"
      space="1"
      borderRadius="full"
      bg={reading ? 'surface_3' : 'skeleton'}
    >
      {conditions && <WeatherIcon icon={conditions.icon} size={24} alt={conditions.conditions} />}
      {conditions && (
        <Text variant="labelS" testID={getTestID('weather-temperature')}>
          {writeTemperature(conditions.temp)}
        </Text>
      )}
      {reading?.error && <Text variant="labelXs">{getLocalizedStringById('weather')}</Text>}
    </HStack>
  );
}

/** The weather at the stored place: a small pill, or a card with the coming hours. */
export function WeatherWidget({
  temperatureUnit,
  isExpanded = false,
  didLocationChanged = false,
  weatherDataLoadedCallback,
  onSaveLocation,
}: WeatherWidgetProps) {
  // The hours appear only on the card, so the forecast is requested for that size alone.
  const { reading, reload } = useCurrentWeather({
    temperatureUnit,
    withForecast: isExpanded,
    didLocationChanged,
    onLoaded: weatherDataLoadedCallback,
  });
  const screen = useWindowDimensions();
  // The pill grows with the guest's font size, to 114 by 54 at a scale of 1.5. The card's width is
  // bound to the window, so there only the height grows, from 248 to 372.
  const width = isExpanded ? screen.width - SIDE_MARGINS : SMALL.width * screen.fontScale;
  const height = (isExpanded ? EXPANDED_HEIGHT : SMALL.height) * screen.fontScale;
  const size = useAnimatedStyle(() => ({
    width: withTiming(width, TIMING),
    height: withTiming(height, TIMING),
  }));

  // The card may not outgrow its parent, hence the maximum of 100%. Its retry goes to
  // onSaveLocation if the place wasn't found and the caller passed that handler; in every other
  // case it reloads, as asking again with the same missing coordinates would not help.
  return (
    <Animated.View
      style={[{ maxWidth: isExpanded ? '100%' : width }, size]}
      testID={getTestID('weather-widget')}
    >
      {isExpanded ? (
        <Box flex={1} p="4" borderRadius="md" shadow="0" bg={reading ? 'surface_3' : 'skeleton'}>
          {reading && (
            <ExpandedWeatherWidget
              reading={reading}
              onRetry={(reading.error === 'location' && onSaveLocation) || reload}
            />
          )}
        </Box>
      ) : (
        <Temperature reading={reading} />
      )}
    </Animated.View>
  );
}
