/*
 * Draws a way to pay, a delivery, an offer and a trouble, sets up the backend to match, and has
 * the guest order a coffee. The draws decide which moves there are, what the KelmCard holds and
 * what the books expect. Meanwhile `watch` notes the order number, total and reload that the
 * screen names, and sets off the events that depend on the order's progress. In the end `books`
 * holds these notes against the backend's orders, wallet and offers, so screen and servers must
 * agree to the cent.
 */
import { LaunchDarklyFlag } from '../../../src/core/flags/launchDarklyFlag.ts';
import { startWithStore } from '../../../tests/browser/support/chosenStore.ts';
import { typeCard } from '../../../tests/browser/support/payments.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { isCartEmpty, startWithCoffee } from '../coffee.ts';
import { type Errand, type Move, TRY_AGAIN } from '../errand.ts';
import { button, byId } from '../screen.ts';
import { drawTrouble } from '../troubles.ts';
import { orInFrench, says } from '../words.ts';

/**
 * The short KelmCard has two of the six places, so it is drawn twice as often as any other method.
 */
const METHODS = [
  'saved card',
  'typed card',
  'kept card',
  'KelmCard',
  'short KelmCard',
  'short KelmCard',
] as const;
/**
 * The moves and the books recognise this card by its last digits, 5100.
 */
const CARD_NUMBER = '5105105105105100';

const isCart = says('Cart');
const isTypingCard = says(/^We accept/m);
const isBeingSent = says(/^(Sending|We’re sending) your order to the restaurant/m);

/** The cents that follow these words, in either language. */
const centsAfter = (words: RegExp, text: string) => {
  // `Total $12.34` gives `12` and `34`, joined to 1234. Without a match both are undefined and the
  // result is NaN, which is falsy, so that callers can fall back with `||`.
  const [, dollars, cents] = new RegExp(`${words.source}\\W+(\\d+)[.,](\\d\\d)`, 'm').exec(text) ?? [];
  return Number(dollars + cents);
};

const PROMO = { code: 'WELCOME10', offerId: 'promo-welcome' };
const hasNoPromo = (text: string) => !/^10\s?%/m.test(text);
/**
 * The field is filled while empty and then submitted. The toggle comes last, for when neither is
 * on the screen, as it might close them again.
 */
const ENTER_PROMO_CODE: Move[] = [
  { on: byId('input-with-submit-field', '[value=""]'), act: (field) => field.fill(PROMO.code) },
  { on: byId('input-with-submit-button') },
  { on: byId('cart-promo-code-toggle-button') },
];

/**
 * A coffee, picked up or delivered, at times with an offer, and paid with a card or a KelmCard. At times the store has
 * trouble with it.
 */
export const order: Errand = {
  keyRequests: ['CommitOrder', 'CommitOrder', 'CommitOrder', 'Reload', 'PriceOrder', 'GetOrder'],
  length: 4,
  async prepare({ page, backend, random, story }) {
    const { world } = backend;
    const method = random.pick(METHODS);
    const isTyped = method === 'typed card' || method === 'kept card';
    // A typed card rules out the newer layer, whose form these moves don't fill in.
    const isNewerLayer = !isTyped && random.next() < 0.4;
    const isDelivered = random.next() < 0.4;
    const hasOffer = random.next() < 0.3;
    story.mark(method);
    if (isNewerLayer) story.mark('newer payment layer');
    if (isDelivered) story.mark('delivery');
    if (hasOffer) story.mark('offer');
    let isUsedElsewhere = hasOffer && random.next() < 0.4;
    if (isUsedElsewhere) story.mark('second phone');
    const trouble = drawTrouble(world, random, story);
    // Switched before the app opens, so that it starts with the drawn layer.
    world.flags.switch(LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND, isNewerLayer);
    await startWithStore(page, { serviceMode: isDelivered ? 'DELIVERY' : 'TAKEOUT' });
    const { details, wallet, loyalty } = await signIn(page, backend);
    const [kelmCard] = wallet.kelmCards;
    const paysWithKelmCard = method.includes('KelmCard');
    // $50 covers the order, while $1 is too little and calls for a reload. With another method the
    // card must end with the same $1.
    kelmCard.balance = method === 'KelmCard' ? 5000 : 100;
    const { balance } = kelmCard;
    if (paysWithKelmCard) details.defaultAccountIdentifier = kelmCard.id;
    const deliveryAddress = details.deliveryAddresses?.[0];
    await startWithCoffee(
      page,
      isDelivered ? { deliveryAddress, orderPhoneNumber: deliveryAddress?.phoneNumber } : {},
    );

    // `paid` holds the new orders that were committed, `placed` those of them that the restaurant
    // didn't refuse. A refused one is no success, but it does count when the offer's use is
    // decided.
    const earlier = new Set(world.orders);
    const paid = () => world.orders.filter((one) => one.committedAt && !earlier.has(one));
    const placed = () => paid().filter(({ status }) => status !== 'INSERT_ERROR');
    const typeNewCard: Move[] = [
      // Once it is stored, it is among the others.
      { on: { selector: '[role="radio"]', name: /5100/ }, when: isTypingCard },
      { on: button('Pay with a new card'), when: (text) => !text.includes('5100') },
      {
        on: byId('cardNumber', '[value=""]'),
        // The checkbox decides whether the card is stored. It is set either way, so its initial
        // state doesn't matter.
        async act() {
          await typeCard(page, { number: CARD_NUMBER });
          await page
            .getByRole('checkbox')
            .last()
            .setChecked(method === 'kept card');
        },
      },
    ];
    // What the guest has been told so far. `watch` fills it in, and `books` takes it as the
    // expected values.
    const shown = { number: '', totalCents: 0, reloadCents: 0 };

    return {
      entry: '/menu',
      moves: [
        TRY_AGAIN,
        { on: byId('modal-close-button'), when: says('Restaurant unavailable') },
        { on: button('Back to my cart') },
        { on: byId('store-confirmation-modal', ' [data-testid="place-order"]') },
        ...(isTyped ? typeNewCard : []),
        { on: byId('place-order'), after: trouble.strikeAtPress },
        ...(hasOffer
          ? ENTER_PROMO_CODE.map((move) => ({
              ...move,
              // The code isn't entered again while its discount is shown, nor once the offer is
              // used up, which would only repeat the refusal.
              when: (text: string) => hasNoPromo(text) && !loyalty.used.has(PROMO.offerId),
            }))
          : []),
        {
          on: byId('cart-promo-code-remove-button'),
          when: says('Your order doesn’t meet this promotion’s conditions yet.'),
        },
        { on: byId('cart-continue') },
        { on: byId('menu-review-order-button') },
      ],
      watch(text) {
        trouble.strikeAfterPayment(placed()[0]);
        // The guest's other phone uses the offer before this one has ordered.
        if (isUsedElsewhere && !hasNoPromo(text) && centsAfter(/^Total/, text)) {
          // Cleared first, so this happens once. If the guest has paid by now, the other phone
          // comes too late and the offer is left as it is.
          isUsedElsewhere = false;
          if (paid().length === 0) loyalty.used.set(PROMO.offerId, new Date());
        }
        shown.number = /K-\d+/.exec(text)?.[0] ?? shown.number;
        // The first amount is kept, because a later screen may name another one that wasn't part
        // of this payment.
        shown.reloadCents ||= centsAfter(/(?:Reload|Recharger)/, text);
        // The cart's total has no tip yet, and a guest can look at it while their order is being sent.
        if (placed().length === 0 && !isCart(text))
          shown.totalCents = centsAfter(/^Total/, text) || shown.totalCents;
      },
      showsSuccess: (text) => /K-\d+/.test(text) && !isBeingSent(text),
      failure: orInFrench(/couldn’t place your order|nothing has been charged|haven’t been charged/i),
      isBooked: () => placed().length > 0,
      // The guest leaves only when the ordered items have gone from the cart.
      isOver: () => isCartEmpty(page),
      // A short KelmCard with 100 cents, a reload of 1000 and a total of 350 must end at 750. A
      // second order would appear as another entry, and a second reload as a wrong balance.
      books: () => ({
        orders: [
          placed().map(({ orderNumberFormatted, cart }) => [orderNumberFormatted, cart.totalCents]),
          [[shown.number, shown.totalCents]],
        ],
        KelmCard: [
          kelmCard.balance,
          balance +
            (method === 'short KelmCard' ? shown.reloadCents : 0) -
            (paysWithKelmCard ? shown.totalCents : 0),
        ],
        'same card stored again': [wallet.cards.filter(({ last4 }) => last4 === '5100').length > 1, false],
        'offers used': [[...loyalty.used.keys()], hasOffer ? [PROMO.offerId] : []],
      }),
      secrets: [CARD_NUMBER],
    };
  },
};
