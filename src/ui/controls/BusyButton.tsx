import { type ComponentProps, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { pause } from '@/core/utils/general';
import noop from '@/core/utils/noop';
import { Button } from '@/vq-design-system/src';

type ButtonProps = ComponentProps<typeof Button>;

interface BusyButtonProps extends Omit<ButtonProps, 'onPress'> {
  onPress?: (event: GestureResponderEvent) => unknown;
}

/** How long the outcome stays before the label comes back. */
const PAUSE_MS = 500;

/** Runs an action that takes a while, and shows that it is running and how it went. */
export function BusyButton({ children, onPress = noop, ...props }: BusyButtonProps) {
  const [isBusy, setIsBusy] = useState(false);
  const [outcome, setOutcome] = useState<'loading' | 'success' | 'fail'>('loading');

  const run = async (event: GestureResponderEvent) => {
    setIsBusy(true);
    setOutcome('loading');
    // Lets the spinner appear before the action blocks the thread.
    await pause(0);
    try {
      await onPress(event);
      setOutcome('success');
    } catch (error) {
      defaultLogger.error({ message: 'BusyButton: the action failed', error });
      setOutcome('fail');
    }
  };

  return (
    <Button
      showSpinner={isBusy}
      spinnerState={outcome}
      loadingColor="surface_2"
      successColor="surface_2"
      failColor="surface_2"
      onAnimationFinished={(state) => {
        if (state !== 'loading') setTimeout(() => setIsBusy(false), PAUSE_MS);
      }}
      onPress={run}
      {...props}
    >
      {children}
    </Button>
  );
}
