/*
 * Checks how the boot hook copes with an unreadable store, fonts that hang and a picture that
 * fails, and under which names the sign-up screen is reported.
 */
import { act, renderHook } from '@testing-library/react-native';
import { loadAsync } from 'expo-font';
import { ROUTES } from '@/core/navigation/routes';
import { identityStore } from '@/platform/storage/identityStore';
import { BootState, useOrvoAppBoot } from './useOrvoAppBoot';
import { getViewName } from './viewTracking';

jest.mock('expo-font', () => ({ loadAsync: jest.fn() }));
jest.mock('expo-image', () => ({
  Image: { loadAsync: jest.fn().mockRejectedValue(new Error('torn picture')) },
}));

const never = () => new Promise<never>(() => undefined);
/**
 * Made once, outside the render callback: the boot compares both objects by identity, so new
 * literals at each render would start it over.
 */
const options = { cachedFonts: {}, sanityAssets: {} };
/**
 * Has objects of its own, so a preparation finished with `options` doesn't count for it.
 */
const brokenPicture = { cachedFonts: {}, sanityAssets: { cups: { small: 7 } } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('starts without an identity that can’t be read, and without fonts that don’t come', async () => {
  jest.spyOn(identityStore, 'sync').mockRejectedValue(new SyntaxError('torn entry'));
  jest.mocked(loadAsync).mockImplementation(never);
  const { result } = await renderHook(() => useOrvoAppBoot(options));
  expect(result.current.bootState).toBe(BootState.STARTING);
  // Passes the 3000 ms limit on the fonts. The failed identity store was let go before that.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current.bootState).toBe(BootState.FINISHED);
});

it('reports a picture of its own that can’t be loaded', async () => {
  jest.mocked(loadAsync).mockResolvedValue(undefined);
  const { result } = await renderHook(() => useOrvoAppBoot(brokenPicture));
  // Advancing by 0 only lets pending promises run: a failed picture is reported without waiting
  // for a limit.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(result.current.bootState).toBe(BootState.HASERROR);
});

// Both flags are needed for the code form's name; missing params count as neither being set.
it.each([
  [{ activeRouteIsSignIn: true, showOtpForm: true }, ROUTES.CONFIRM_OTP],
  [{ activeRouteIsSignIn: true, showOtpForm: false }, ROUTES.SIGNUP],
  [{ showOtpForm: true }, ROUTES.SIGNUP],
  [undefined, ROUTES.SIGNUP],
])('calls the sign-up screen with %j %s', (params, name) => {
  expect(getViewName({ name: ROUTES.SIGNUP, params })).toBe(name);
});
