import type { TextStyle, ViewStyle } from 'react-native';

/** The steps of the window's width, from the smallest. `breakpoints` says where each begins. */
export const BREAKPOINTS = ['base', 'sm', 'md', 'lg'] as const;
export type Breakpoint = (typeof BREAKPOINTS)[number];

/** Colours by name, in groups as deep as wanted. Style props name them by path: "interface.coffeeBrown.80". */
interface Colors {
  readonly [name: string]: string | Colors;
}

/** Named steps. Style props name a step by text ("4", "$4", "full"); a plain number in a style prop is pixels. */
type Scale<Value> = { readonly [step: string]: Value };

/** Which font face draws a family at a weight: `fontConfig['Sofia-Pro'][700].normal`. */
type FontFaces = { readonly [weight: string]: { readonly normal: string; readonly italic?: string } };

/**
 * The props that a look sets: style props, props of the component itself, and pseudo-props. A pseudo-prop
 * holds further props, for a state (`_pressed`), a platform (`_android`) or an inner part (`_text`).
 */
export interface LookProps {
  readonly [prop: string]: unknown;
}

/** A look that depends on the component's props or on the theme. It runs on every render, so keep it cheap. */
export type LookFunction = {
  // With method syntax the compiler accepts functions that declare only the props they read.
  look(props: LookProps, theme: Theme): LookProps;
}['look'];

export type LookLayer = LookProps | LookFunction;

/** How one component looks. Later wins: default props, base style, variant, size, and then the caller's props. */
export interface ComponentLook {
  readonly defaultProps?: LookProps;
  readonly baseStyle?: LookLayer;
  readonly variants?: { readonly [variant: string]: LookLayer };
  readonly sizes?: { readonly [size: string]: LookLayer };
}

export type ComponentLooks = { readonly [component: string]: ComponentLook };

export interface Theme {
  /** The window width in points at which each breakpoint begins. */
  readonly breakpoints: Readonly<Record<Breakpoint, number>>;
  readonly colors: Colors;
  /** Margins, paddings, gaps and offsets. */
  readonly space: Scale<number>;
  /** Widths and heights; a text is a share of the parent ("100%"). Steps missing here are looked up in `space`. */
  readonly sizes: Scale<number | `${number}%`>;
  readonly radii: Scale<number>;
  readonly borderWidths: Scale<number>;
  readonly fontSizes: Scale<number>;
  readonly lineHeights: Scale<number>;
  readonly letterSpacings: Scale<number>;
  readonly fontWeights: Scale<NonNullable<TextStyle['fontWeight']>>;
  /** The family for each role: `{ heading: 'Sofia-Pro', body: 'Sofia-Pro' }`. */
  readonly fonts: Scale<string>;
  readonly fontConfig: { readonly [family: string]: FontFaces };
  readonly shadows: Scale<ViewStyle>;
  readonly opacity: Scale<number>;
  readonly components: ComponentLooks;
  readonly config?: { readonly initialColorMode?: 'light' | 'dark' };
}
