/*
 * Opens the sheet for choosing a place and saves the choice. While the sheet is open, the pick
 * lives in an observable: the body writes to it, the footer listens, and saving reads it at the
 * moment of the press. Saving a new place looks up its coordinates, then stores consent and place,
 * and the sheet closes even if the lookup fails. The state kept here mirrors stored values, so
 * that the screen redraws when they change.
 */
import { useState, useSyncExternalStore } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import type { WeatherLocation } from '@/core/container/weatherTypes';
import { useLocalization } from '@/core/locale/localizationContext';
import { ERRORS } from '@/core/logging/catalogues/logMessages';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { createObservable } from '@/core/utils/observable';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { WeatherLocationSheetBody, WeatherLocationSheetFooter } from './components/weatherLocationSheet';

/** The sheet's content isn't redrawn from here, so the footer subscribes to the chosen place. */
type Choice = ReturnType<typeof createObservable<WeatherLocation | undefined>>;

function Footer({ choice, onSave }: { choice: Choice; onSave: () => Promise<void> }) {
  // The button is enabled when a place has been picked or one was already stored at opening.
  const picked = useSyncExternalStore(choice.subscribe, choice.get);
  return <WeatherLocationSheetFooter onSave={onSave} locationSelected={!picked} />;
}

export function useWeatherLocationSheet() {
  const { getLocalizedStringById } = useLocalization();
  const { weather, location } = useAppDependencies();
  const { openSheet, closeSheet } = useAppSheet();
  const logElementClick = useLogElementClick();
  const [didLocationChanged, setDidLocationChanged] = useState(false);
  const [hasConsented, setHasConsented] = useState(weather.getHasConsented);
  const [hasPlaceError, setHasPlaceError] = useState(() => weather.getLastKnownLocation()?.hasError === true);

  async function store({ hasError: _, ...place }: WeatherLocation) {
    // Must come before the writes: if the lookup throws, consent hasn't been recorded. Without a
    // lookup method the coordinates stay undefined, and weather requests use the address.
    const coordinates = await location.getPlaceCoordinates?.(place.id);
    weather.setHasConsented(true);
    weather.setLocation({ ...place, coordinates });
    setHasConsented(true);
    logElementClick({ element_name: 'set_weather_location', element: 'button' });
  }

  async function save(place?: WeatherLocation) {
    const stored = weather.getLastKnownLocation();
    // Skips the lookup for a place that is already stored, unless it was stored with an error;
    // then the same place is tried again.
    if (place && (place.id !== stored?.id || stored.hasError)) {
      await store(place).catch((error: unknown) => {
        // The failed place is kept with its mark, so that loads report a location error and a
        // retry knows what to look up.
        weather.setLocation({ ...place, hasError: true });
        setHasPlaceError(true);
        defaultLogger.error({ message: ERRORS.WEATHER_ERROR, error });
      });
      // Raised after a failure too, because the weather must load again to show the error.
      setDidLocationChanged(true);
    } else if (place && !weather.getHasConsented()) {
      // Saving without changing the default place counts as consent.
      weather.setHasConsented(true);
      setHasConsented(true);
    }
    closeSheet();
  }

  function toggleSheet(isOpen: boolean) {
    if (!isOpen) return closeSheet();
    // Each opening starts from the stored place, so a pick that wasn't saved is forgotten.
    const choice: Choice = createObservable(weather.getLastKnownLocation());
    openSheet({
      bodyContent: <WeatherLocationSheetBody selectedLocation={choice.get()} onChange={choice.set} />,
      footerContent: <Footer choice={choice} onSave={() => save(choice.get())} />,
      headerProps: { closeOnX: true, title: getLocalizedStringById('weatherSearchPlaceholder') },
      bodyProps: { hasHeader: true },
      containerProps: { detents: ['100%'], defaultDetent: 0 },
      footerProps: { _container: { shadow: '1' } },
    });
  }

  return {
    toggleSheet,
    didLocationChanged,
    setDidLocationChanged,
    hasConsented,
    hasPlaceError,
    // Saves the stored place once more, which repeats a failed lookup or records a consent that
    // wasn't given yet.
    onSave: () => save(weather.getLastKnownLocation()),
  };
}
