import type { ComponentType, JSX } from 'react';
import type { KitParts } from './parts';

/** The props of a component that is written once and belongs to several kits: it is handed the one it draws with. */
export type WithKit<Props> = Props & { kit: KitParts };

type Kitless<Props> = { [Prop in keyof Props as Prop extends 'kit' ? never : Prop]: Props[Prop] };

/** Makes such a component part of one kit. */
export function bindKit<Props>(kit: KitParts, Component: ComponentType<Props>) {
  const Inner = Component as ComponentType<{ kit: KitParts }>;
  function Bound(props: Kitless<Props>): JSX.Element {
    return <Inner {...(props as object)} kit={kit} />;
  }
  Bound.displayName = Component.displayName ?? Component.name;
  return Bound;
}
