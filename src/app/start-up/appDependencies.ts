import type { AppDependencies } from '@/core/container/appServices';
import { cache } from '@/core/container/cache';
import { AppEvent, UserEvent } from '@/core/container/eventFacades';
import { LoggerProvider } from '@/core/container/loggerProvider';
import { placeSearch } from '@/home/weather/model/placeSearch';
import { WeatherProvider } from '@/home/weather/model/weatherService';

/** The services that the whole app shares, made once for the run. */
export const appDependencies: AppDependencies = {
  appEvent: AppEvent,
  userEvent: UserEvent,
  logger: LoggerProvider(),
  cache,
  weather: new WeatherProvider(),
  location: placeSearch,
};
