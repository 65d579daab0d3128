import type { DealRow } from '../../content/loyalty/rows.ts';

/** What is known of an order. A condition on a missing fact counts as met. */
export interface OrderFacts {
  /** Before offers and rewards. */
  goodsCents?: number | null;
  itemIds?: readonly string[];
  serviceMode?: string | null;
  paymentMethod?: string | null;
}

export interface Unmet {
  code:
    | 'below-minimum-spend'
    | 'invalid-service-mode'
    | 'invalid-payment-method'
    | 'unsatisfied-cart-requirements';
  currentValue: unknown;
  targetValue: unknown;
}

/** Why an offer doesn't apply to the order; nothing when it does. */
export function findUnmet({ benefit, conditions = {} }: DealRow, facts: OrderFacts): Unmet[] {
  const { minimumCents = 0, serviceMode, paymentMethods } = conditions;
  const unmet: Unmet[] = [];
  if ((facts.goodsCents ?? minimumCents) < minimumCents) {
    unmet.push({ code: 'below-minimum-spend', currentValue: facts.goodsCents, targetValue: minimumCents });
  }
  if (serviceMode && facts.serviceMode && facts.serviceMode !== serviceMode) {
    unmet.push({ code: 'invalid-service-mode', currentValue: facts.serviceMode, targetValue: [serviceMode] });
  }
  if (paymentMethods && facts.paymentMethod && !paymentMethods.includes(facts.paymentMethod)) {
    unmet.push({
      code: 'invalid-payment-method',
      currentValue: facts.paymentMethod,
      targetValue: paymentMethods,
    });
  }
  if (benefit.kind === 'price' && facts.itemIds && !facts.itemIds.some((id) => benefit.items.includes(id))) {
    unmet.push({ code: 'unsatisfied-cart-requirements', currentValue: null, targetValue: benefit.items });
  }
  return unmet;
}
