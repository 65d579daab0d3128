import type { CartEntry } from '@/cart/model/cartEntry';
import type { ServerOrder } from '@/cart/model/order/serverOrder';

/** An item's line, whose `cartId` is its content id unless told otherwise. */
export const cartLine = (_id: string, fields: Partial<CartEntry> = {}): CartEntry => ({
  _id,
  cartId: _id,
  sanityId: '',
  type: 'Item',
  name: _id,
  quantity: 1,
  children: [],
  vendorConfigs: {},
  url: '',
  pickerSelections: {},
  ...fields,
});

/** An order with only those members that polling reads. */
export const polledOrder = (
  status: ServerOrder['status'],
  serviceMode: ServerOrder['cart']['serviceMode'] = 'TAKEOUT',
  deliveryStatus?: NonNullable<ServerOrder['delivery']>['status'],
) =>
  ({ status, cart: { serviceMode }, delivery: deliveryStatus && { status: deliveryStatus } }) as ServerOrder;
