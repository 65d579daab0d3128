/*
 * Builds the lists of methods that a guest can choose from, and tells the kinds of method apart.
 * Stored methods carry their own ids, while wallets, cash and the entries that add a method are
 * constants whose id equals their type, so all fit into one array and can be compared by id. The
 * offered list is put together from the stored methods and a set of switches; the dropdown takes a
 * list of methods, appends the entries that add one, and drops the selected one.
 */
import { CartPaymentCardType, PaymentMethodType } from '@/api/gateway/enums';
import type {
  PrepaidStoredPaymentMethodsFragment,
  SchemeStoredPaymentMethodsFragment,
} from '@/api/gateway/generated/payments';

export const PaymentMethodOptionTypes = {
  ADD_PAYMENT_METHOD: 'addPaymentMethod',
  ADD_GIFT_CARD: 'addGiftCard',
  ADD_CREDIT_CARD: 'addCreditCard',
  EXISTING_PAYMENT_METHOD: 'existingPaymentMethod',
} as const;

/** Anything that a list of methods may hold: a stored method, a wallet, cash, or an entry that adds one. */
export interface PaymentMethod {
  id: string;
  type: string;
}
export type CreditCardMethod = SchemeStoredPaymentMethodsFragment;
export type GiftCardMethod = PrepaidStoredPaymentMethodsFragment;

const fixed = (type: string): PaymentMethod => ({ id: type, type });

export const addCreditCardDetails = fixed(PaymentMethodOptionTypes.ADD_CREDIT_CARD);
export const addGiftCardDetails = fixed(PaymentMethodOptionTypes.ADD_GIFT_CARD);
export const addPaymentMethodDetails = fixed(PaymentMethodOptionTypes.ADD_PAYMENT_METHOD);
export const applePayCardDetails = fixed(PaymentMethodType.APPLE_PAY);
export const googlePayCardDetails = fixed(PaymentMethodType.GOOGLE_PAY);
export const cashDetails = fixed(CartPaymentCardType.CASH);

/**
 * Accepts undefined, so it can be asked about a selection that hasn't been made. Only `type` is
 * checked at run time; the other fields of the fragment are taken on trust.
 */
export const isCreditCardMethod = (method?: PaymentMethod): method is CreditCardMethod =>
  method?.type === PaymentMethodType.SCHEME;

export const isGiftCardMethod = (method?: PaymentMethod): method is GiftCardMethod =>
  method?.type === PaymentMethodType.PREPAID;

export const isNativeMethod = ({ type }: PaymentMethod) =>
  type === PaymentMethodType.APPLE_PAY || type === PaymentMethodType.GOOGLE_PAY;

/** The gateway takes no Apple Pay for a reload. */
export const isAllowedReloadMethod = ({ type }: PaymentMethod) =>
  type === PaymentMethodType.SCHEME || type === PaymentMethodType.GOOGLE_PAY;

/**
 * Gives an array in both cases so that callers can spread it: an empty one adds nothing to the
 * list.
 */
export const addMethodWhen = (condition: boolean | undefined, method: PaymentMethod) =>
  condition ? [method] : [];

/** The client asks for every object's type name, which the generated types leave out. */
const hasTypename = (answer: object, name: string) => '__typename' in answer && answer.__typename === name;

/**
 * Without a `__typename` in the response this is false, even if a stored method is there.
 */
export const isAddPaymentMethodSuccess = (response: object): response is { storedPaymentMethod: object } =>
  hasTypename(response, 'AddPaymentMethodSuccess');

export const isSchemeStoredPaymentMethodResponse = (method: object): method is CreditCardMethod =>
  hasTypename(method, 'SchemeStoredPaymentMethod');

/**
 * A switch that is left out counts as off.
 */
type Switches<Name extends string> = Partial<Record<Name, boolean>>;

/** Wallets, gift cards (the newest first), cards, cash. */
export function getOfferedMethods(
  stored: readonly PaymentMethod[],
  offers: Switches<'applePay' | 'googlePay' | 'giftCards' | 'cash'>,
): PaymentMethod[] {
  // `filter` makes a new array, so `reverse` leaves the caller's `stored` in its order. Types that
  // no line picks, such as PayPal, drop out.
  return [
    ...addMethodWhen(offers.applePay, applePayCardDetails),
    ...addMethodWhen(offers.googlePay, googlePayCardDetails),
    ...(offers.giftCards ? stored.filter(isGiftCardMethod).reverse() : []),
    ...stored.filter(isCreditCardMethod),
    ...addMethodWhen(offers.cash, cashDetails),
  ];
}

/** What a dropdown lists beneath the selected method. */
export function getDropdownOptions(
  methods: readonly PaymentMethod[],
  selected: PaymentMethod | undefined,
  adds: Switches<'creditCard' | 'giftCard'>,
) {
  // The filter runs last, so it can also take out an entry that adds a method. The gift card check
  // looks at the unfiltered list: with visa and gift card a, and a selected, the result is visa
  // and `addCreditCard`.
  return [
    ...methods,
    ...addMethodWhen(adds.creditCard, addCreditCardDetails),
    ...addMethodWhen(adds.giftCard && !methods.some(isGiftCardMethod), addGiftCardDetails),
  ].filter(({ id }) => id !== selected?.id);
}
