import noop from '@/core/utils/noop';
import type { PlaceSearch, WeatherService } from './appServices';

const never = () => new Promise<never>(noop);

/** Knows no weather: a request never ends, and settings are the defaults. */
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

export const noPlaceSearch: PlaceSearch = { fetchLocations: async () => [] };
