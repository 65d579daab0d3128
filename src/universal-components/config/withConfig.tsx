import type { ComponentType, ReactNode } from 'react';
import { layProps } from '@/kit/resolve/resolveProps';
import type { LookProps } from '@/kit/theme/theme';

/** Default props; or a function of the given props, whose result overrides them. */
export type Configuration<Props, Extra = unknown> =
  Partial<Props> | ((props: Props & Extra) => Partial<Props>);

interface WithConfig<Props> {
  /** Makes a variant of the component. `Extra` are props that only the configuration reads. */
  withConfig<Extra = unknown>(configuration: Configuration<Props, Extra>): Configurable<Props & Extra>;
}

export type Configurable<Props> = ((props: Props) => ReactNode) & WithConfig<Props>;

type Configure = (props: LookProps) => LookProps;

/** For each variant: the component that it draws, and the function that computes its props. */
const variants = new WeakMap<object, { Inner: ComponentType<LookProps>; configure: Configure }>();

/** A variant of any component. Props that its caller leaves undefined count as not given. */
export function withConfig<Props, Extra = unknown>(
  Component: ComponentType<Props>,
  configuration: Configuration<Props, Extra>,
): Configurable<Props & Extra> {
  const given = configuration as LookProps | Configure;
  const own: Configure = (props) =>
    typeof given === 'function' ? { ...props, ...given(props) } : layProps({ ...given }, props);
  // A variant of a variant draws the original component directly, with both configurations applied.
  const base = variants.get(Component);
  const Inner = base?.Inner ?? (Component as ComponentType<LookProps>);
  const configure: Configure = base ? (props) => base.configure(own(props)) : own;
  const Configured = (props: LookProps) => <Inner {...configure(props)} />;
  Configured.displayName = `Configured(${Component.displayName ?? Component.name})`;
  variants.set(Configured, { Inner, configure });
  return addWithConfig(Configured) as unknown as Configurable<Props & Extra>;
}

type PropsOf<Component> = Component extends ComponentType<infer Props> ? Props : never;

/** Lets a component make variants of itself. */
export function addWithConfig<Component extends ComponentType<never>>(component: Component) {
  type Props = PropsOf<Component>;
  const target = component as unknown as ComponentType<Props>;
  const ability: WithConfig<Props> = { withConfig: (configuration) => withConfig(target, configuration) };
  return Object.assign(component, ability);
}
