// biome-ignore-all lint/correctness/noComponentHookFactories: wraps components once, when their modules load
import type { ComponentType, ReactNode } from 'react';

export interface TrackingProps {
  /** The name under which the monitoring service lists a tap. */
  'dd-action-name'?: string;
}

interface Named {
  testID?: string;
  children?: ReactNode;
}

/** Names the taps on a component: by the name it is given, else by its text, else by its test id. */
export function withDataDogTracking<Props extends Named>(component: ComponentType<Props>) {
  const Component = component as ComponentType<Props & TrackingProps>;
  return function Tracked(props: Props & TrackingProps) {
    const text = typeof props.children === 'string' ? props.children : '';
    const name = props['dd-action-name'] || text || props.testID || undefined;
    return <Component {...props} dd-action-name={name} />;
  };
}
