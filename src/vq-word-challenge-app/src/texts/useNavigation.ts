/*
 * Opens the game's terms in the browser, in the player's language. The address is the configured
 * base followed by the locale's path.
 */
import { Linking } from 'react-native';
import { getConfigValue } from '@/core/config/environment';
import type { Locale } from '../model/enums';
import { reportFailure } from '../report';
import { useAppSelector } from '../store/hooks';

/** Paths on the chain's Canadian web site. */
export const TermsAndConditionsUrlLinks: Record<Locale, string> = {
  en_CA: '/kelms-word-challenge',
  en_US: '/kelms-word-challenge',
  fr_CA: '/defi-de-mots-croises-de-kelm-dallowby',
};

export function getTermsAndConditionsLink(locale: Locale) {
  // Asks for Canada's address whatever the locale, `en_US` included.
  const { webBaseUrl = '' } = getConfigValue<{ webBaseUrl?: string }>({
    key: 'urls',
    region: 'CA',
    defaultValue: {},
  });
  // Simply joined: the paths begin with a slash, so the base must not end in one.
  return webBaseUrl + TermsAndConditionsUrlLinks[locale];
}

/**
 * A failure is reported, not passed on, so callers needn't catch it.
 */
const handleExternalLink = (link: string) =>
  Linking.openURL(link).catch((error) => reportFailure('Navigation Error:', error));

/** The game's ways out to the browser. */
export function useNavigation() {
  const locale = useAppSelector(({ global }) => global.locale);
  return {
    handleExternalLink,
    handleTermsAndConditionsClick: () => handleExternalLink(getTermsAndConditionsLink(locale)),
  };
}
