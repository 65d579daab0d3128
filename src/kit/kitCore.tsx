// biome-ignore-all lint/correctness/noComponentHookFactories: a kit is made once for each component set, when its module loads
import { type ComponentType, type Context, createContext, type JSX, use } from 'react';
import { StyleSheet } from 'react-native';
import { accessibleProps } from './device/accessibleProps';
import { announced } from './device/announced';
import {
  pickBreakpoint,
  type Resolved,
  resolveLook,
  resolveProps,
  type States,
  type Style,
} from './resolve/resolveProps';
import type { Responsive, ScaleName, StyleProps } from './resolve/styleProps';
import type { Breakpoint, LookProps, Theme } from './theme/theme';
import { getColor, getToken } from './theme/tokens';

/** Props for a state, a platform or an inner part: `_pressed`, `_android`, `_text`. */
type PseudoProps = { [name: `_${string}`]: LookProps | undefined };

/** A component's own props, those that style it, and the names of its looks. */
export type Styled<Props> = Omit<Props, keyof StyleProps> & StyleProps & PseudoProps & { variant?: string };

export interface KitValue {
  readonly theme: Theme;
  readonly breakpoint: Breakpoint;
}

interface Kit {
  readonly KitContext: Context<KitValue>;
}

// Hooks for components that several kits share. The compiler can't handle hooks that are passed along as part of a
// kit.

export const useKit = ({ KitContext }: Kit) => use(KitContext);

/** The style and the remaining props of an element of the kit. */
export function useResolvedProps(kit: Kit, name: string, props: LookProps, states?: States): Resolved {
  const { theme, breakpoint } = useKit(kit);
  return resolveProps(theme, name, props, breakpoint, states);
}

export const useColor = (kit: Kit, name: string) => getColor(useKit(kit).theme, name);

/**
 * What all components of one kit share: a theme context of their own, so that a component finds its kit's theme
 * wherever it stands, and the hooks that read it.
 */
export function createCore<T extends Theme>(defaultTheme: T) {
  const KitContext = createContext<KitValue>({ theme: defaultTheme, breakpoint: 'base' });
  const kit = { KitContext };
  const useTheme = () => useKit(kit).theme as T;

  /** The props of a component with its look's beneath them; tokens stay tokens. */
  function useLookProps(name: string, props: LookProps, states?: States): LookProps {
    const { theme, breakpoint } = useKit(kit);
    return resolveLook(theme, name, props, breakpoint, states);
  }

  /**
   * Splits props into the style that they describe and the remaining props. With a `name`, that component's look is
   * applied first.
   */
  function useStyleProps(props: LookProps, name = ''): readonly [Resolved['style'], LookProps] {
    const { style, rest } = useResolvedProps(kit, name, props);
    return [style, rest];
  }

  function useBreakpointValue<Value>(values: Responsive<Value>): Value {
    return pickBreakpoint(values, useKit(kit).breakpoint) as Value;
  }

  const useToken = (scale: ScaleName, name: string | number) => getToken(useTheme(), scale, name);

  /**
   * Lets any component take style props. `name` is its look in the theme, and `base` a style that everything else
   * overrides.
   */
  function styled<Props>(Component: ComponentType<Props>, name = '', base?: Style) {
    const Inner = Component as ComponentType<LookProps>;
    const { base: baseStyle } = StyleSheet.create({ base: base ?? {} });
    function StyledComponent(props: Styled<Props>): JSX.Element {
      const { style, rest } = useResolvedProps(kit, name, props);
      return announced(props, <Inner {...accessibleProps(rest)} style={base ? [baseStyle, style] : style} />);
    }
    StyledComponent.displayName = name || 'Styled';
    return StyledComponent;
  }

  return {
    KitContext,
    useTheme,
    useLookProps,
    useStyleProps,
    useBreakpointValue,
    useColor: (name: string) => useColor(kit, name),
    useToken,
    styled,
  };
}

/** What a component needs of its kit. */
export type KitCore = ReturnType<typeof createCore<Theme>>;
