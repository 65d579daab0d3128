import { useIntl } from 'react-intl';
import { Alert, Linking } from 'react-native';

/** Hands a link to the system and tells the guest when nothing there can open it. */
export function useOpenExternalLink() {
  const { formatMessage } = useIntl();
  return async (link: string) => {
    try {
      await Linking.openURL(link);
    } catch {
      Alert.alert(formatMessage({ id: 'errorTryAgain' }));
    }
  };
}
