import { useEffect, useState } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { getBrightnessAsync, handBackBrightness, setBrightnessAsync } from '@/platform/device/brightness';

const FULL = 1;
const WITHOUT_A_READING = 0.6;

interface Screen {
  getBrightnessAsync: () => Promise<number>;
  setBrightnessAsync: (brightness: number) => Promise<void>;
  onEffect?: () => void;
  onDestruct?: () => Promise<void> | void;
}

const phone: Screen = { getBrightnessAsync, setBrightnessAsync, onDestruct: handBackBrightness };

/** Gives a function that turns the screen up, and itself gives the one that turns it back. */
export function createBrightener(screen: Screen) {
  const report = logFailure('The brightness could not be changed', 'warn');
  let saved = WITHOUT_A_READING;
  return () => {
    let hasLeft = false;
    screen.onEffect?.();
    screen
      .getBrightnessAsync()
      .then((brightness) => {
        if (hasLeft) return;
        saved = brightness;
        return screen.setBrightnessAsync(FULL);
      })
      .catch(report);
    return () => {
      hasLeft = true;
      screen.setBrightnessAsync(saved).then(screen.onDestruct).catch(report);
    };
  };
}

/** Full brightness for the counter's scanner, for as long as the calling screen is in sight. */
export function useMaximumScreenBrightness(screen = phone) {
  const [brighten] = useState(() => createBrightener(screen));
  const isInSight = useIsInSight();
  useEffect(() => (isInSight ? brighten() : undefined), [isInSight, brighten]);
}
