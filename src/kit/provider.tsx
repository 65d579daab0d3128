// biome-ignore-all lint/correctness/noComponentHookFactories: a kit is made once for each component set, when its module loads
import { type PropsWithChildren, use, useMemo } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import {
  type Metrics,
  initialWindowMetrics as measuredAtStart,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from 'react-native-safe-area-context';
import type { createCore } from './kitCore';
import { ProviderDepth } from './providerDepth';
import { BREAKPOINTS, type Breakpoint, type Theme } from './theme/theme';

/** Metrics for the first frame, before the window has been measured. */
function unmeasured(): Metrics {
  const { width, height } = Dimensions.get('window');
  return { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
}

/** The last breakpoint that begins at or below a window's width. */
const breakpointAt = (theme: Theme, width: number): Breakpoint =>
  BREAKPOINTS.findLast((step) => theme.breakpoints[step] <= width) ?? 'base';

export function createProvider<T extends Theme>({ KitContext, useTheme }: ReturnType<typeof createCore<T>>) {
  interface KitProviderProps extends PropsWithChildren {
    /** Without one, the theme around it stays in force. */
    theme?: T;
    /** The window's size and insets, when they are known before the first layout. */
    initialWindowMetrics?: Metrics | null;
  }

  /** Puts a theme in force for the components of this kit, and for them alone. */
  function KitProvider({ theme: given, initialWindowMetrics, children }: KitProviderProps) {
    const outer = useTheme();
    const theme = given ?? outer;
    const { width } = useWindowDimensions();
    const breakpoint = breakpointAt(theme, width);
    // Memoised, because every element of the kit reads this value.
    const value = useMemo(() => ({ theme, breakpoint }), [theme, breakpoint]);
    const isMeasured = use(SafeAreaInsetsContext) !== null;
    const depth = use(ProviderDepth) + 1;
    return (
      <KitContext value={value}>
        <ProviderDepth value={depth}>
          {isMeasured ? (
            children
          ) : (
            <SafeAreaProvider initialMetrics={initialWindowMetrics ?? measuredAtStart ?? unmeasured()}>
              {children}
            </SafeAreaProvider>
          )}
        </ProviderDepth>
      </KitContext>
    );
  }
  return KitProvider;
}
