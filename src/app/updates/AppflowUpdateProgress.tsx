/*
 * Shows the full-screen progress of an over-the-air update: an animation, a percentage and a
 * message below it. The component keeps no progress of its own; its props choose the figure and
 * the text, and `hasError` puts the error message in place of the phase and adds the button. A
 * press on that button goes through `reloadAsync`, which closes the flag connection and restarts
 * the app.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useNetworkContext } from '@/api/network/networkContext';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useCoverGround } from '@/kit/device/ground';
import { zOrder } from '@/kit/zOrder';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Center, Text } from '@/universal-components';
import { AppflowUpdateAnimation } from './AppflowUpdateAnimation';
import { reloadAsync } from './reloadAsync';

export const appflowPhaseMessageIds = {
  DOWNLOADING: 'brewingNewDownload',
  EXTRACTING: 'freshlyExtracting',
} as const;

export const appflowStyles = {
  PAGE_BG_COLOR: Styles.color.primary,
  PERCENT_FONT_FAMILY: 'heading',
  PERCENT_FONT_WEIGHT: 'bold',
  TEXT_COLOR: Styles.color.white,
} as const;

/**
 * Takes three quarters of the given progress, rounded: 40 shows as 30, and 100 as 75. A caller
 * that wants a full 100% has to pass about 133.3, as `createProgress` does by dividing by 0.75
 * first.
 */
export const skewProgressDisplay = (progress: number) => Math.round(progress * 0.75);

/** Restarts the app, which then looks for the update again. */
function TryAgain() {
  const { formatMessage } = useIntl();
  const { connection } = useNetworkContext();
  const [isBusy, setIsBusy] = useState(false);
  const restart = () => {
    // Without a connection the press ends here, before the button turns busy, so it can be pressed
    // again once the network is back.
    if (!connection.connected) return;
    setIsBusy(true);
    reloadAsync().catch((error) => {
      defaultLogger.error({ error, message: 'The app could not be restarted' });
      // Only a failed restart frees the button. After a successful call it stays busy until the
      // running app is replaced.
      setIsBusy(false);
    });
  };
  return (
    <ActionButton
      mt="6"
      variant={ActionButtonVariants.INVERSE}
      isLoading={isBusy}
      eventName={CustomEventNames.BUTTON_CLICK_APPFLOW_TRY_AGAIN}
      onPress={restart}
    >
      {formatMessage({ id: 'tryAgain' })}
    </ActionButton>
  );
}

interface AppflowUpdateProgressProps {
  extractingUpdate: boolean;
  hasError: boolean;
  progress: number;
}

export function AppflowUpdateProgress({ extractingUpdate, hasError, progress }: AppflowUpdateProgressProps) {
  const { formatMessage } = useIntl();
  useCoverGround(true);
  const phase = appflowPhaseMessageIds[extractingUpdate ? 'EXTRACTING' : 'DOWNLOADING'];
  return (
    <Center style={StyleSheet.absoluteFill} zIndex={zOrder.splash} px="8" bg={appflowStyles.PAGE_BG_COLOR}>
      <AppflowUpdateAnimation />
      <Text
        fontFamily={appflowStyles.PERCENT_FONT_FAMILY}
        fontWeight={appflowStyles.PERCENT_FONT_WEIGHT}
        fontSize="4xl"
        lineHeight="48px"
        color={appflowStyles.TEXT_COLOR}
      >
        {`${skewProgressDisplay(progress)}%`}
      </Text>
      <Text
        fontSize="lg"
        textAlign="center"
        color={appflowStyles.TEXT_COLOR}
        accessibilityLiveRegion="polite"
      >
        {formatMessage({ id: hasError ? 'appflowError' : phase })}
      </Text>
      {hasError && <TryAgain />}
    </Center>
  );
}
