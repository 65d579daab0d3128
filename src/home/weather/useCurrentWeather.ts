/*
 * Loads the weather of the stored place and hands it out as a single reading, with either the data
 * or an error. A load gets the session token, then asks for current conditions and, if wanted, the
 * forecast. Failures are turned into readings too, so the effect has one path for both. Counting
 * up the attempt is how a reload or a changed place starts the effect again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import type { TemperatureUnit, WeatherConditions } from '@/core/container/weatherTypes';
import { useLocale } from '@/core/locale/intlContext';
import { ERRORS } from '@/core/logging/catalogues/logMessages';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { now } from '@/core/time/clock';
import { useAuthContext } from '@/identity/authContext';
import { NO_PLACE } from './model/places';
import { getComingHours, type HourlyReading } from './model/readings';
import { BAD_REQUEST, UNAUTHORIZED } from './model/weatherService';

/**
 * “location” means that the place was stored with an error, “weather” that the endpoint answered
 * with a bad request, and “generic” covers other failures.
 */
export type WeatherError = 'location' | 'weather' | 'generic';

export interface WeatherReading {
  place?: string;
  conditions?: WeatherConditions;
  hours?: HourlyReading[];
  /** The unit in which it was asked for. */
  unit?: TemperatureUnit;
  error?: WeatherError;
}

const HOURS_SHOWN = 5;

interface Options {
  temperatureUnit: TemperatureUnit;
  withForecast: boolean;
  didLocationChanged: boolean;
  onLoaded?: () => void;
}

/** Loads whenever the screen comes into sight, and when place, unit or language change. Only the last load counts. */
export function useCurrentWeather({ temperatureUnit, withForecast, didLocationChanged, onLoaded }: Options) {
  const { weather } = useAppDependencies();
  const { getCurrentSession, refreshCurrentUser } = useAuthContext();
  const { language } = useLocale();
  const isInSight = useIsInSight();
  const [reading, setReading] = useState<WeatherReading>();
  const [attempt, setAttempt] = useState(0);

  async function getCurrentWeather(): Promise<WeatherReading> {
    const token = (await getCurrentSession())?.accessToken ?? '';
    const location = weather.getLastKnownLocation() ?? NO_PLACE;
    if (location.hasError) return { error: 'location' };
    // Both requests run side by side. The forecast has its own catch, so its failure doesn't cost
    // the guest the current conditions.
    const [current, forecast] = await Promise.all([
      weather.getCurrentWeather(location, token, language),
      withForecast
        ? weather
            .getWeatherForecast(location, token, 1, language)
            .catch(logFailure(ERRORS.WEATHER_ERROR, 'warn'))
        : undefined,
    ]);
    return {
      place: weather.getLocationDisplayText(),
      conditions: current.currentConditions,
      hours: forecast ? getComingHours(forecast, now(), HOURS_SHOWN) : [],
      unit: temperatureUnit,
    };
  }

  async function toFailure(error: unknown): Promise<WeatherReading> {
    const message = error instanceof Error ? error.message : '';
    // Returns before the error log below, so a bad request isn't logged here.
    if (message === BAD_REQUEST) return { error: 'weather' };
    if (message === UNAUTHORIZED)
      await refreshCurrentUser().catch(logFailure('The guest could not be read again', 'warn'));
    defaultLogger.error({ message: ERRORS.WEATHER_ERROR, error });
    return { error: 'generic' };
  }

  // Only a change to true starts another load. The load itself sets the flag back to false.
  const [wasChanged, setWasChanged] = useState(didLocationChanged);
  // Setting state during render makes React render again at once with the new values. When the
  // flag rises, attempt goes from 0 to 1; when it falls, attempt stays 1, or each load would cause
  // another.
  if (wasChanged !== didLocationChanged) {
    setWasChanged(didLocationChanged);
    if (didLocationChanged) setAttempt(attempt + 1);
  }

  const load = useEffectEvent(() => getCurrentWeather().catch(toFailure));
  // Runs after a failure as well, so the caller hears of the end of a load in either case.
  const show = useEffectEvent((answer: WeatherReading) => {
    setReading(answer);
    onLoaded?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them changes the answer
  useEffect(() => {
    if (!isInSight) return;
    let isWanted = true;
    void load().then((answer) => isWanted && show(answer));
    return () => {
      // An answer that arrives after the inputs changed or the screen went out of sight is
      // dropped.
      isWanted = false;
    };
  }, [isInSight, temperatureUnit, language, attempt]);

  const reload = () => {
    // Clears the reading at once, whereas other loads leave the old one in place until the answer
    // comes.
    setReading(undefined);
    setAttempt(attempt + 1);
  };
  return { reading, reload };
}
