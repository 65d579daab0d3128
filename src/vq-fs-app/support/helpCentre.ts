/*
 * Builds the help centre's home address, with a path like `/hc/fr-ca`.
 */
import { getLanguage } from '../copy/copy';
import { supportSiteUrl } from '../links/webSites';

export const getHelpCentreHome = () => supportSiteUrl(`/hc/${getLanguage()}-ca`);
