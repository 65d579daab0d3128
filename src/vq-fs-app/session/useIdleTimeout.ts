import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';
import { useIdleLogout, type VqUser } from '../contexts/userContext';
import { SPLASH } from '../navigation/routes';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { AuthFlowEmitterEvent, emitAuthFlow } from './authEmitter';

export const IDLE_PERIOD_MS = 300_000;
const LOGOUT_DELAY_MS = 500;

export function useIdleTimeout() {
  const timerRef = useIdleLogout();
  const navigation = useFsNavigation();
  const started = useRef<{ timer: ReturnType<typeof setTimeout>; endsAt: number }>(undefined);

  function stopTimer() {
    if (timerRef.current !== null) clearTimeout(timerRef.current);
    timerRef.current = null;
  }

  function expire() {
    timerRef.current = null;
    // The guest may have gone on from the screen of the last touch.
    navigation.dispatch({ ...CommonActions.navigate(SPLASH), source: undefined });
    setTimeout(() => emitAuthFlow(AuthFlowEmitterEvent.ForceLogout), LOGOUT_DELAY_MS);
  }

  function runTimer(period: number) {
    stopTimer();
    const timer = setTimeout(expire, period);
    timerRef.current = timer;
    started.current = { timer, endsAt: Date.now() + period };
  }

  // Timers stop in the background, so the remaining time is computed from the clock.
  const catchUp = useEffectEvent(() => {
    if (!isInForeground() || !started.current || started.current.timer !== timerRef.current) return;
    runTimer(Math.max(0, started.current.endsAt - Date.now()));
  });
  useEffect(() => onForegroundChange(() => catchUp()), []);

  // The timer may have been restarted by another component, which still needs it.
  const stopOwnTimer = useEffectEvent(() => {
    if (started.current?.timer === timerRef.current) stopTimer();
  });
  useEffect(() => () => stopOwnTimer(), []);

  function startTimer(period: number | undefined, hostUser: VqUser | undefined) {
    if (hostUser?.mvlId) runTimer(period ?? IDLE_PERIOD_MS);
    else stopTimer();
  }

  return { startTimer };
}
