import { isRecord, layProps } from '../resolve/resolveProps';
import type { ComponentLook, ComponentLooks, LookLayer, LookProps, Theme } from './theme';

export type ThemeExtension = { readonly [Member in keyof Theme]?: Partial<Theme[Member]> };

type Layers = { readonly [name: string]: LookLayer };

/** Lays one record over another, group by group. */
function merge(under: LookProps, over: LookProps): LookProps {
  const merged = { ...under };
  for (const key in over) {
    const before = merged[key];
    const value = over[key];
    if (value !== undefined) merged[key] = isRecord(before) && isRecord(value) ? merge(before, value) : value;
  }
  return merged;
}

/** Merges two layers. If one is a function, the result is a function too. */
function joinLayers(under: LookLayer | undefined, over: LookLayer | undefined): LookLayer | undefined {
  if (!under || !over) return over ?? under;
  if (typeof under !== 'function' && typeof over !== 'function') return layProps({ ...under }, over);
  const read = (layer: LookLayer, props: LookProps, theme: Theme) =>
    typeof layer === 'function' ? layer(props, theme) : layer;
  return (props, theme) => layProps({ ...read(under, props, theme) }, read(over, props, theme));
}

function joinNamed(under: Layers = {}, over: Layers = {}): Layers {
  const joined = { ...under };
  for (const name in over) joined[name] = joinLayers(under[name], over[name])!;
  return joined;
}

const joinLooks = (under: ComponentLook, over: ComponentLook): ComponentLook => ({
  defaultProps: { ...under.defaultProps, ...over.defaultProps },
  baseStyle: joinLayers(under.baseStyle, over.baseStyle),
  variants: joinNamed(under.variants, over.variants),
  sizes: joinNamed(under.sizes, over.sizes),
});

/** Component looks with others laid over them, name by name and prop by prop. */
export function extendLooks(looks: ComponentLooks, ...extensions: ComponentLooks[]): ComponentLooks {
  const extended: Record<string, ComponentLook> = { ...looks };
  for (const extension of extensions) {
    for (const [name, look] of Object.entries(extension)) {
      extended[name] = extended[name] ? joinLooks(extended[name], look) : look;
    }
  }
  return extended;
}

/** A theme with others laid over it; what they don't name stays. */
export function extendTheme<Base extends Theme>(base: Base, ...extensions: ThemeExtension[]): Base {
  return extensions.reduce<Base>((theme, { components, ...scales }) => {
    const merged = merge(theme as unknown as LookProps, scales) as unknown as Base;
    return { ...merged, components: extendLooks(theme.components, (components ?? {}) as ComponentLooks) };
  }, base);
}
