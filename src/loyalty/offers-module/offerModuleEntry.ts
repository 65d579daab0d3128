import { now } from '@/core/time/clock';

export interface OfferCheckpoint {
  id: string;
  isComplete: boolean;
  /** Both are empty where the steps are only counted. */
  name: string;
  iconURL: string;
}

/** An offer or a challenge, as the screens show it. */
export interface OfferModuleEntry {
  ui: {
    name: string;
    description: string;
    /** Both are block content as JSON text. */
    terms: string;
    howToRedeem: string;
    /** The picture's address. Challenges have none. */
    image?: string;
    successHeader?: string;
    successDescription?: string;
  };
  data: {
    type: 'offer' | 'cross-sell' | 'frequency';
    sanityId: string;
    tokenId: string;
    isActivated: boolean;
    expiresOn: Date;
    checkpoints?: OfferCheckpoint[];
  };
}

export interface OffersModule {
  /** Never fails: it gives the error, or false for an answer without data. The lists stay in both cases. */
  updateOffers: () => Promise<Error | boolean>;
  getOffers: () => OfferModuleEntry[];
  getChallenges: () => OfferModuleEntry[];
  /** The error when the request failed, false when the server refused. */
  activateOffer: (tokenId: string) => Promise<Error | boolean>;
}

/** What of an entry can change while it is on the screen. */
const stateOf = ({ data }: OfferModuleEntry) =>
  [data.tokenId, data.isActivated, ...(data.checkpoints ?? []).map(({ isComplete }) => isComplete)].join();

export const isListNew = (list: readonly OfferModuleEntry[], old: readonly OfferModuleEntry[]) =>
  list.length !== old.length || list.some((entry, index) => stateOf(entry) !== stateOf(old[index]));

/** They only give the loading placeholders their shape. */
export const getMockOffers = (count = 4): OfferModuleEntry[] =>
  Array.from({ length: count }, (_, index) => ({
    ui: { name: 'The name of an offer', description: 'What it gives', terms: '', howToRedeem: '', image: '' },
    data: {
      type: 'offer',
      sanityId: `sample-${index}`,
      tokenId: `sample-token-${index}`,
      isActivated: true,
      expiresOn: now(),
    },
  }));
