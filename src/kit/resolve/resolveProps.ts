import {
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { BREAKPOINTS, type Breakpoint, type ComponentLook, type LookProps, type Theme } from '../theme/theme';
import { getColor, getMeasure, getToken } from '../theme/tokens';
import { COVERED_BY, STYLE_PROPS, STYLE_SWITCHES } from './styleProps';

export type Style = ViewStyle & TextStyle & ImageStyle;
export type FontChoice = Pick<TextStyle, 'fontFamily' | 'fontWeight' | 'fontStyle'>;

/** What a component is going through. A component names only the states that it knows. */
export interface States {
  readonly isHovered?: boolean;
  readonly isFocused?: boolean;
  /** Focused by keyboard. */
  readonly isFocusVisible?: boolean;
  readonly isPressed?: boolean;
  readonly isChecked?: boolean;
  readonly isInvalid?: boolean;
  readonly isDisabled?: boolean;
}

export interface Resolved {
  /** Shared between elements: never change it. */
  readonly style: StyleProp<Style>;
  /** Every prop that isn't style. */
  readonly rest: LookProps;
  /** The font as it was named, before a face was chosen for it. */
  readonly font: FontChoice;
}

type MutableProps = { [prop: string]: unknown };
type Condition = (states: States, theme: Theme) => boolean | undefined;

const NO_STATES: States = {};

/** Pseudo-props that apply only in some states or on some platforms. Later ones override earlier ones. */
const CONDITIONS: Readonly<Record<string, Condition>> = {
  _ios: () => Platform.OS === 'ios',
  _android: () => Platform.OS === 'android',
  _web: () => Platform.OS === 'web',
  _light: (_, theme) => theme.config?.initialColorMode !== 'dark',
  _dark: (_, theme) => theme.config?.initialColorMode === 'dark',
  _checked: (states) => states.isChecked,
  _hover: (states) => states.isHovered,
  _focus: (states) => states.isFocused,
  _focusVisible: (states) => states.isFocusVisible,
  _pressed: (states) => states.isPressed,
  _invalid: (states) => states.isInvalid,
  _disabled: (states) => states.isDisabled,
};

/** Style props whose value is a list at any width. */
const LISTS = ['transform', 'fontVariant', 'boxShadow'];
const RESPONSIVE = new Set(Object.keys(STYLE_PROPS).filter((prop) => !LISTS.includes(prop)));

/** Props that make up the style. Names that begin with `_` are pseudo-props. */
const STYLING = new Set([...Object.keys(STYLE_PROPS), ...Object.keys(STYLE_SWITCHES), 'variant']);
const isStyling = (prop: string) => STYLING.has(prop) || prop[0] === '_';

export const isRecord = (value: unknown): value is LookProps =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Lays props over others. Pseudo-props are merged; every other prop moves to the end, since later ones win. */
export function layProps(under: MutableProps, over: LookProps): MutableProps {
  for (const prop in over) {
    const value = over[prop];
    if (value === undefined) continue;
    const before = under[prop];
    delete under[prop];
    under[prop] =
      prop.startsWith('_') && isRecord(before) && isRecord(value) ? layProps({ ...before }, value) : value;
  }
  return under;
}

/** The value for the current breakpoint, or else the one for the nearest smaller breakpoint. */
export function pickBreakpoint(value: unknown, breakpoint: Breakpoint): unknown {
  const isList = Array.isArray(value);
  if (!isList && !(isRecord(value) && BREAKPOINTS.some((step) => step in value))) return value;
  const values: unknown[] = isList ? value : BREAKPOINTS.map((step) => value[step]);
  return values
    .slice(0, BREAKPOINTS.indexOf(breakpoint) + 1)
    .findLast((candidate) => candidate !== undefined && candidate !== null);
}

/**
 * Picks responsive values and merges the pseudo-props that apply. Only plain props and those of inner parts remain.
 */
function settle(theme: Theme, props: LookProps, breakpoint: Breakpoint, states: States): MutableProps {
  const settled: MutableProps = {};
  for (const prop in props) {
    if (prop in CONDITIONS) continue;
    const value = RESPONSIVE.has(prop) ? pickBreakpoint(props[prop], breakpoint) : props[prop];
    if (value !== undefined) settled[prop] = value;
  }
  for (const condition in CONDITIONS) {
    const inner = props[condition];
    if (isRecord(inner) && CONDITIONS[condition](states, theme)) {
      layProps(settled, settle(theme, inner, breakpoint, states));
    }
  }
  return settled;
}

function omit(props: LookProps, names: readonly string[]): MutableProps {
  const others = { ...props };
  for (const name of names) delete others[name];
  return others;
}

/**
 * The layers of the component's look that these props choose. `answered` names the props that did so, which the
 * component doesn't need any more. A variant or size that the look doesn't know is passed on.
 */
function chooseLook(theme: Theme, name: string, props: LookProps, breakpoint: Breakpoint) {
  const { defaultProps = {}, baseStyle, variants = {}, sizes = {} } = theme.components[name] ?? {};
  const variant = variants[String(pickBreakpoint(props.variant ?? defaultProps.variant, breakpoint))];
  const size = sizes[String(pickBreakpoint(props.size ?? defaultProps.size, breakpoint))];
  const answered = [variant && 'variant', size && 'size'].filter((prop) => prop !== undefined);
  const layers = [omit(defaultProps, answered), baseStyle, variant, size].map((layer) =>
    typeof layer === 'function' ? layer({ ...defaultProps, ...props }, theme) : layer,
  );
  return { layers, answered };
}

/**
 * Merges a component's props over those of its look. Within the look later layers win, and states win over plain
 * props; the caller's props win over everything. `laidOver` is without the props that only choose a part of the look.
 */
export function resolveLook(
  theme: Theme,
  name: string,
  props: LookProps,
  breakpoint: Breakpoint,
  states: States = NO_STATES,
  laidOver = props,
): LookProps {
  const { layers, answered } = chooseLook(theme, name, props, breakpoint);
  const look: MutableProps = {};
  for (const layer of layers) if (layer) layProps(look, layer);
  const own = settle(theme, omit(laidOver, answered), breakpoint, states);
  return layProps(settle(theme, look, breakpoint, states), own);
}

function setStyle(style: MutableProps, property: string, value: unknown) {
  for (const covered of COVERED_BY[property] ?? []) delete style[covered];
  style[property] = value;
}

function styleValue(theme: Theme, prop: string, value: unknown) {
  const rule = STYLE_PROPS[prop];
  if (!rule || typeof value !== 'string') return value;
  return rule.scale === 'colors' ? getColor(theme, value) : getMeasure(theme, rule.scale, value);
}

const weightOf = (weight: unknown) => (weight === 'bold' ? 700 : Number(weight) || 400);

/** The face that draws a family at the wanted weight: phones load each face under a name of its own. */
function findFace(theme: Theme, { fontFamily, fontWeight, fontStyle }: FontChoice) {
  const faces = fontFamily && theme.fontConfig[fontFamily];
  if (!faces) return undefined;
  const distance = (weight: string) => Math.abs(Number(weight) - weightOf(fontWeight));
  const [nearest] = Object.keys(faces).sort((a, b) => distance(a) - distance(b));
  const { normal, italic = normal } = faces[nearest];
  return fontStyle === 'italic' ? italic : normal;
}

/** Parts settled props into a style and the props that aren't style. */
export function resolveStyle(theme: Theme, props: LookProps): Resolved {
  const style: MutableProps = {};
  const rest: MutableProps = {};
  for (const prop in props) {
    const rule = STYLE_PROPS[prop];
    const value = styleValue(theme, prop, props[prop]);
    if (prop in STYLE_SWITCHES) {
      if (value) Object.assign(style, STYLE_SWITCHES[prop as keyof typeof STYLE_SWITCHES]);
    } else if (prop === 'style') {
      // Merged below, after all style props.
    } else if (prop === 'shadow') {
      Object.assign(style, getToken(theme, 'shadows', String(props[prop])));
    } else if (!rule || (prop === 'size' && typeof value === 'string' && !value.endsWith('%'))) {
      rest[prop] = value;
    } else {
      for (const property of rule.sets) setStyle(style, property, value);
    }
  }
  const { fontFamily, fontWeight, fontStyle }: Style = style;
  const font = { fontFamily, fontWeight, fontStyle };
  const face = findFace(theme, font);
  if (face) {
    style.fontFamily = face;
    delete style.fontWeight;
    delete style.fontStyle;
  }
  const given = props.style as StyleProp<Style>;
  return { style: given ? [style, given] : style, rest, font };
}

/** Serialises a value for use in a cache key. Undefined if it contains anything but plain data. */
function write(value: unknown): string | undefined {
  if (typeof value === 'string') return `"${value}`;
  if (typeof value !== 'object' || value === null)
    return typeof value === 'function' ? undefined : String(value);
  if (!Array.isArray(value) && !isRecord(value)) return undefined;
  let text = '{';
  for (const key in value) {
    const inner = write((value as LookProps)[key]);
    if (inner === undefined) return undefined;
    text += `${key}\n${inner}\n`;
  }
  return `${text}}`;
}

const computedLooks = new WeakMap<ComponentLook, boolean>();

/** True if any layer of the look is a function. */
function isComputed(look: ComponentLook) {
  const known = computedLooks.get(look);
  if (known !== undefined) return known;
  const layers = [look.baseStyle, ...Object.values(look.variants ?? {}), ...Object.values(look.sizes ?? {})];
  const computed = layers.some((layer) => typeof layer === 'function');
  computedLooks.set(look, computed);
  return computed;
}

/**
 * The cache key for everything that decides the style, apart from the element's own props. Undefined if there can't
 * be one.
 */
function lookKey(theme: Theme, name: string, props: LookProps, breakpoint: Breakpoint, states: States) {
  let key = `${name}\n${breakpoint}\n`;
  for (const state in states) if (states[state as keyof States]) key += `${state}\n`;
  const look = theme.components[name];
  if (!look || !isComputed(look)) return key;
  const layers = write(chooseLook(theme, name, props, breakpoint).layers);
  return layers === undefined ? undefined : key + layers;
}

const MAX_CACHED = 5000;
const caches = new WeakMap<Theme, Map<string, Resolved>>();

function cacheOf(theme: Theme) {
  const cache = caches.get(theme);
  if (cache && cache.size < MAX_CACHED) return cache;
  const fresh = new Map<string, Resolved>();
  caches.set(theme, fresh);
  return fresh;
}

function pickStyling(props: LookProps) {
  const styling: MutableProps = {};
  for (const prop in props) if (isStyling(prop)) styling[prop] = props[prop];
  return styling;
}

/**
 * From the theme, a component's name, its props and its state to its style and its remaining props. Elements that are
 * styled alike share one style, whatever else their props hold.
 */
export function resolveProps(
  theme: Theme,
  name: string,
  props: LookProps,
  breakpoint: Breakpoint = 'base',
  states: States = NO_STATES,
): Resolved {
  let key = lookKey(theme, name, props, breakpoint, states);
  const others: MutableProps = {};
  // This runs for every element on the screen, so one loop does everything.
  for (const prop in props) {
    const value = props[prop];
    if (value === undefined || key === undefined || prop === 'style') continue;
    if (isStyling(prop)) {
      const written = write(value);
      key = written === undefined ? undefined : `${key}${prop}\n${written}\n`;
    } else {
      others[prop] = value;
    }
  }
  if (key === undefined) return resolveStyle(theme, resolveLook(theme, name, props, breakpoint, states));
  const cache = cacheOf(theme);
  let shared = cache.get(key);
  if (!shared) {
    const own = pickStyling(props);
    const resolved = resolveStyle(theme, resolveLook(theme, name, props, breakpoint, states, own));
    shared = { ...resolved, ...StyleSheet.create({ style: StyleSheet.flatten(resolved.style) ?? {} }) };
    cache.set(key, shared);
  }
  return {
    style: props.style ? [shared.style, props.style as Style] : shared.style,
    rest: { ...shared.rest, ...others },
    font: shared.font,
  };
}
