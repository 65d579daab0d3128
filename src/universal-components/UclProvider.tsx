import { type PropsWithChildren, useMemo } from 'react';
import type { Metrics } from 'react-native-safe-area-context';
import { kit } from './kit';
import type { BrandTheme } from './theme/vqTheme';
import { uclContext } from './uclContext';

interface UclProviderProps extends PropsWithChildren {
  theme: BrandTheme;
  /** The window's size and insets, when they are known before the first layout. */
  initialWindowMetrics?: Metrics | null;
}

/** Puts the brand theme in force for the library's components, wherever below it they stand. */
export function UclProvider({ theme, initialWindowMetrics, children }: UclProviderProps) {
  // Its readers are many, so the value changes only with the theme.
  const value = useMemo(() => ({ theme }), [theme]);
  return (
    <uclContext.Provider value={value}>
      <kit.KitProvider theme={theme.nativeBaseTheme} initialWindowMetrics={initialWindowMetrics}>
        {children}
      </kit.KitProvider>
    </uclContext.Provider>
  );
}
