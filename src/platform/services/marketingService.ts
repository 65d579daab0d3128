/*
 * Reports what a guest does through a collector and keeps that guest's content cards in memory.
 * The current user id ties the two together: it goes into the records and the card address, and it
 * decides whether a late answer with cards still counts. Whenever the cards are replaced, the
 * listeners are called and read the new list themselves.
 */
import { createCollector } from './collector';
import { requestJson } from './http';

export interface ContentCard {
  id: string;
  type: string;
  title: string;
  cardDescription: string;
  image?: string;
  url?: string;
  extras?: Record<string, string>;
}

/**
 * An empty id or title counts as missing, and such a card is dropped.
 */
const isCard = ({ id, title }: Partial<ContentCard>) => Boolean(id && title);

type Properties = Record<string, unknown>;

/** The marketing service: it learns who the guest is and what they do, and has content cards for them. */
export function createMarketingService(getAddress: () => string | undefined) {
  const collector = createCollector('marketing', getAddress);
  let userId: string | null = null;
  let cards: ContentCard[] = [];
  const cardListeners = new Set<() => void>();

  function setCards(next: ContentCard[]) {
    // Assigned before the listeners run, so that one which asks for the cards gets the new ones.
    cards = next;
    for (const listener of cardListeners) listener();
  }

  // The details are spread last, so a key such as `time` in them would replace the value set here.
  const send = (kind: string, details: Properties) =>
    collector.send({ kind, userId, time: new Date().toISOString(), ...details });
  const setAttribute = (key: string, value: unknown) => send('attribute', { key, value });
  const getCardsAddress = () => {
    const address = getAddress();
    // Without an address the result is falsy, which callers check. Without a user the parameter
    // stays empty, and an id like `a&b` is sent as `a%26b`.
    return address && `${address}/content-cards?user=${encodeURIComponent(userId ?? '')}`;
  };

  return {
    changeUser(id: string | null) {
      // The cards belong to the earlier guest. Setting the same id again keeps them.
      if (id !== userId) setCards([]);
      userId = id;
      // Sent after the assignment, so that the record carries the new id.
      send('user', {});
    },
    requestImmediateDataFlush: collector.flush,

    async requestContentCardsRefresh() {
      const address = getCardsAddress();
      // The user can change during the request. The answer is then for somebody else and is
      // dropped below.
      const askedFor = userId;
      // Without an address the list becomes empty, whereas a failed request rejects and leaves the
      // cards as they were.
      const answer = address ? await requestJson<ContentCard[]>(address) : [];
      if (askedFor === userId) setCards(answer.filter(isCard));
    },
    getContentCards: async () => cards,
    addContentCardsListener(listener: () => void) {
      // In a set, a function that is added twice is called once, and the first removal ends it.
      cardListeners.add(listener);
      return { remove: () => void cardListeners.delete(listener) };
    },
    logContentCardClicked: (cardId: string) => send('cardClick', { cardId }),
    logContentCardImpression: (cardId: string) => send('cardImpression', { cardId }),
    /** The service draws this page itself. */
    async launchContentCards() {
      const address = getCardsAddress();
      if (!address) return;
      // Loaded at the call, so the browser module isn't needed until a guest opens the page.
      const { openBrowserAsync } = await import('expo-web-browser');
      await openBrowserAsync(`${address}&view=page`);
    },

    logCustomEvent: (name: string, properties: Properties = {}) => send('event', { name, properties }),
    logPurchase: (
      productId: string,
      price: string,
      currency: string,
      quantity: number,
      properties: Properties,
    ) => send('purchase', { productId, price, currency, quantity, properties }),

    setFirstName: (value: unknown) => setAttribute('first_name', value),
    setLastName: (value: unknown) => setAttribute('last_name', value),
    setHomeCity: (value: unknown) => setAttribute('home_city', value),
    setPhoneNumber: (value: unknown) => setAttribute('phone', value),
    setCustomUserAttribute: setAttribute,
  };
}

export type MarketingService = ReturnType<typeof createMarketingService>;
