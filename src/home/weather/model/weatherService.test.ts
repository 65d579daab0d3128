/*
 * Runs the weather service against fake clients and checks the addresses it asks for, the messages
 * it fails with and the rounding of temperatures.
 */
import { NO_PLACE } from './places';
import { writeTemperature } from './readings';
import { WeatherProvider } from './weatherService';

const host = 'https://weather.example';
const place = { ...NO_PLACE, fullAddress: 'Sault Ste. Marie/Soo' };

it('asks for the place as one path segment, in the stored unit', async () => {
  const client = jest.fn(async (_address: string, _options: RequestInit) => ({
    ok: true,
    json: async () => ({ currentConditions: { conditions: 'Clear' } }),
  }));
  const weather = new WeatherProvider(client, host);
  expect(await weather.getCurrentWeather(place, 'token')).toMatchObject({ description: 'Clear' });
  weather.setTemperatureUnit('F');
  await weather.getWeatherForecast({ ...place, coordinates: '1,2' }, 'token', 3, 'fr');
  // The first request goes out before the unit is set, so it also checks the default, metric.
  // Coordinates, when present, take the place of the address, and their comma is encoded as %2C.
  expect(client.mock.calls.map(([address]) => address.replace(host, ''))).toEqual([
    '/Sault%20Ste.%20Marie%2FSoo/today/?unitGroup=metric&lang=en',
    '/1%2C2/next3days/?unitGroup=us&lang=fr',
  ]);
});

it.each([
  [401, 'Unauthorized'],
  [400, 'Bad Request'],
  [503, 'Down'],
])('fails on %i with “%s”', async (status, message) => {
  // The rows share one status text, so the first two show that a fixed message wins over it, and
  // 503 that it is used otherwise.
  const weather = new WeatherProvider(async () => ({ ok: false, status, statusText: 'Down' }), host);
  await expect(weather.getCurrentWeather(place, '')).rejects.toThrow(message);
});

it('rounds halves upward and writes no minus before zero', () => {
  expect([21.5, -2.5, -0.4].map(writeTemperature)).toEqual(['22°', '-2°', '0°']);
});
