/*
 * Hands a theme's `nativeBaseTheme` to the kit's provider, so that kit components below are styled
 * by it. Without a `theme` prop the light theme applies; the window metrics are passed on as
 * given.
 */
import type { PropsWithChildren } from 'react';
import type { Metrics } from 'react-native-safe-area-context';
import { kit } from './kit';
import type { VqdTheme } from './theme/createVqdTheme';
import { lightTheme } from './theme/lightTheme';

interface VqdProviderProps extends PropsWithChildren {
  theme?: VqdTheme;
  initialWindowMetrics?: Metrics | null;
}

/** Puts a theme in force for the design system's components below it. */
export const VqdProvider = ({ theme = lightTheme, initialWindowMetrics, children }: VqdProviderProps) => (
  <kit.KitProvider theme={theme.nativeBaseTheme} initialWindowMetrics={initialWindowMetrics}>
    {children}
  </kit.KitProvider>
);
