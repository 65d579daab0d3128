/*
 * Defines what the order provider shares with its readers: the cart's lines and totals, checkout
 * limits, service mode and store, delivery details, the server's order and the tip, along with the
 * actions on them. `OrderContextValue` is the contract and `noOrder` the value that the context is
 * created with. One call of `createQuietContext` makes both the provider and the reading hook. No
 * order logic runs here; the real values come from whatever the provider is given.
 */
import type { Dispatch, SetStateAction } from 'react';
import type { OrderStatus, ServiceMode } from '@/core/constants/ordering';
import type { Destination } from '@/core/navigation/destination';
import noop, { asyncNoop } from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import type { CartEntry } from './model/cartEntry';
import type { DeliveryAddress } from './model/deliveryAddress';
import type { ReorderableOrder, ServerOrder } from './model/order/serverOrder';
import { DEFAULT_TIP_SELECTION, type TipSelection, type TipUpdate } from './model/tips';

/**
 * Readers of the context reach these through the one member `reorder`.
 */
export interface ReorderState {
  /**
   * The order may be left out or null, so a `pendingReorder` can be passed without a check.
   */
  handleReorder: (order?: ReorderableOrder | null, route?: Destination) => Promise<void>;
  reordering: boolean;
  setReordering: (isReordering: boolean) => void;
  /** A past order that waits for the guest to choose a store. */
  pendingReorder: ReorderableOrder | null;
  /**
   * Null means that no order waits any longer.
   */
  setPendingReorder: (order: ReorderableOrder | null) => void;
  reorderedOrderId: string | null;
  setShouldHandleReorder: (shouldHandle: boolean) => void;
}

/**
 * The counterpart of `ReorderState` for a single item, reached through the member `recent`.
 */
export interface RecentItemState {
  /** A recent item that waits for the guest to choose a store. */
  pendingRecentItem: CartEntry | null;
  setPendingRecentItem: (entry: CartEntry | null) => void;
}

/** Money is in cents throughout. */
export interface OrderContextValue {
  cartEntries: CartEntry[];
  /**
   * In `useCartLines` this replaces the lines and nothing else: rewards, offers and analytics
   * aren't brought into step as they are by `upsertCart`.
   */
  setCartEntries: (entries: CartEntry[]) => void;
  /**
   * Null while no line is being edited. `useCartLines` resets it when that line is put back or
   * removed, and when the guest signs out.
   */
  cartIdEditing: string | null;
  setCartIdEditing: (cartId: string | null) => void;
  /**
   * Judged with the selected offer's line included, so a cart that holds nothing but that line
   * isn't empty.
   */
  isCartEmpty: boolean;
  /** The selected offer's line, then the cart's own. */
  cartPreviewEntries: CartEntry[];
  numCartPreviewEntries: number;
  cartHasRewardEligibleItem: boolean;
  cartVersion: number;
  fetchingPosData: boolean;

  /**
   * `useCartLines` uses one function for this and `updateCartEntry`, which hands the single line
   * to `upsertCart`.
   */
  addItemToCart: (entry: CartEntry) => void;
  /**
   * With `itemModified` analytics is told of a removal and an addition, even if the line keeps its
   * product.
   */
  upsertCart: (entries: CartEntry[], edit?: { itemModified?: boolean }) => void;
  updateCartEntry: (entry: CartEntry) => void;
  /** Reprices the line in the same step. */
  updateQuantity: (entry: Pick<CartEntry, 'cartId'>, quantity: number) => void;
  /** Its offers and rewards go with it. */
  removeFromCart: (entry: Pick<CartEntry, 'cartId'>) => void;
  confirmRemoveFromCart: (entry: CartEntry) => void;
  /**
   * Lines are matched by `cartId`, so copies with an old quantity or price still remove the right
   * ones.
   */
  removeAllFromCart: (entries: CartEntry[]) => void;
  /**
   * Applied rewards, applied offers and the selected offer go too, not just the lines.
   */
  emptyCart: () => void;
  /** Marks the line as the one that the product page edits, until it is put back. */
  editCart: (entry: Pick<CartEntry, 'cartId'>) => void;
  /**
   * Gives the line being edited. With `isOffer` it falls back on the selected offer's line, and it
   * is undefined if there is neither.
   */
  getCurrentCartEntry: (isOffer?: boolean) => CartEntry | undefined;
  repriceCartEntries: (entries: CartEntry[]) => CartEntry[];
  isCartEntryInSwaps: (entry: CartEntry) => boolean;
  verifyCartVersion: () => void;
  unavailableCartEntries: CartEntry[];
  setUnavailableCartEntries: (entries: CartEntry[]) => void;

  /**
   * Without an argument this is the total of the cart's own lines; given lines are totalled with
   * the same selected offer, rewards and discount.
   */
  calculateCartTotal: (entries?: CartEntry[]) => number;
  calculateCartTotalWithDiscount: () => { cartTotal: number; isCartTotalNegative: boolean };
  /**
   * Applied rewards still count here; only the offers are left out.
   */
  calculateCartTotalWithoutOffers: () => number;
  /**
   * In `useCartTotals` this is true from a total of 0 upwards, the discount being already part of
   * that total.
   */
  isCartTotalGreaterThanDiscountOfferValue: boolean;
  canUserCheckout: boolean;
  checkoutPriceLimit: number;
  checkoutDeliveryPriceMinimum: number;
  checkoutCateringPriceLimit: number;
  checkoutCateringPriceMinimum: number;
  cartPriceLimitExceeded: boolean;
  cartCateringPriceTooLow: boolean;
  alertOrderLimit: () => void;
  /**
   * Names the minimum in a dialog and logs the total: with a minimum of 1000 the guest reads
   * $10.00.
   */
  alertOrderDeliveryMinimum: () => void;
  alertOrderCateringMinimum: () => void;

  serviceMode: ServiceMode | null;
  isDelivery: boolean;
  isCatering: boolean;
  selectServiceMode: (mode: ServiceMode | null) => Promise<void>;
  /** The newest choice counts, and only while `isWanted` says so. */
  selectStore: (
    store: Restaurant,
    callback?: () => void | Promise<void>,
    requestedServiceMode?: ServiceMode | null,
    isWanted?: () => boolean,
  ) => Promise<void>;
  prefetchRestaurantPosData: (restaurant: Restaurant) => void;
  clearCartStoreServiceModeTimeout: () => void;
  logCartStoreAndTimeout: () => void;

  /**
   * May be an empty object, so any of its fields can be missing.
   */
  deliveryAddress: DeliveryAddress;
  setDeliveryAddress: (address: DeliveryAddress) => void;
  updateShouldSaveDeliveryAddress: (shouldSave: boolean) => void;
  deliveryInstructions: string;
  setDeliveryInstructions: (instructions: string) => void;
  orderPhoneNumber: string;
  setOrderPhoneNumber: (phoneNumber: string) => void;
  quoteId: string;
  setQuoteId: (quoteId: string) => void;
  curbsidePickupOrderId: string;
  setCurbsidePickupOrderId: (orderId: string) => void;
  curbsidePickupOrderTimePlaced: string;
  setCurbsidePickupOrderTimePlaced: (time: string) => void;
  /** The lines and offers of that order. */
  curbsidePickupCartIds: string[];
  setCurbsidePickupCartIds: (cartIds: string[]) => void;
  cateringPickupDateTime: Date | null;
  setOrderCateringPickupDateTime: (dateTime: Date | null) => void;

  /** The order as last read from the server; empty when there is none. */
  serverOrder: Partial<ServerOrder>;
  clearServerOrder: () => void;
  /** Gives nothing when the guest leaves the cart before the price is there. */
  price: (paymentMethod?: string | null) => Promise<OrderStatus | undefined>;
  /**
   * Can resolve to nothing, so check the result before reading the order.
   */
  query: (orxOrderId: string) => Promise<ServerOrder | undefined>;
  /** Empties the cart, but for lines that aren't among `orderedIds`, if given. */
  onCommitSuccess: (order: ServerOrder, orderedIds?: readonly string[]) => Promise<void>;
  /** Seconds after placing the order until the store starts on it. */
  fireOrderIn: number;
  setFireOrderIn: (seconds: number) => void;
  fireOrderInXSeconds: (request: { orxOrderId: string; timeInSeconds: number }) => Promise<void>;

  /**
   * In cents, unlike the dollar amounts within `tipSelection`: an `otherAmount` of 5 there makes a
   * tip of 500 here.
   */
  tipAmount: number;
  setTipAmount: Dispatch<SetStateAction<number>>;
  tipSelection: TipSelection;
  setTipSelection: Dispatch<SetStateAction<TipSelection>>;
  tipPercentThresholdCents: number;
  shouldShowTipPercentage: (baseCents: number) => boolean;
  /**
   * `computeTip` adds `otherDiscountAmount` to the subtotal before it takes a percentage, so 900
   * with 350 is tipped on 1250.
   */
  updateTipAmount: (update: TipUpdate) => void;

  reorder: ReorderState;
  recent: RecentItemState;
}

/**
 * An empty cart whose actions do nothing. The type demands every member, so one that is added to
 * `OrderContextValue` needs a default here as well, or this no longer compiles.
 */
const noOrder: OrderContextValue = {
  cartEntries: [],
  setCartEntries: noop,
  cartIdEditing: null,
  setCartIdEditing: noop,
  isCartEmpty: true,
  cartPreviewEntries: [],
  numCartPreviewEntries: 0,
  cartHasRewardEligibleItem: false,
  cartVersion: 0,
  fetchingPosData: false,

  addItemToCart: noop,
  upsertCart: noop,
  updateCartEntry: noop,
  updateQuantity: noop,
  removeFromCart: noop,
  confirmRemoveFromCart: noop,
  removeAllFromCart: noop,
  emptyCart: noop,
  editCart: noop,
  getCurrentCartEntry: noop,
  // Hands the lines back as they are; an empty list would look to the caller like a lost cart.
  repriceCartEntries: (entries) => entries,
  isCartEntryInSwaps: () => false,
  verifyCartVersion: noop,
  unavailableCartEntries: [],
  setUnavailableCartEntries: noop,

  calculateCartTotal: () => 0,
  // Has to be a whole object, since callers read its fields straight away.
  calculateCartTotalWithDiscount: () => ({ cartTotal: 0, isCartTotalNegative: false }),
  calculateCartTotalWithoutOffers: () => 0,
  isCartTotalGreaterThanDiscountOfferValue: false,
  canUserCheckout: false,
  checkoutPriceLimit: 0,
  checkoutDeliveryPriceMinimum: 0,
  checkoutCateringPriceLimit: 0,
  checkoutCateringPriceMinimum: 0,
  cartPriceLimitExceeded: false,
  cartCateringPriceTooLow: false,
  alertOrderLimit: noop,
  alertOrderDeliveryMinimum: noop,
  alertOrderCateringMinimum: noop,

  serviceMode: null,
  isDelivery: false,
  isCatering: false,
  selectServiceMode: asyncNoop,
  selectStore: asyncNoop,
  prefetchRestaurantPosData: noop,
  clearCartStoreServiceModeTimeout: noop,
  logCartStoreAndTimeout: noop,

  deliveryAddress: {},
  setDeliveryAddress: noop,
  updateShouldSaveDeliveryAddress: noop,
  deliveryInstructions: '',
  setDeliveryInstructions: noop,
  orderPhoneNumber: '',
  setOrderPhoneNumber: noop,
  quoteId: '',
  setQuoteId: noop,
  curbsidePickupOrderId: '',
  setCurbsidePickupOrderId: noop,
  curbsidePickupOrderTimePlaced: '',
  setCurbsidePickupOrderTimePlaced: noop,
  curbsidePickupCartIds: [],
  setCurbsidePickupCartIds: noop,
  cateringPickupDateTime: null,
  setOrderCateringPickupDateTime: noop,

  serverOrder: {},
  clearServerOrder: noop,
  price: asyncNoop,
  query: asyncNoop,
  onCommitSuccess: asyncNoop,
  fireOrderIn: 0,
  setFireOrderIn: noop,
  fireOrderInXSeconds: asyncNoop,

  tipAmount: 0,
  setTipAmount: noop,
  tipSelection: DEFAULT_TIP_SELECTION,
  setTipSelection: noop,
  tipPercentThresholdCents: 0,
  // A fixed answer, not derived from the threshold of 0 above, for which `offersTipPercentages`
  // would say yes.
  shouldShowTipPercentage: () => false,
  updateTipAmount: noop,

  reorder: {
    handleReorder: asyncNoop,
    reordering: false,
    setReordering: noop,
    pendingReorder: null,
    setPendingReorder: noop,
    reorderedOrderId: null,
    setShouldHandleReorder: noop,
  },
  recent: {
    pendingRecentItem: null,
    setPendingRecentItem: noop,
  },
};

/**
 * The provider and the hook below must come from this same object, or readers wouldn't see what
 * the provider is given.
 */
const context = createQuietContext(noOrder);

export const OrderContext = context.Provider;
/** A reader is redrawn only for the members that it takes, and the actions never change. */
export const useOrderContext = context.useMembers;
