/*
 * Supplies inert weather and place search services that satisfy the full interfaces, so callers
 * need no null checks.
 */
import noop from '../utils/noop';
import type { PlaceSearch, WeatherService } from './appServices';

/**
 * The executor ignores `resolve` and `reject`, so code after an `await` on this never runs.
 */
const never = () => new Promise<never>(noop);

/** Stands in where there is no weather service. Its requests never settle. */
export const noWeather: WeatherService = {
  getCurrentWeather: never,
  getWeatherForecast: never,
  getLocationDisplayText: noop,
  setLocation: noop,
  getLastKnownLocation: noop,
  setHasConsented: noop,
  getHasConsented: () => false,
  setTemperatureUnit: noop,
  getTemperatureUnit: () => 'C',
  serviceName: '',
  serviceUrl: '',
  serviceWebsite: '',
};

/**
 * Unlike the weather requests, this resolves, with no places.
 */
export const noPlaceSearch: PlaceSearch = { fetchLocations: async () => [] };
