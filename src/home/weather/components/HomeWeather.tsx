/*
 * Puts a weather button on the home page for signed-in guests when the flag is on. With consent it
 * shows the live pill, without it a fixed icon and label that invite the guest to turn the weather
 * on. Pressing does the same in both cases: it tries the default sheet first and falls back to the
 * settings screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useLocalization } from '@/core/locale/localizationContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import { HStack, Pressable, Text } from '@/vq-design-system/src';
import { useDefaultWeatherSheet } from '../useDefaultWeatherSheet';
import { WeatherIcon } from './WeatherIcon';
import { WeatherWidget } from './WeatherWidget';

/**
 * No subscription is needed. The settings change only on another screen, and are read when this one renders again.
 */
const noSubscription = () => noop;

function WeatherButton() {
  const { getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  const { weather } = useAppDependencies();
  const { toggleSheet } = useDefaultWeatherSheet();
  // The result isn't needed, but the hook renders this again when focus changes. That is when the
  // two settings below are read anew; without it, a change made on the settings screen wouldn't
  // show on the way back.
  useIsFocused();
  // React calls the getter on its own, without the weather object, so it must not rely on this.
  const hasConsented = useSyncExternalStore(noSubscription, weather.getHasConsented);
  const unit = useSyncExternalStore(noSubscription, weather.getTemperatureUnit);

  const press = () => {
    // A falsy result from toggleSheet means that the settings screen has to open instead.
    if (!toggleSheet()) navigate(ROUTES.ACCOUNT.WEATHER);
  };
  // The pressable is at least 44 high although the label inside starts at 36, which gives fingers
  // a larger target than the eye sees.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint={getLocalizedStringById('weatherSettings')}
      accessibilityLabel={getLocalizedStringById('weather')}
      minHeight={44}
      justifyContent="center"
      testID="home-weather"
      onPress={press}
    >
      {hasConsented ? (
        <WeatherWidget temperatureUnit={unit} />
      ) : (
        <HStack minHeight={36} px="3" alignItems="center" space="1" borderRadius="full" bg="surface_3">
          <WeatherIcon icon="partly-cloudy-day" size={24} />
          <Text variant="labelXs">{getLocalizedStringById('weather')}</Text>
        </HStack>
      )}
    </Pressable>
  );
}

/** The temperature in the home page's bar, or the way to turn it on. */
export function HomeWeather() {
  // The check sits outside WeatherButton so that the button's hooks, and any weather request,
  // start only for guests who may see it.
  const { isAuthenticated } = useAuthContext();
  return useFlag(LaunchDarklyFlag.ENABLE_WEATHER) && isAuthenticated ? <WeatherButton /> : null;
}
