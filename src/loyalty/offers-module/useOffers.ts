import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getCurrentSession } from '@/core/session/session';
import { addSignOutTask } from '@/core/storage/signOutTasks';
import { useAuthContext } from '@/identity/authContext';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import type { OfferModuleEntry, OffersModule } from './offerModuleEntry';
import { type OffersSettings, WlOffersImpl } from './WlOffersImpl';

const none: OfferModuleEntry[] = [];

/** Stands in while nobody is signed in. */
export class UnimplementedOffersImpl implements OffersModule {
  updateOffers = async () => false;
  getOffers = () => none;
  getChallenges = () => none;
  activateOffer = async () => false;
}

type Implementation = new (settings: OffersSettings) => OffersModule;

/** Keeps a single instance of the module, until it is asked for by another owner or with another key. */
export function makeImplModule<Key extends string>(table: Record<Key, Implementation>) {
  let live: { name: string; instance: OffersModule } | undefined;
  const forget = () => {
    live = undefined;
  };
  return {
    get(key: Key, owner: string, settings: OffersSettings) {
      const name = [key, owner, settings.language, settings.region].join();
      if (live?.name !== name) live = { name, instance: new table[key](settings) };
      addSignOutTask(forget);
      return live.instance;
    },
  };
}

export const impls = makeImplModule({ WL: WlOffersImpl, Unimplemented: UnimplementedOffersImpl });

const getToken = async () => (await getCurrentSession())?.idToken;
const logger = (message: string) => defaultLogger.debug(message);

/** The offers module. Its lists and functions outlive a screen, but not the guest, the language or the region. */
export function useOffers(): OffersModule {
  const { language, region } = useLocale();
  const { isAuthenticated, user } = useAuthContext();
  const { formatCurrencyForLocale: currencyFormatter } = useUIContext();
  const settings = {
    getToken,
    language: language === 'fr' ? 'fr' : 'en',
    region,
    currencyFormatter,
    logger,
  } as const;
  return impls.get(isAuthenticated ? 'WL' : 'Unimplemented', user?.cognitoId ?? '', settings);
}
