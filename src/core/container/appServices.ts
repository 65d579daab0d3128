import type { TemperatureUnit, WeatherLocation, WeatherReply } from './weatherTypes';

type Fields = Record<string, unknown>;

export type EventDestination = 'analytics' | 'marketing' | 'broadcast';

export interface EventFacade {
  log: (name: string, attributes?: Fields) => void;
}

/** Reports what the guest does; failures and diagnostics go to `defaultLogger`. */
export interface EventLogger {
  /**
   * One event by its snake-case name, which may stand among the attributes instead. Without destinations it
   * goes to analytics.
   */
  event: (
    name: string | (Fields & { name?: string }),
    attributes?: Fields,
    destinations?: readonly EventDestination[],
  ) => void;
  log: (entry: Fields) => void;
  warn: (entry: Fields) => void;
  error: (entry: Fields) => void;
  /** Attributes that go with every later event, grouped by destination. */
  identity: (attributes: Fields) => void;
  resetIdentity: () => void;
}

interface CacheGet {
  (key: string, kind: 'boolean'): boolean | undefined;
  (key: string, kind: 'string'): string | undefined;
  <Value extends object>(key: string, kind: 'object'): Value | undefined;
}

/** Small values that outlive the run. */
export interface AppCache {
  get: CacheGet;
  /** Lives for the given milliseconds, or until it is deleted. */
  set: (key: string, value: unknown, timeToLive?: number) => void;
  isExpired: (key: string) => boolean;
  deleteTtl: (key: string) => void;
  delete: (key: string) => void;
  deleteAll: (options?: { exclude?: readonly string[] }) => void;
}

export interface WeatherService {
  getCurrentWeather: (location: WeatherLocation, token: string, language?: string) => Promise<WeatherReply>;
  getWeatherForecast: (
    location: WeatherLocation,
    token: string,
    days?: number,
    language?: string,
  ) => Promise<WeatherReply>;
  getLocationDisplayText: () => string | undefined;
  setLocation: (location: WeatherLocation) => void;
  getLastKnownLocation: () => WeatherLocation | undefined;
  setHasConsented: (hasConsented: boolean) => void;
  getHasConsented: () => boolean;
  setTemperatureUnit: (unit: TemperatureUnit) => void;
  getTemperatureUnit: () => TemperatureUnit;
  readonly serviceName: string;
  readonly serviceUrl: string;
  readonly serviceWebsite: string;
}

export interface FoundPlace {
  id: number | string;
  fullAddress: string;
  name?: string;
  region?: string;
  country?: string;
  postalCode?: string;
}

export interface PlaceSearch {
  fetchLocations: (text: string, region: string) => Promise<FoundPlace[]>;
  /** Latitude and longitude joined by a comma. Missing outside the provider. */
  getPlaceCoordinates?: (placeId: number | string) => Promise<string>;
}

export interface AppDependencies {
  appEvent: EventFacade;
  userEvent: EventFacade;
  logger: EventLogger;
  cache: AppCache;
  weather: WeatherService;
  location: PlaceSearch;
}
