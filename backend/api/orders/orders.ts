/*
 * Answers the order queries and mutations by passing them to the ordering functions, with the
 * guest whom requireGuest finds in the context. The guest's list is filtered and cut into pages
 * here; a store's view of a catering order goes by its token instead.
 */
import type { QueryUserOrdersArgs, UserOrders } from '../../../src/api/main/generated/schema.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { requireGuest, type ServerContext } from '../../servers/serverContext.ts';
import type { Order } from '../../world/orders.ts';
import { findStore } from '../../world/stores.ts';
import { notFound } from '../errors.ts';
import { commitOrder, findOwnOrder, fireOrder, priceOrder } from './ordering.ts';

const PAGE = 20;

/**
 * Whatever isn't in the USA counts as CA, even an order whose store isn't found.
 */
const regionOf = ({ cart }: Order) => (findStore(cart.storeId)?.address.country === 'USA' ? 'US' : 'CA');

/** A page of the guest's committed orders. */
function listOrders(args: QueryUserOrdersArgs, context: ServerContext): UserOrders {
  const { id } = requireGuest(context);
  // Without the header there is no region to compare, and the orders of both are listed.
  const region = args.shouldFilterByRegion ? context.request.headers.get('x-ui-region') : undefined;
  // A filter that is left out lets everything through, but an empty list of statuses or modes lets
  // nothing through.
  const all = context.world.orders.filter(
    (order) =>
      order.guestId === id &&
      order.committedAt &&
      (args.orderStatuses?.includes(order.status) ?? true) &&
      (args.serviceModes?.includes(order.cart.serviceMode) ?? true) &&
      (!region || regionOf(order) === region),
  );
  // The page starts after the named order. An unknown id gives -1 + 1 = 0, the first page again.
  const start = args.resumeAfter ? all.findIndex(({ orxOrderId }) => orxOrderId === args.resumeAfter) + 1 : 0;
  const orders = all.slice(start, start + (args.limit ?? PAGE));
  // With 45 orders and pages of 20, the third starts at 40 and holds 5; 45 < 45 is false, so no
  // resumeAfter is given.
  const hasMore = start + orders.length < all.length;
  return { count: orders.length, orders, resumeAfter: hasMore ? orders.at(-1)?.orxOrderId : undefined };
}

export const orderResolvers: MainResolvers = {
  Query: {
    order: (_root, { orxOrderId }, context) => findOwnOrder(context.world, requireGuest(context), orxOrderId),
    // No guest is required here: the token that tellStore mails picks the order.
    cateringOrder(_root, { storeOrderJwt }, { world }) {
      const order = world.orders.find(({ storeToken }) => storeToken === storeOrderJwt);
      if (!order) throw notFound('Order');
      return order;
    },
    userOrders: (_root, args, context) => listOrders(args, context),
  },
  Mutation: {
    priceOrder: (_root, { input, delivery }, context) =>
      priceOrder(context.world, requireGuest(context), input, delivery),
    commitOrder: (_root, { input, delivery }, context) =>
      commitOrder(context.world, requireGuest(context), input, delivery),
    fireOrder: (_root, args, context) =>
      fireOrder(context.world, requireGuest(context), args.orxOrderId, args.timeInSeconds),
  },
};
