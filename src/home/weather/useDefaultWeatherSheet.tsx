/*
 * Opens a sheet for a signed-in guest who has no place yet, after storing the default place of
 * their region. The default places come from a feature flag, keyed by region; without its value
 * the sheet stays closed. The place is stored before the guest answers: declining leaves it there,
 * while accepting adds consent and goes on to the weather settings. A stored place keeps the sheet
 * from opening another time.
 */
import { useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useLocalization } from '@/core/locale/localizationContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { DefaultWeatherSheetContent, DefaultWeatherSheetFooter } from './components/defaultWeatherSheet';

/** Gives a guest without a place that of their region, and invites them to choose their own. */
export function useDefaultWeatherSheet() {
  const { getLocalizedStringById, getCurrentRegion } = useLocalization();
  const { navigate, routeName } = useNavigation();
  const { weather, logger } = useAppDependencies();
  const { isAuthenticated } = useAuthContext();
  const defaults = useFlag(LaunchDarklyFlag.WEATHER_DEFAULT_LOCATION);
  const { openSheet, closeSheet } = useAppSheet();
  const logElementClick = useLogElementClick();
  const [hasDefaultPlace, setHasDefaultPlace] = useState(false);

  function applyDefaultPlace() {
    const country = getCurrentRegion();
    const place = defaults?.[country];
    if (!place) return;
    const { city, region, lat, long } = place;
    // Replaces any unit stored before: Fahrenheit for US, Celsius elsewhere.
    weather.setTemperatureUnit(country === 'US' ? 'F' : 'C');
    // With coordinates given here, weather requests use them and not the address: a lat of 43.66
    // and a long of -79.39 become “43.66,-79.39”.
    weather.setLocation({
      id: '',
      name: city,
      region,
      country,
      fullAddress: `${city}, ${region}`,
      coordinates: `${lat},${long}`,
    });
    setHasDefaultPlace(true);
    logger.event(
      'modal_opened',
      { path: routeName(), element_name: 'default_weather_sheet', modal_type: 'bottom_sheet' },
      ['analytics'],
    );
  }

  function decline() {
    closeSheet();
    logElementClick({ element_name: 'default_weather_sheet_maybe_later', element: 'button' });
  }

  function accept() {
    // Consent is recorded only when there is a place for it; a region without a default has none
    // stored.
    if (weather.getLastKnownLocation()) weather.setHasConsented(true);
    closeSheet();
    logElementClick({ element_name: 'default_weather_sheet_set_location', element: 'button' });
    navigate(ROUTES.ACCOUNT.WEATHER);
  }

  /** Tells whether the sheet opened. */
  function toggleSheet() {
    if (!isAuthenticated || weather.getLastKnownLocation() || !defaults) return false;
    applyDefaultPlace();
    // Closing by the X and by a press on the overlay is switched off, which leaves the answer to
    // the two footer buttons.
    openSheet({
      bodyContent: <DefaultWeatherSheetContent />,
      footerContent: <DefaultWeatherSheetFooter onMaybeLater={decline} onSetLocation={accept} />,
      headerProps: { title: getLocalizedStringById('defaultWeatherEnableWeather'), closeOnX: false },
      bodyProps: { hasHeader: true },
      containerProps: {
        detents: ['95%'],
        defaultDetent: 0,
        closeOnOverlayClick: false,
        disableDragIndicator: true,
      },
      resetContentsOnClose: false,
    });
    return true;
  }

  // Despite its name, useDefaultLocation is a plain boolean and not a hook: true once a default
  // place has been stored from here.
  return { toggleSheet, useDefaultLocation: hasDefaultPlace };
}
