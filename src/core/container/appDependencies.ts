import type { AppDependencies } from './appServices';
import { cache } from './cache';
import { AppEvent, UserEvent } from './eventFacades';
import { LoggerProvider } from './loggerProvider';
import { noPlaceSearch, noWeather } from './unavailableServices';

/** The services that the whole app shares, made once for the run. */
export const appDependencies: AppDependencies = {
  appEvent: AppEvent,
  userEvent: UserEvent,
  logger: LoggerProvider(),
  cache,
  weather: noWeather,
  location: noPlaceSearch,
};
