import { act } from '@testing-library/react-native';

/** Moves Jest's fake timers on, with all that is drawn and settled meanwhile. */
export const passTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
