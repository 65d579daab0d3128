import type { ScaleName } from '../resolve/styleProps';
import type { Theme } from './theme';

type Group = { readonly [name: string]: unknown };

function walk(group: Group, path: string): unknown {
  if (path in group) return group[path];
  const dot = path.indexOf('.');
  if (dot < 0) return undefined;
  const inner = group[path.slice(0, dot)];
  return typeof inner === 'object' && inner !== null ? walk(inner as Group, path.slice(dot + 1)) : undefined;
}

/** The theme's value of a step or colour name; a dotted name reaches into nested groups. */
export function getToken(theme: Theme, scale: ScaleName, name: string | number): unknown {
  const path = String(name);
  return walk(theme[scale], path.startsWith('$') ? path.slice(1) : path);
}

/** The value of a colour name; any other text ("#fff", "transparent") is a colour already. */
export function getColor(theme: Theme, name: string): string {
  const value = getToken(theme, 'colors', name);
  return typeof value === 'string' ? value : name;
}

const LENGTH = /^(\d*\.?\d+)(px)?$/;

/** What a style prop's text stands for: a step of its scale, else a number ("6px", "12"), else the text itself. */
export function getMeasure(theme: Theme, scale: ScaleName | undefined, text: string): unknown {
  const step = text.replace(/^-/, '');
  const value =
    (scale && getToken(theme, scale, step)) ??
    (scale === 'sizes' ? getToken(theme, 'space', step) : undefined) ??
    (LENGTH.test(step) ? Number.parseFloat(step) : undefined);
  if (value === undefined) return text;
  return typeof value === 'number' && step !== text ? -value : value;
}
