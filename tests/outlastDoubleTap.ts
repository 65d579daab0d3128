import { act } from '@testing-library/react-native';
import { pause } from '@/core/utils/general';

/** Waits until a button that moves money, and has just appeared, takes touches. */
export const outlastDoubleTap = () => act(() => pause(400));
