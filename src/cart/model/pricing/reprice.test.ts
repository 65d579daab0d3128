/*
 * Checks which price a cart line ends up with when the menu prices change under it.
 */
import { cartLine } from '#tests/cartFixtures';
import { item, VENDOR } from '#tests/menuFixtures';
import { createPosPricing } from '@/menu/model/pricing/posPricing';
import { followMenuPrices } from './reprice';

const latte = (details = {}) =>
  cartLine('latte', { vendorConfigs: item('latte').vendorConfigs ?? {}, price: 459, ...details });
/**
 * It has no swap, so it doesn't shield the line from repricing. Only the last row keeps 459
 * despite a new price, because of the line's type.
 */
const offers = [{ id: 'offer', cartId: 'latte' }];

it.each([
  ['at the new price', { latte: 530 }, latte(), 530],
  ['without a price when it is free there', { latte: 0 }, latte(), 0],
  ['at the old price when the store has none', {}, latte(), 459],
  ['at the offer’s price when an offer gave it', { latte: 530 }, latte({ type: 'OfferItem' }), 459],
])('after a change of store shows a line %s', (_, prices, line, price) => {
  expect(followMenuPrices([line], createPosPricing({ prices, vendor: VENDOR }), offers)[0].price).toBe(price);
});
