/*
 * Turns events, attributes and identity changes into records that carry a session id and a user
 * id. Events and attributes go through the collector in batches, while identity calls send their
 * own request and wait for its result, so the two kinds may arrive in a different order. Both
 * depend on `current`, the guest, whom a login can replace and a logout clears.
 */
import { randomUUID } from 'expo-crypto';
import { createTurns } from '../takeTurns';
import { createCollector } from './collector';
import { HttpError, requestJson } from './http';

type Attributes = Record<string, unknown>;

export interface Identities {
  email?: string;
  customerid?: string;
}

export interface AnalyticsProduct {
  Name: string;
  Sku: string;
  /** Dollars for one unit. */
  Price: number;
  Quantity: number;
  Attributes?: Record<string, string>;
  SubProducts?: AnalyticsProduct[];
}

export interface AnalyticsUser {
  getUserIdentities(done: (record: { userIdentities?: Identities }) => void): void;
  getUserAttributes(done: (attributes: Attributes) => void): void;
  setUserAttribute(key: string, value: unknown): void;
}

interface Guest extends AnalyticsUser {
  readonly id: string;
  identities: Identities;
}

interface IdentityRequest {
  userIdentities: Identities;
}

type LoginDone = (error: unknown, userId?: string, previousUserId?: string) => void;

const CODE_SUCCESS = 200;
/**
 * Given for any error other than an `HttpError`, since those have no status to report.
 */
const CODE_NO_CONNECTION = -1;

/**
 * The product analytics service. Every event belongs to a session and a guest. Identity calls run one after the
 * other, so that the last one decides who the guest is.
 */
export function createAnalyticsService(getAddress: () => string | undefined) {
  const collector = createCollector('analytics', getAddress);
  let sessionId: string | undefined;
  let current: Guest | undefined;
  const inTurn = createTurns();

  const getSessionId = () => {
    // Made on first use and kept as long as the service object; neither login nor logout changes
    // it.
    sessionId ??= randomUUID();
    return sessionId;
  };
  // The time is taken when the record is made, so records sent later keep their true times.
  // `details` comes last and would win over a field of the same name.
  const toRecord = (kind: string, userId: string, details: object) => ({
    kind,
    userId,
    sessionId: getSessionId(),
    time: new Date().toISOString(),
    ...details,
  });

  function createGuest(id: string, identities: Identities) {
    const attributes: Attributes = {};
    const guest: Guest = {
      id,
      identities,
      // Readers get shallow copies, so adding or replacing a key there leaves the guest unchanged.
      getUserIdentities: (done) => done({ userIdentities: { ...guest.identities } }),
      getUserAttributes: (done) => done({ ...attributes }),
      setUserAttribute(key, value) {
        attributes[key] = value;
        // Uses this guest's own `id`, so a caller that still holds the object after a logout
        // writes to the earlier guest.
        collector.send(toRecord('attribute', id, { key, value }));
      },
    };
    return guest;
  }

  /** The guest, or somebody unknown until a login. */
  const getCurrent = () => {
    current ??= createGuest(randomUUID(), {});
    return current;
  };
  const send = (kind: string, details: object) => collector.send(toRecord(kind, getCurrent().id, details));

  async function tellIdentity(userId: string, operation: string, identities: Identities) {
    const address = getAddress();
    // Counts as success, so that login and modify still take effect on the device without a
    // service.
    if (!address) return CODE_SUCCESS;
    try {
      // A list of one, the same form as the collector's batches.
      await requestJson(address, { body: [toRecord('identity', userId, { operation, identities })] });
      return CODE_SUCCESS;
    } catch (error) {
      return error instanceof HttpError ? error.status : CODE_NO_CONNECTION;
    }
  }

  return {
    getSession: async () => getSessionId(),

    createProduct: (
      name: string,
      sku: string | undefined,
      price: number,
      quantity: number,
    ): AnalyticsProduct | undefined =>
      sku ? { Name: name, Sku: sku, Price: price, Quantity: quantity } : undefined,

    logEvent: (name: string, type: number, attributes: Attributes, flags: Attributes) =>
      send('event', { name, type, attributes, flags }),
    logPageView: (path: string, attributes: Attributes) => send('page', { path, attributes }),
    logCommerceEvent: (action: number, products: AnalyticsProduct[], attributes: Attributes) =>
      send('commerce', { action, products, attributes }),

    Identity: {
      getCurrentUser: (done: (user: AnalyticsUser | undefined) => void) => done(getCurrent()),

      login({ userIdentities }: IdentityRequest, done: LoginDone) {
        void inTurn(async () => {
          // Read inside the turn, when earlier identity calls have already decided who the guest
          // is.
          const previous = getCurrent();
          // An undefined or empty `customerid` keeps the present id: a login with an email alone
          // adds identities to the same guest.
          const id = userIdentities.customerid || previous.id;
          const code = await tellIdentity(id, 'login', userIdentities);
          // A failed login leaves the guest as before, and `done` gets the error without ids.
          if (code !== CODE_SUCCESS) return { error: { httpCode: code } };
          // The same id keeps the guest object and its attributes. Another id starts a guest
          // without attributes.
          if (id === previous.id) previous.identities = userIdentities;
          else current = createGuest(id, userIdentities);
          return { id, previousId: previous.id };
        }).then(({ error, id, previousId }) => done(error, id, previousId));
      },

      modify({ userIdentities }: IdentityRequest, done: (result: { httpCode: number }) => void) {
        // Taken at the call, not inside the turn: the change belongs to this guest even if a login
        // still waiting brings in another.
        const guest = getCurrent();
        void inTurn(async () => {
          const httpCode = await tellIdentity(guest.id, 'modify', userIdentities);
          if (httpCode === CODE_SUCCESS) guest.identities = userIdentities;
          return { httpCode };
        }).then(done);
      },

      /** Later events belong to another guest, even if the service can't be reached. */
      logout() {
        void inTurn(async () => {
          const { id } = getCurrent();
          // Cleared before the request, so events logged while it runs already get a new random
          // id. The old id is read first, because the record needs it.
          current = undefined;
          await tellIdentity(id, 'logout', {});
        });
      },
    },
  };
}
