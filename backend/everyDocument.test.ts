import { readdirSync } from 'node:fs';
import { after, before, beforeEach, describe, it } from 'node:test';
import { expect } from 'expect';
import { type DocumentNode, getOperationAST, print } from 'graphql';
import AllItemsQuery from '../src/api/content/allItems.ts';
import { localizeDocument } from '../src/api/content-system/localizeDocument.ts';
import { postJson } from './servers/postJson.ts';
import { type Backend, startBackend } from './start.ts';

// Whatever the app may ask, once: a new operation needs its example here, and something to find in the seed.

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
beforeEach(() => backend.world.reset());
after(() => backend.stop());

type Server = 'main' | 'gateway' | 'content';
type Values = Record<string, unknown>;

async function readDocuments(server: Server): Promise<Map<string, DocumentNode>> {
  const folder = new URL(`../src/api/${server}/generated/`, import.meta.url);
  const files = readdirSync(folder).filter((name) => !/hooks|schema/.test(name));
  const modules = await Promise.all(files.map((name) => import(new URL(name, folder).href)));
  const documents = modules.flatMap((module): DocumentNode[] => Object.values(module));
  const named = documents.map(
    (document) => [getOperationAST(document)?.name?.value ?? '', document] as const,
  );
  return new Map(named.filter(([name]) => name));
}

const documents = {
  main: await readDocuments('main'),
  gateway: await readDocuments('gateway'),
  content: (await readDocuments('content')).set('allItems', AllItemsQuery),
};

/** Of all the values, those that the document declares. */
function pickVariables(document: DocumentNode, values: Values): Values {
  const declared = getOperationAST(document)?.variableDefinitions ?? [];
  return Object.fromEntries(declared.map(({ variable: { name } }) => [name.value, values[name.value]]));
}

async function read(answer: Response): Promise<Values> {
  const { data, errors } = (await answer.json()) as { data: Values; errors?: unknown };
  expect(errors).toBeUndefined();
  return data;
}

const isEmpty = (value: unknown): boolean =>
  value === null || (typeof value === 'object' && Object.values(value as object).every(isEmpty));

const emptyFields = (data: Values) => Object.keys(data).filter((field) => isEmpty(data[field]));

const email = 'robin@example.com';
const visa = 'robin-visa';
const kelmCard = 'robin-kelm-card';
const giftCard = '6006000000000013';
const dropoff = {
  addressLine1: '25 Portland Street',
  city: 'Toronto',
  zip: 'M5V 2M9',
  phoneNumber: '4165550123',
};
const billing = { expiryMonth: '01', expiryYear: '40' };
const latte = { sanityId: 'latte-medium', quantity: 1 };

const getRobin = () => backend.world.guests.find(({ details }) => details.email === email);

function signIn(): string {
  const { host } = backend.world.userPools;
  return host.answerChallenge(host.startChallenge(email), email, host.issueSignInToken(email)).idToken;
}

async function ask(server: 'main' | 'gateway', name: string, values: Values): Promise<Values> {
  const document = documents[server].get(name);
  if (!document) throw new Error(`The app has no operation "${name}"`);
  const message = { query: print(document), variables: pickVariables(document, values) };
  const headers = { authorization: `Bearer ${signIn()}` };
  return read(await postJson(`${backend.addresses[server]}/graphql`, message, headers));
}

const lastCode = () => backend.world.outbox.messages[0]?.code;

const delivery = {
  input: {
    storeId: '101001',
    serviceMode: 'DELIVERY',
    cartEntries: [{ ...latte, lineId: 'a', type: 'Item' }],
  },
  delivery: { dropoff },
};

async function priceDelivery(): Promise<string> {
  await ask('main', 'PriceOrder', delivery);
  backend.world.clock.advance(1000);
  return backend.world.orders[0]?.orxOrderId ?? '';
}

async function orderDelivery(more: Values = {}): Promise<string> {
  const orxOrderId = await priceDelivery();
  await ask('main', 'CommitOrder', { input: { orxOrderId, fdAccountId: visa, ...more } });
  backend.world.clock.advance(2000);
  return orxOrderId;
}

/** What most operations of the main API and the gateway are happy with, by the variable's name. */
const usualValues = (): Values => ({
  brazeId: getRobin()?.id,
  cardId: getRobin()?.loyaltyCard.cardId,
  barcode: getRobin()?.loyaltyCard.barcode,
  cardNumber: giftCard,
  channel: 'MOBILE',
  code: 'WELCOME10',
  cognitoId: getRobin()?.id,
  donationUpcharge: true,
  dropoff,
  email,
  existingCardId: '8840000000000015',
  feCountryCode: 'CAN',
  inRestaurantOrder: [latte],
  loyaltyId: 'robin',
  offers: [],
  orxOrderId: backend.world.orders[0]?.orxOrderId,
  id: backend.world.orders[0]?.orxOrderId,
  ostType: 'OTP',
  pickup: { addressLine1: '602 King Street West', city: 'Toronto', zip: 'M5V 1M6' },
  productDetails: [{ id: 'latte-medium', quantity: 1 }],
  products: [{ id: 'latte-medium', quantity: 1 }],
  region: 'CA',
  rewardsTier: 'tier-1',
  scanAndPay: true,
  scanAndPayPaymentMethodId: visa,
  searchRadius: 5000,
  serviceMode: 'DELIVERY',
  showVqLoyaltyOnboarding: true,
  storeId: '101001',
  type: 'CART',
});

const card = (last4: string) => ({
  currency: 'CAD',
  billingAddress: {},
  paymentMethods: JSON.stringify({ ORBITAL: { ...billing, cardBrand: 'visa', last4 } }),
});

/** What some of them need besides. */
const ownValues: Record<string, () => Values | Promise<Values>> = {
  AddCreditAccount: () => ({
    input: { ...billing, cardType: 'VISA', ccLast4: '1111', fullName: 'Robin Ames' },
  }),
  AddGiftAccount: () => ({ input: { fundValue: 1000, fdAccountId: visa } }),
  addPaymentMethod: () => ({ input: card('1111') }),
  CommitOrder: async () => ({ input: { orxOrderId: await priceDelivery(), fdAccountId: visa } }),
  CreateOtp: () => ({ input: { email } }),
  CreateSupportCase: () => ({ caseInfo: { comments: 'The lid leaks' } }),
  DeleteAccount: () => ({ input: { accountIdentifier: visa } }),
  DeletePaymentMethod: () => ({ input: { storedPaymentMethodId: visa } }),
  DeliveryStatus: async () => ({ orxOrderId: await orderDelivery() }),
  FireOrder: async () => ({ orxOrderId: await orderDelivery({ fireOrderIn: 1800 }), timeInSeconds: 0 }),
  GetRestaurants: () => ({ input: {} }),
  async GetStoreOrder() {
    await orderDelivery({ storeEmail: 'store@example.com' });
    return { storeOrderJwt: lastCode() };
  },
  GetUserOrders: () => ({ serviceModes: undefined }),
  MergePrepaid: () => ({ input: { sourceCardNumber: giftCard } }),
  async orderSelectionByType() {
    const answer = await ask('gateway', 'CreateOrderSelectionByType', usualValues());
    return answer.loyaltyCreateOrderSelectionByType as Values;
  },
  PlusData: () => ({ serviceMode: 'PICKUP' }),
  PrepaidsMerge: () => ({ input: { destinationFdAccountId: kelmCard, sourceCardNumber: giftCard } }),
  PrepaidsReload: () => ({ input: { fdAccountId: visa, prepaidFdAccountId: kelmCard, fundValue: 1000 } }),
  PriceOrder: () => delivery,
  ReloadPrepaid: () => ({
    input: {
      amount: 1000,
      currency: 'CAD',
      destinationPaymentMethodId: kelmCard,
      paymentMethod: JSON.stringify({ type: 'scheme', subtype: 'vaulted', storedPaymentMethodId: visa }),
    },
  }),
  async ResendCurrentLoginOtp() {
    await ask('main', 'CreateOtp', { input: { email } });
    return { input: { email } };
  },
  ResendVerificationEmail: () => ({ input: {} }),
  async resumeAddPaymentMethod() {
    const { addPaymentMethod } = await ask('gateway', 'addPaymentMethod', { input: card('0051') });
    const { transactionId } = addPaymentMethod as Values;
    return { input: { transactionId, challengeResponse: 'yes' } };
  },
  SendPhoneVerification: () => ({ input: { sessionId: 'phone' } }),
  SignInJwt: () => ({ input: { email } }),
  SignUp: () => ({ input: { email: 'nell@example.com', name: 'Nell Ward', country: 'CAN' } }),
  UpdateDefaultPaymentMethod: () => ({ input: { storedPaymentMethodId: visa } }),
  UpdateMe: () => ({ input: { name: 'Robin' } }),
  async ValidateOtp() {
    const { createOtp } = await ask('main', 'CreateOtp', { input: { email } });
    return { input: { ...(createOtp as Values), email, otpCode: lastCode() } };
  },
  ValidateSignInLink: () => ({
    input: { email, jwt: backend.world.userPools.host.issueSignInToken(email) },
  }),
  async VerifyPhoneNumber() {
    await ask('main', 'SendPhoneVerification', { input: { sessionId: 'phone' } });
    return { input: { sessionId: 'phone', code: lastCode() } };
  },
};

for (const server of ['main', 'gateway'] as const) {
  describe(`the ${server} server`, () => {
    for (const name of documents[server].keys()) {
      it(`answers ${name}`, async () => {
        const data = await ask(server, name, { ...usualValues(), ...(await ownValues[name]?.()) });
        expect(emptyFields(data)).toEqual([]);
      });
    }
  });
}

const contentValues: Values = {
  alertId: 'alert-allergies',
  featureAccountDeletePageId: 'feature-account-delete-page',
  featureAccountFormId: 'feature-account-form',
  featureAccountId: 'feature-account',
  featureAccountRequestInfoPageId: 'feature-account-request-info-page',
  featureBeeperId: 'feature-beeper',
  featureDisclaimersId: 'feature-disclaimers',
  featureFoodwareId: 'feature-foodware',
  featureFooterId: 'feature-footer',
  featureGeolocationMapMarkersId: 'feature-geolocation-map-markers',
  featureGeolocationModalId: 'feature-geolocation-modal',
  featureGiftId: 'feature-gift',
  featureHomePageId: 'feature-home-page-singleton',
  featureLayoutId: 'feature-layout',
  featureMenuId: 'feature-menu',
  featureNutritionId: 'feature-nutrition',
  featureStaticMenuId: 'feature-static-menu',
  heroId: 'hero-soup-season',
  isUserAuthenticated: true,
  loyaltyContentId: 'loyalty-content',
  mainHeroId: 'hero-morning',
  supportDataId: 'support-data',
};

const contentIds: Record<string, string> = {
  GetCombo: 'club-combo',
  GetComboAvailability: 'club-combo',
  GetItem: 'latte-medium',
  GetItemAvailability: 'latte-medium',
  GetMenuSections: 'main-menu',
  GetPicker: 'latte',
  GetPickerAvailability: 'latte',
  GetProductCategory: 'hot-drinks',
  GetSection: 'hot-drinks',
  GetSectionAvailability: 'hot-drinks',
  GetSupportCategoryGroup: 'support-orders',
  GetSupportSubcategory: 'support-missing-items',
};

/** Nothing asks for these yet. */
const unwritten = [
  'ProductCategory',
  'allClaimPointsUis',
  'allLinkPhysicalCardUis',
  'allLoyaltyUis',
  'allRewardLists',
];

for (const { dataset, language, storeId } of [
  { dataset: 'kelm_ca', language: 'fr', storeId: 'store-102001' },
  { dataset: 'kelm_us', language: 'en', storeId: 'store-201001' },
]) {
  describe(`the content system, ${dataset} in "${language}"`, () => {
    for (const [name, document] of documents.content) {
      it(`answers ${name}`, async () => {
        const id = name === 'posData' ? `${storeId}-prices` : contentIds[name];
        const variables = pickVariables(document, { ...contentValues, storeId, id });
        const message = {
          query: print(localizeDocument(document, language)),
          variables: JSON.stringify(variables),
        };
        const data = await read(
          await postJson(`${backend.addresses.content}/v1/graphql/${dataset}/default`, message),
        );
        expect(emptyFields(data).filter((field) => !unwritten.includes(field))).toEqual([]);
      });
    }
  });
}
