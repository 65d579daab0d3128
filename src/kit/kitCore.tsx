// biome-ignore-all lint/correctness/noComponentHookFactories: a kit is made once for each component set, when its module loads
import { type ComponentType, createContext, type JSX, use } from 'react';
import { StyleSheet } from 'react-native';
import { accessibleProps } from './accessibleProps';
import {
  pickBreakpoint,
  type Resolved,
  resolveLook,
  resolveProps,
  resolveStyle,
  type States,
  type Style,
} from './resolveProps';
import type { Responsive, ScaleName, StyleProps } from './styleProps';
import type { Breakpoint, LookProps, Theme } from './theme';
import { getColor, getToken } from './tokens';

/** Props for a state, a platform or an inner part: `_pressed`, `_android`, `_text`. */
export type PseudoProps = { [name: `_${string}`]: LookProps | undefined };

/** A component's own props, those that style it, and the names of its looks. */
export type Styled<Props> = Omit<Props, keyof StyleProps> & StyleProps & PseudoProps & { variant?: string };

export interface KitValue<T extends Theme> {
  readonly theme: T;
  readonly breakpoint: Breakpoint;
}

/**
 * What all components of one kit share: a theme context of their own, so that a component finds its kit's theme
 * wherever it stands, and the hooks that read it.
 */
export function createCore<T extends Theme>(defaultTheme: T) {
  const KitContext = createContext<KitValue<T>>({ theme: defaultTheme, breakpoint: 'base' });
  const useKit = () => use(KitContext);
  const useTheme = () => useKit().theme;

  function useResolvedProps(name: string, props: LookProps, states?: States): Resolved {
    const { theme, breakpoint } = useKit();
    return resolveProps(theme, name, props, breakpoint, states);
  }

  /** The props of a component with its look's beneath them; tokens stay tokens. */
  function useLookProps(name: string, props: LookProps, states?: States): LookProps {
    const { theme, breakpoint } = useKit();
    return resolveLook(theme, name, props, breakpoint, states);
  }

  /** Parts props into a style, made from the style props, and the remaining props. */
  function useStyleProps(props: LookProps): readonly [Resolved['style'], LookProps] {
    const { theme, breakpoint } = useKit();
    const { style, rest } = resolveStyle(theme, resolveLook(theme, '', props, breakpoint));
    return [style, rest];
  }

  function useBreakpointValue<Value>(values: Responsive<Value>): Value {
    return pickBreakpoint(values, useKit().breakpoint) as Value;
  }

  const useColor = (name: string) => getColor(useTheme(), name);
  const useToken = (scale: ScaleName, name: string | number) => getToken(useTheme(), scale, name);

  /** Lets any component take style props, and gives it the theme's look of that name. `base` lies beneath both. */
  function styled<Props>(Component: ComponentType<Props>, name = '', base?: Style) {
    const Inner = Component as ComponentType<LookProps>;
    const { base: baseStyle } = StyleSheet.create({ base: base ?? {} });
    function StyledComponent(props: Styled<Props>): JSX.Element {
      const { style, rest } = useResolvedProps(name, props);
      return <Inner {...accessibleProps(rest)} style={base ? [baseStyle, style] : style} />;
    }
    StyledComponent.displayName = name || 'Styled';
    return StyledComponent;
  }

  return {
    KitContext,
    useKit,
    useTheme,
    useResolvedProps,
    useLookProps,
    useStyleProps,
    useBreakpointValue,
    useColor,
    useToken,
    styled,
  };
}

/** What a component needs of its kit. */
export type KitCore = Omit<ReturnType<typeof createCore<Theme>>, 'KitContext'>;
