/*
 * Tells whether an order can be refunded and takes in support cases. Refunds are answered only to
 * a signed-in guest and only for that guest's orders, while a case needs no sign-in. Both measure
 * time by the world's clock.
 */
import type { RefundEligibility, SupportCaseInput } from '../../../src/api/main/generated/schema.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest } from '../../servers/serverContext.ts';
import type { Order } from '../../world/orders.ts';
import type { World } from '../../world/world.ts';
import { isOnTheWay } from '../orders/lifeCycle.ts';

const SAME_CASE_MS = 10 * 60 * 1000;
const REFUNDABLE_MS = 30 * 24 * 60 * 60 * 1000;

/**
 * The first check that applies gives the reason. An order that does not exist, belongs to someone
 * else or was never committed gets the same `ORDER_NOT_FOUND`. Exactly 30 days after the commit a
 * refund is still possible.
 */
function checkRefund(order: Order | undefined, now: Date): RefundEligibility {
  const refuse = (ineligibilityReason: RefundEligibility['ineligibilityReason']) => ({
    eligible: false,
    ineligibilityReason,
  });
  if (!order?.committedAt) return refuse('ORDER_NOT_FOUND');
  if (order.status.startsWith('REFUND_')) return refuse('ALREADY_REFUNDED');
  if (isOnTheWay(order.delivery?.status)) return refuse('ORDER_BEING_DELIVERED');
  if (now.getTime() - order.committedAt.getTime() > REFUNDABLE_MS) return refuse('ORDER_TOO_OLD');
  return { eligible: true };
}

/** The same case sent twice is refused, since people press the button again. */
function openCase({ books, clock, outbox }: World, input: SupportCaseInput): { caseId: string } {
  const text = JSON.stringify(input);
  const now = clock.now().getTime();
  // An unknown case counts as sent at time 0, which is long past. A refused repeat is not stored:
  // after a case at 12:00, one at 12:09 is refused and one at 12:10 goes through.
  if (now - (books.support.cases.get(text) ?? 0) < SAME_CASE_MS) throw apiError('TOO_MANY_REQUESTS', 429);
  books.support.cases.set(text, now);
  // The case has to be stored before this line, so that the first one gets the number 10001.
  const caseId = `KD-${10_000 + books.support.cases.size}`;
  if (input.email) {
    outbox.send({
      kind: 'email',
      to: input.email,
      subject: `We have your message (${caseId})`,
      text: 'Thank you for writing to us. We will answer within two days.',
    });
  }
  return { caseId };
}

export const supportResolvers: MainResolvers = {
  Query: {
    checkRefundEligibility(_root, { orxOrderId }, context) {
      const { id } = requireGuest(context);
      const { orders, clock } = context.world;
      const order = orders.find((each) => each.orxOrderId === orxOrderId && each.guestId === id);
      return checkRefund(order, clock.now());
    },
  },
  Mutation: {
    createSupportCase: (_root, { caseInfo }, { world }) => openCase(world, caseInfo),
  },
};
