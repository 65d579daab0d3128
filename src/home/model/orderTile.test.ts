/*
 * Checks how the order tile words a delivery's progress, from the status through its stage to the
 * finished text, with an echoing translation in place of real messages.
 */
import { getDeliveryStage, getPillText } from './orderTile';

const time = new Date(2026, 0, 5, 14, 5);

describe('the order tile', () => {
  it.each([
    ['ORDER_CREATED', '30 secondes', 'orderPlaced | eta30 sec'],
    ['DRIVER_AT_STORE', '1 minute', 'preparingOrder | eta1 minute'],
    ['ORDER_PICKED_UP', '12 minutes', 'enRoute | eta12 min'],
    ['ORDER_DROPPED_OFF', 'Livrée', 'delivered | 02:05 pm'],
    ['ORDER_ABANDONED', '12 minutes', 'orderCancelled'],
  ] as const)('words %s', (status, estimate, text) => {
    // Shortening applies to plurals, so '1 minute' stays whole. An abandoned order shows no
    // estimate.
    expect(getPillText(estimate, getDeliveryStage(status).pill, time.toISOString(), (id) => id)).toBe(text);
  });

  it('writes the time of a delivery as French does', () => {
    // French uses the 24-hour clock, hence 14 and not 02.
    const text = getPillText('Livrée', 'delivered', time.toISOString(), () => 'Livrée', 'fr');
    expect(text).toBe('Livrée | 14\u00a0h\u00a005');
  });
});
