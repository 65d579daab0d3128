/*
 * Turns the host's build name into server settings, and keeps that name and the matching account
 * link for other modules. Both start empty, so setEnv must run before they are read; importers
 * then see the new values through live bindings.
 */
import {
  type FsEnvironment,
  getFinancialSettings,
  getFsEnvironment,
} from '@/core/mini-apps/financialServices';

export const CHATBOT_GREETING_ID = getFinancialSettings().chatbotGreetingId ?? '';

function getFlinksLink(build: string, { flinksUrl = '', flinksRedirectUrl = '' }: FsEnvironment) {
  // Spreading false adds no key, so a PRODUCTION link has no demo entry at all.
  const query = new URLSearchParams({
    ...(build !== 'PRODUCTION' && { demo: 'true' }),
    redirectUrl: flinksRedirectUrl,
    innerRedirect: 'true',
    theme: 'light',
    customerName: 'KelmsFinancial',
    backgroundColor: 'f7f7f7',
    foregroundColor1: '000000',
    desktopLayout: 'true',
    headerEnable: 'false',
    institutionFilterEnable: 'true',
    accountSelectorEnable: 'true',
    withTransactions: 'false',
    accountSelectorCurrency: 'cad',
    consentEnable: 'false',
  });
  return `${flinksUrl}/v2?${query}`;
}

/** The build's name as the host gave it. */
export let appEnv = '';
/** Callers append "&" and their own keys. */
export let flinksIntegrationLink = '';

export function setEnv(build: string) {
  const environment = getFsEnvironment(build);
  appEnv = build;
  flinksIntegrationLink = getFlinksLink(build, environment);
  return environment;
}
