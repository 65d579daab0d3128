import { supportSiteUrl } from '../application/model/webSites';
import { getLanguage } from '../copy/copy';

export const getHelpCentreHome = () => supportSiteUrl(`/hc/${getLanguage()}-ca`);
