/*
 * Asks the weather endpoint for current conditions and forecasts, and keeps the guest's place,
 * consent and temperature unit in the cache. Both kinds of request go through one private method,
 * which builds the address, sends the token and turns a bad answer into an error. The unit isn't a
 * parameter: it is read from the cache at the moment of asking, so it must be stored before a load
 * that should use it. The public methods are arrow properties, so they can be passed on without
 * their object.
 */
import { env } from '@/core/config/environment';
import { getServiceAddress } from '@/core/config/settings';
import type { WeatherService } from '@/core/container/appServices';
import { cache, NEVER_EXPIRE } from '@/core/container/cache';
import type { TemperatureUnit, WeatherLocation, WeatherReply } from '@/core/container/weatherTypes';
import { fetchInTime } from '@/platform/services/http';

type HttpClient = (
  address: string,
  options: RequestInit,
) => Promise<Partial<Pick<Response, 'ok' | 'status' | 'statusText' | 'json'>>>;

/**
 * Settings are stored under these keys, so renaming one would lose what guests have saved under
 * it.
 */
const LOCATION = 'weatherCurrentLocation';
const CONSENT = 'weatherConsentLocation';
const UNIT = 'weatherTemperatureUnit';

const UNIT_GROUPS = { C: 'metric', F: 'us' } as const;

/** Callers compare an error's message with these. */
export const UNAUTHORIZED = 'Unauthorized';
export const BAD_REQUEST = 'Bad Request';
const FAILURES: Partial<Record<number, string>> = { 401: UNAUTHORIZED, 400: BAD_REQUEST };

function withoutExpired(key: string) {
  if (cache.isExpired(key)) cache.deleteTtl(key);
  return key;
}

/** The chain's weather endpoint, and the guest's three weather settings. Each build names its address in the settings. */
export class WeatherProvider implements WeatherService {
  readonly serviceName = 'Visual Crossing';
  readonly serviceWebsite = getServiceAddress('weatherProviderPage') ?? '';
  readonly serviceUrl: string;
  private readonly client: HttpClient;

  constructor(client: HttpClient = fetchInTime, serviceUrl = getServiceAddress('weather') ?? '') {
    this.serviceUrl = serviceUrl;
    this.client = client;
  }

  getCurrentWeather = async (location: WeatherLocation, token: string, language = 'en') => {
    const reply = await this.ask('today', location, token, language);
    // An answer can succeed and still lack the conditions, and the description is taken from them.
    if (!reply.currentConditions) throw new Error('The weather reply has no current conditions');
    return { ...reply, description: reply.currentConditions.conditions };
  };

  getWeatherForecast = (location: WeatherLocation, token: string, days = 1, language = 'en') =>
    this.ask(`next${days}days`, location, token, language);

  getLocationDisplayText = () => {
    const location = this.getLastKnownLocation();
    return location && !location.hasError ? `${location.name}, ${location.region}` : undefined;
  };

  setLocation = (location: WeatherLocation) => cache.set(LOCATION, location, NEVER_EXPIRE);
  getLastKnownLocation = () => cache.get<WeatherLocation>(withoutExpired(LOCATION), 'object');

  setHasConsented = (hasConsented: boolean) => cache.set(CONSENT, hasConsented, NEVER_EXPIRE);
  getHasConsented = () => cache.get(withoutExpired(CONSENT), 'boolean') ?? false;

  setTemperatureUnit = (unit: TemperatureUnit) => cache.set(UNIT, unit, NEVER_EXPIRE);
  /**
   * Anything but a stored “F”, including nothing at all, counts as Celsius.
   */
  getTemperatureUnit = (): TemperatureUnit => (cache.get(withoutExpired(UNIT), 'string') === 'F' ? 'F' : 'C');

  private async ask(
    period: string,
    location: WeatherLocation,
    token: string,
    language: string,
  ): Promise<WeatherReply> {
    if (!this.serviceUrl) throw new Error(`The ${env()} build has no weather address`);
    // Coordinates win over the address. Encoding keeps a slash in a name from starting a new path
    // segment: “Marie/Soo” becomes “Marie%2FSoo”.
    const place = encodeURIComponent(location.coordinates ?? location.fullAddress);
    const query = `unitGroup=${UNIT_GROUPS[this.getTemperatureUnit()]}&lang=${language}`;
    const reply = await this.client(`${this.serviceUrl}/${place}/${period}/?${query}`, {
      method: 'GET',
      headers: { Accept: 'application/json', authorization: `Bearer ${token}` },
    });
    // 401 and 400 get fixed messages, and other statuses keep the server's text. The mock client's
    // answer has no ok, so it fails here too.
    if (!reply.ok || !reply.json) throw new Error(FAILURES[reply.status ?? 0] ?? reply.statusText);
    return reply.json();
  }
}

const mockFetch: HttpClient = async () => ({});

/** For tests: it keeps settings, but every request fails. */
export const MockWeatherProvider = new WeatherProvider(mockFetch, 'https://weather.invalid');
