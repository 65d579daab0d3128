import { Linking } from 'react-native';
import { announceToast } from '@/core/events/toastChannel';

/** Hands a link to the system and tells the guest when nothing there can open it. */
export async function openExternalLink(link: string) {
  try {
    await Linking.openURL(link);
  } catch {
    announceToast({ variant: 'error', messageId: 'errorTryAgain' });
  }
}
