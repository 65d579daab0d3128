/*
 * Checks how the status of a polled order is judged, using the status lists that the module itself
 * exports.
 */
import { polledOrder } from '#tests/cartFixtures';
import { OrderSuccessFailureStatuses, orderPollFailure, orderPollSuccessful } from './pollOutcomes';

// Success and failure aren't opposites: a delivery whose insert succeeded is neither until
// ORDER_CREATED or ORDER_TIMEOUT arrives. The same insert already settles an order without a
// delivery type.
it.each([
  [polledOrder('INSERT_SUCCESSFUL'), true, false],
  [polledOrder('PAYMENT_ERROR'), false, true],
  [polledOrder('INSERT_SUCCESSFUL', 'DELIVERY'), false, false],
  [polledOrder('INSERT_SUCCESSFUL', 'DELIVERY', 'ORDER_CREATED'), true, false],
  [polledOrder('INSERT_SUCCESSFUL', 'DELIVERY', 'ORDER_TIMEOUT'), false, true],
  [polledOrder('INSERT_SUCCESSFUL', 'CATERING_DELIVERY'), false, false],
  [polledOrder('CATERING_DECLINED', 'CATERING_DELIVERY'), false, true],
])('judges the placed order %j', (order, hasSucceeded, hasFailed) => {
  const { success, failures } = OrderSuccessFailureStatuses;
  // Both questions are put to the same order, so a row also proves that the two answers never hold
  // together.
  expect([
    orderPollSuccessful({
      order,
      orderSuccessStatus: success.pos,
      cateringSuccessStatus: success.catering,
      deliverySuccessStatus: success.delivery,
    }),
    orderPollFailure({
      order,
      orderFailureStatus: failures.pos,
      cateringFailureStatus: failures.catering,
      deliveryFailureStatus: failures.delivery,
    }),
  ]).toEqual([hasSucceeded, hasFailed]);
});
