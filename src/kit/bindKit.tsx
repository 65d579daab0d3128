import type { ComponentType, JSX } from 'react';
import type { KitParts } from './parts';

/** For components that several kits share. They get the kit to draw with as a prop. */
export type WithKit<Props> = Props & { kit: KitParts };

type Kitless<Props> = { [Prop in keyof Props as Prop extends 'kit' ? never : Prop]: Props[Prop] };

/** Gives such a component its kit. */
export function bindKit<Props>(kit: KitParts, Component: ComponentType<Props>) {
  const Inner = Component as ComponentType<{ kit: KitParts }>;
  function Bound(props: Kitless<Props>): JSX.Element {
    return <Inner {...(props as object)} kit={kit} />;
  }
  Bound.displayName = Component.displayName ?? Component.name;
  return Bound;
}
