import { type ComponentType, memo, useEffect } from 'react';
import { useMobileHeaderNavContext } from './mobileHeaderNavContext';

type Setter = '__setBackButtonComponent' | '__setHeaderComponent';

function useHeaderSlot<Props extends object>(setter: Setter, Component: ComponentType<Props>, props: Props) {
  const setSlot = useMobileHeaderNavContext()[setter];
  useEffect(() => {
    const draw = () => <Component {...props} />;
    setSlot(() => draw);
    // Clears the slot unless the next page has filled it already.
    return () => setSlot((held) => (held === draw ? null : held));
  }, [setSlot, Component, props]);
}

const portalTo =
  (setter: Setter) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    memo((props: Props) => {
      useHeaderSlot(setter, Component, props);
      return null;
    });

/** Shows the component in place of the mobile header's back button, for as long as it is mounted. */
export const portalToHeader = portalTo('__setBackButtonComponent');
/** The same in place of the header's content. */
export const portalToReplaceHeader = portalTo('__setHeaderComponent');
