import { createContext } from 'react';
import noop from '@/core/utils/noop';

/** Ends the splash, for what must be seen although the app hasn't started. */
export const EndSplashContext = createContext<() => void>(noop);
