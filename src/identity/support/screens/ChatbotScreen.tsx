/*
 * Shows the support chat in a web view, as long as its flag is on. `ChatbotScreen` decides whether
 * the guest may stay, and `Chat` builds the page's address with the handle and the current
 * language. Without an address, or after a load error, a message with a way back to support takes
 * its place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getServiceAddress } from '@/core/config/settings';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocalization } from '@/core/locale/localizationContext';
import { appendObjectToQueryString } from '@/core/navigation/queryString';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { WebView } from '@/platform/web-view/WebView';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import { BaseScreen } from '@/ui/screens/BaseScreen';

const HANDLE = 'orx-kelmdallowby-digital';

function Chat() {
  const { getCurrentLanguage, getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  // Nothing sets this back, so after one error the message stays until `Chat` is mounted anew.
  const [hasFailed, setHasFailed] = useState(false);
  const address = getServiceAddress('supportChat');
  if (!address || hasFailed) {
    return (
      <EmptyState
        heading={getLocalizedStringById('chatUnavailable')}
        subheading={getLocalizedStringById('pleaseTryAgainLater')}
        primaryButtonLabel={getLocalizedStringById('helpAndSupport')}
        primaryButtonAction={() => navigate(ROUTES.SUPPORT.ROOT)}
      />
    );
  }
  return (
    <WebView
      source={{ uri: appendObjectToQueryString(address, { handle: HANDLE, language: getCurrentLanguage() }) }}
      title={getLocalizedStringById('chatWithUs')}
      onError={() => setHasFailed(true)}
      style={styles.chat}
    />
  );
}

export function ChatbotScreen() {
  const isEnabled = useFlag(LaunchDarklyFlag.CHATBOT_ENABLED);
  const { navigate } = useNavigation();
  // An effect event sees the latest `navigate` without being a dependency, so the effect runs
  // again for a change of the flag and not for a new function.
  const leave = useEffectEvent(() => navigate(ROUTES.ACCOUNT.ROOT));
  useEffect(() => {
    // Applies on opening and also when the flag is turned off during a chat; the frame stays empty
    // until the navigation has happened.
    if (!isEnabled) leave();
  }, [isEnabled]);
  return (
    <BaseScreen title="" noScrollView primaryRightSlot={null} secondaryRightSlot={null}>
      {isEnabled && <Chat />}
    </BaseScreen>
  );
}

const styles = StyleSheet.create({ chat: { flex: 1 } });
