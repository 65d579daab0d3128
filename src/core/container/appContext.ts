import { createContext, useContext } from 'react';
import noop from '@/core/utils/noop';
import type { AppDependencies } from './appServices';

const never = () => new Promise<never>(noop);

/** Outside `ApplicationProvider` every service is there and harmless. */
export const AppContext = createContext<AppDependencies>({
  appEvent: { log: noop },
  userEvent: { log: noop },
  logger: { event: noop, log: noop, warn: noop, error: noop, identity: noop, resetIdentity: noop },
  cache: {
    get: () => ({}) as never,
    set: noop,
    isExpired: () => false,
    deleteTtl: noop,
    delete: noop,
    deleteAll: noop,
  },
  weather: {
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
  },
  location: { fetchLocations: async () => [] },
});

export const useAppDependencies = () => useContext(AppContext);
