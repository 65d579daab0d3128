/*
 * Checks which error the hook shows for a failed request, and when it has the guest read again.
 * What the hook depends on is mocked, and the rows differ in the message with which the weather
 * request fails.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { BAD_REQUEST, UNAUTHORIZED } from './model/weatherService';
import { useCurrentWeather } from './useCurrentWeather';

/**
 * Jest lifts the mock calls above the imports, and lets their factories use outer variables like
 * these only if the names begin with “mock”.
 */
const mockWeather = { getLastKnownLocation: () => ({}), getCurrentWeather: jest.fn() };
const mockAuth = { getCurrentSession: async () => null, refreshCurrentUser: jest.fn(async () => {}) };
jest.mock('@/core/container/appContext', () => ({ useAppDependencies: () => ({ weather: mockWeather }) }));
jest.mock('@/identity/authContext', () => ({ useAuthContext: () => mockAuth }));
jest.mock('@/core/locale/intlContext', () => ({ useLocale: () => ({ language: 'en' }) }));
jest.mock('@/core/navigation/useIsInSight', () => ({ useIsInSight: () => true }));

it.each([
  [BAD_REQUEST, 'weather', 0],
  [UNAUTHORIZED, 'generic', 1],
  ['offline', 'generic', 0],
])(
  'the failure "%s" shows as %s, and has the guest read again %i times',
  async (message, error, refreshes) => {
    // The rows share this mock; without clearing it, the refresh of the second row would be
    // counted in the third.
    mockAuth.refreshCurrentUser.mockClear();
    mockWeather.getCurrentWeather.mockRejectedValue(new Error(message));
    const { result } = await renderHook(() =>
      useCurrentWeather({ temperatureUnit: 'C', withForecast: false, didLocationChanged: false }),
    );

    await waitFor(() => expect(result.current.reading).toEqual({ error }));
    expect(mockAuth.refreshCurrentUser).toHaveBeenCalledTimes(refreshes);
  },
);
