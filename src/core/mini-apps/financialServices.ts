import { fetchInTime, HttpError } from '@/platform/services/http';
import { settings } from '../config/settings';

/** What differs between the builds of the money mini-app. All of it comes from the settings. */
export interface FsEnvironment {
  apiUrl?: string;
  cardPaymentsUrl?: string;
  stripePublishableKey?: string;
  userPoolUrl?: string;
  userPoolClientId?: string;
  /** The bank-link service's address, without path or query. */
  flinksUrl?: string;
  flinksRedirectUrl?: string;
}

type Build = 'DEVELOPMENT' | 'STAGING' | 'PRODUCTION';

/** `config.financial`: the values of all builds, and under `builds` those that differ. */
interface FinancialSettings extends FsEnvironment {
  builds?: Partial<Record<Build, FsEnvironment>>;
  /** The origins of the partner bank's card forms. */
  cardFormHost?: string;
  cardFormTestHost?: string;
  chatbotHandle?: string;
  chatbotGreetingId?: string;
  forterSiteId?: string;
  /** For the diagnostics. */
  sampleDocumentUrl?: string;
}

export const getFinancialSettings = () => (settings.config.financial ?? {}) as FinancialSettings;

const isBuild = (name: string): name is Build => ['DEVELOPMENT', 'STAGING', 'PRODUCTION'].includes(name);

export function getFsEnvironment(build: string, fallback: Build = 'STAGING'): FsEnvironment {
  const { builds, ...common } = getFinancialSettings();
  return {
    userPoolUrl: settings.services.userPool,
    ...common,
    ...builds?.[isBuild(build) ? build : fallback],
  };
}

/** Asked by the host's home page, which must not load the mini-app for it. Rejects on an error status. */
export async function getUserHasFsAccount(build: string, hostToken: string) {
  const { apiUrl } = getFsEnvironment(build, 'DEVELOPMENT');
  if (!apiUrl) return false;
  const address = `${apiUrl.replace(/\/$/, '')}/user`;
  const { status } = await fetchInTime(address, { headers: { 'vq-auth-token': hostToken } });
  if (status >= 400) throw new HttpError(address, status, undefined);
  return status === 200;
}
