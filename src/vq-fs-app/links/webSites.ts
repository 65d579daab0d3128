/*
 * Builds web addresses from a site's configured address and a path. The address is looked up at
 * each call, not when the module loads.
 */
import { getServiceAddress } from '@/core/config/settings';

const pageOf = (site: string) => (path: string) => `${getServiceAddress(site) ?? ''}${path}`;

export const financialSiteUrl = pageOf('financialSite');
export const supportSiteUrl = pageOf('financialSupportSite');
export const partnerBankUrl = pageOf('partnerBankSite');
export const creditBureauUrl = pageOf('creditBureauSite');

export const privacyPolicyUrl = (isFrench: boolean) =>
  partnerBankUrl(isFrench ? '/fr-CA/legal/privacy-policy' : '/legal/privacy-policy');
