import {
  type ComponentType,
  memo,
  type PropsWithChildren,
  Suspense,
  useEffectEvent,
  useLayoutEffect,
} from 'react';
import { PortalRenderer } from '@/universal-components/PortalRenderer';
import { LocalizedRootNavigator } from '../navigation/LocalizedRootNavigator';
import { appTimer } from './appTimer';
import { ErrorScreen } from './ErrorScreen';
import { BootState, useOrvoAppBoot } from './useOrvoAppBoot';

interface BootGateProps {
  Providers: ComponentType<PropsWithChildren>;
  hasFinishedCallback: (hasFinished?: boolean) => void;
}

const bootOptions = {};

/** Mounts the inner providers and the screens once the app is prepared. */
export const BootGate = memo(function BootGate({ Providers, hasFinishedCallback }: BootGateProps) {
  const { bootState } = useOrvoAppBoot(bootOptions);
  const announce = useEffectEvent(() => hasFinishedCallback(bootState !== BootState.STARTING));
  // In a layout effect, so that the splash disappears in the same frame in which the first page appears.
  useLayoutEffect(() => {
    appTimer(`app state changed (boot state: ${bootState})`);
    announce();
  }, [bootState]);

  if (bootState === BootState.HASERROR) return <ErrorScreen />;
  if (bootState !== BootState.FINISHED) return null;
  return (
    <Suspense fallback={null}>
      <Providers>
        <LocalizedRootNavigator />
        <PortalRenderer />
      </Providers>
    </Suspense>
  );
});
