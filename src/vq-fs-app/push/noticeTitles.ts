import { loadLanguage } from '@/core/locale/localeInference';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { logFsFailure } from '../analytics/logFsFailure';
import { NotificationMessageSource } from '../api/table/customer/notification';

const titles: Partial<Record<NotificationMessageSource, { en: string; fr: string }>> = {
  [NotificationMessageSource.SEND]: { en: 'p2p send', fr: 'Argent reçu' },
  [NotificationMessageSource.REQUEST]: { en: 'p2p request', fr: 'Demande d’argent' },
  [NotificationMessageSource.THANKS]: { en: 'thanks', fr: 'Merci!' },
  [NotificationMessageSource.KYC_CHECK]: { en: 'KYC check', fr: 'Vérification d’identité' },
};

/** The app may be running in the background only, without its providers, so the language is read from the storage. */
export async function getNoticeTitle(source: NotificationMessageSource) {
  await WebLocalStorage.sync().catch(logFsFailure('The guest’s language was not read', 'warn'));
  return titles[source]?.[loadLanguage() === 'fr' ? 'fr' : 'en'] ?? '';
}
