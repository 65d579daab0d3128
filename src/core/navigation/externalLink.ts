import { Linking } from 'react-native';
import { announceToast } from '../events/toastChannel';

/** True for links with a scheme, such as "https:" or "tel:". The system opens these. */
export const isExternalLink = (link: string) => /^[a-z][a-z\d+.-]*:/i.test(link);

/** Hands a link to the system and tells the guest when nothing there can open it. */
export async function openExternalLink(link: string) {
  try {
    await Linking.openURL(link);
  } catch {
    announceToast({ variant: 'error', messageId: 'errorTryAgain' });
  }
}
