/*
 * Shows the time left until `endTime` and redraws it once a second, with a visually hidden copy
 * for screen readers. The only state is the last reading of the clock; the difference to `endTime`
 * drives the digits, the finish callback and whether anything is drawn at all. The campaign
 * variant shares the ticking but has its own face and never reports an end.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { LltwCountdown } from '@/campaigns/components/LltwCountdown';
import { now } from '@/core/time/clock';
import { getCountdownValue } from '@/core/time/countdown';
import { useInterval } from '@/core/utils/useInterval';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Center, HStack, Text } from '@/universal-components';

interface CountdownProps {
  /** Milliseconds since the epoch. */
  endTime: number;
  /** Called at every tick once the time is over, until the component unmounts. */
  onFinish?: () => void;
  useClockStyle?: boolean;
  /** The prize campaign's clock, which never finishes. */
  isLltwCountdown?: boolean;
}

/**
 * 5 becomes "05", while a number of two or more digits stays as it is.
 */
const pad = (value: number) => String(value).padStart(2, '0');

const Digits = Text.withConfig({
  fontWeight: 'bold',
  fontSize: '4xl',
  lineHeight: '40px',
  color: Styles.color.black,
});
const Square = Center.withConfig({
  size: '54px',
  bg: Styles.color.white,
  borderRadius: Styles.borderRadius,
});

const Clock = ({ minutes, seconds }: Record<'minutes' | 'seconds', string>) => (
  <HStack testID="countdown-clock" space="1" alignItems="center" justifyContent="center">
    <Square testID="minutes">
      <Digits>{minutes}</Digits>
    </Square>
    <Digits>:</Digits>
    <Square testID="seconds">
      <Digits>{seconds}</Digits>
    </Square>
  </HStack>
);

export function Countdown({ endTime, onFinish, useClockStyle: isClock, isLltwCountdown }: CountdownProps) {
  const [time, setTime] = useState(() => now().getTime());
  // Reads the clock afresh instead of subtracting a second, so late or skipped ticks don't add up
  // to a wrong time.
  useInterval(() => setTime(now().getTime()), 1000);
  const left = endTime - time;
  // Without `onFinish`, or as the campaign's clock, the component stays on screen after zero.
  const ends = !isLltwCountdown && onFinish !== undefined;
  // An effect event sees the latest `onFinish` without being a dependency, so a parent that passes
  // a new function at each render causes no extra calls.
  const tick = useEffectEvent((remaining: number) => {
    if (ends && remaining <= 0) onFinish();
  });
  // `left` differs after each tick, so the effect runs again: 400 ms before the end nothing
  // happens, at -600 `onFinish` is called, at -1600 once more. A callback has to bear being
  // repeated.
  useEffect(() => tick(left), [left]);
  // Stands below the hooks, so the interval goes on while nothing is drawn, and a later `endTime`
  // brings the countdown back.
  if (ends && left <= 0) return null;

  const { days, hours, screenReaderMins, screenReaderSec, ...rest } = getCountdownValue(left);
  const [minutes, seconds] = [pad(rest.minutes), pad(rest.seconds)];
  // The campaign's clock is read out as days, hours and minutes, the others as minutes and
  // seconds. These minutes and seconds are separate values from those on the face.
  const announced = isLltwCountdown
    ? [days, hours, pad(screenReaderMins)]
    : [pad(screenReaderMins), pad(screenReaderSec)];
  const face = isClock ? (
    <Clock minutes={minutes} seconds={seconds} />
  ) : (
    <Text>{`${minutes}:${seconds}`}</Text>
  );
  return (
    <Box role="timer">
      {isLltwCountdown ? <LltwCountdown days={days} hours={pad(hours)} minutes={minutes} /> : face}
      <VisuallyHidden aria-live="assertive">{announced.join(':')}</VisuallyHidden>
    </Box>
  );
}
