import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logFsFailure } from '../analytics/logFsFailure';
import { getTestID } from '../components/getTestID';
import { useUser } from '../contexts/userContext';
import { LaunchDarkly } from '../flags/launchDarkly';
import { LaunchDarklyBool } from '../flags/launchDarklyBool';
import { AuthFlowEmitterEvent, authEmitter, EmitAuthFlow } from './authEmitter';
import { IDLE_PERIOD_MS, useIdleTimeout } from './useIdleTimeout';

/** Logs a signed-in guest out after five minutes without a touch, where the flag asks for it. */
export function IdleTimeoutHandler({ children }: PropsWithChildren) {
  const { fsCognitoUser, vqCognitoUser } = useUser();
  const { startTimer } = useIdleTimeout();
  const [isEnabled, setIsEnabled] = useState(false);
  const [signIns, setSignIns] = useState(0);

  function postponeLogout() {
    if (fsCognitoUser) startTimer(IDLE_PERIOD_MS, vqCognitoUser);
    // False leaves the touch to the element under the finger.
    return false;
  }

  useEffect(() => {
    const readFlag = () =>
      void LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.LogoutIdleUser).then((isOn) => {
        setIsEnabled(isOn);
        setSignIns((count) => count + 1);
      }, logFsFailure('The idle flag was not read'));
    const subscription = authEmitter.addListener(EmitAuthFlow, (event) => {
      if (event === AuthFlowEmitterEvent.FromSignInSuccess) readFlag();
    });
    const stopWaiting = LaunchDarkly.onStarted(readFlag);
    return () => {
      subscription.remove();
      stopWaiting();
    };
  }, []);

  // The event may arrive before the context has the signed-in user, so an effect starts the timer.
  const startAfterSignIn = useEffectEvent(() =>
    startTimer(IDLE_PERIOD_MS, isEnabled && fsCognitoUser ? vqCognitoUser : undefined),
  );
  useEffect(() => {
    if (signIns > 0) startAfterSignIn();
  }, [signIns]);

  const onTouch = isEnabled ? postponeLogout : undefined;
  return (
    <View
      style={styles.all}
      testID={getTestID('parent-view')}
      onStartShouldSetResponderCapture={onTouch}
      onStartShouldSetResponder={onTouch}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
