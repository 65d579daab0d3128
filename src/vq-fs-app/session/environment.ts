import { settings } from '@/core/config/settings';

/** What differs between builds. All of it comes from the settings. */
export interface FsEnvironment {
  apiUrl?: string;
  stripePublishableKey?: string;
  userPoolUrl?: string;
  userPoolClientId?: string;
  /** The bank-link service's page, without a query. */
  flinksUrl?: string;
  flinksRedirectUrl?: string;
}

type Build = 'DEVELOPMENT' | 'STAGING' | 'PRODUCTION';

/** `config.financial`: the values of all builds, and under `builds` those that differ. */
interface FinancialSettings extends FsEnvironment {
  builds?: Partial<Record<Build, FsEnvironment>>;
  chatbotGreetingId?: string;
  forterSiteId?: string;
}

export const getFinancialSettings = () => (settings.config.financial ?? {}) as FinancialSettings;

export const CHATBOT_GREETING_ID = getFinancialSettings().chatbotGreetingId ?? '';

const isBuild = (name: string): name is Build => ['DEVELOPMENT', 'STAGING', 'PRODUCTION'].includes(name);

export function getEnvironment(build: string, fallback: Build = 'STAGING'): FsEnvironment {
  const { builds, ...common } = getFinancialSettings();
  const { financial, financialUserPool, userPool, bankLink } = settings.services;
  return {
    apiUrl: financial,
    userPoolUrl: financialUserPool ?? userPool,
    flinksUrl: bankLink,
    ...common,
    ...builds?.[isBuild(build) ? build : fallback],
  };
}

function getFlinksLink(build: string, { flinksUrl = '', flinksRedirectUrl = '' }: FsEnvironment) {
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
  const environment = getEnvironment(build);
  appEnv = build;
  flinksIntegrationLink = getFlinksLink(build, environment);
  return environment;
}
