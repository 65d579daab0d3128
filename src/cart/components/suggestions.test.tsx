/*
 * Runs the cart's suggestions against miniature servers: upsells from the menu, upsells from two
 * engines, and a free upsize. Small screen components are mounted under a route through
 * renderWithOrdering, and each test opens that route, presses what a guest would press and reads
 * the lines in app.order.cartEntries. The servers are shared by the tests, so resetOrdering runs
 * before each of them.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { item, itemOption, modifier, VENDOR } from '#tests/menuFixtures';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { MenuOptionsContext, useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { createPosPricing } from '@/menu/model/pricing/posPricing';
import { priceForCartEntry } from '@/menu/model/pricing/prices';
import { actions } from '@/state/store';
import { CartProvider } from '../CartProvider';
import { AddExtras } from '../screens/add-extras/AddExtras';
import { useExtras } from '../screens/add-extras/useExtras';
import { ProductUpsell } from './upsell/ProductUpsell';
import { Upsell } from './upsell/Upsell';
import { EngineUpsell } from './upsell/UpsellStrategy';
import { ModalUpsize } from './upsize/ModalUpsize';

const servers = setUpServers();

/**
 * The engine comes from the route's params, so one screen serves both engine cases below.
 */
function EngineCart() {
  const { engine } = useRoute().params;
  return (
    <CartProvider>
      <EngineUpsell engine={engine as 'chef' | 'embercast'} isInCart storeId="101001" />
    </CartProvider>
  );
}

const UpsizeCart = () => (
  <CartProvider>
    <ModalUpsize />
  </CartProvider>
);

/**
 * The house sauce is selected by default, which is what lifts the wrap's cost above its own price.
 */
const sauces = itemOption('sauces', [modifier('house', { default: true })], {
  injectDefaultSelection: true,
  upsellModifier: true,
});
/**
 * Prices are in cents: 500 for the wrap and 50 for its default sauce, so 550 wherever the wrap is
 * offered.
 */
const wrapPricing = createPosPricing({ prices: { wrap: 500, 'wrap-house': 50 }, vendor: VENDOR });

const wrap = item('wrap', { options: [sauces] });
const wraps = [{ _id: 'wraps', name: null, maxAmount: 2, options: [{ _key: 'wrap', option: wrap }] }];

/**
 * Offers the same wrap as an extra, so that its price can be compared with the upsell's.
 */
function WrapExtra() {
  const { setExtraQuantity } = useExtras();
  return (
    <AddExtras
      addOnSelections={{}}
      addOns={wraps}
      updateQuantityForitem={({ option }, quantity) => setExtraQuantity(option, quantity)}
    />
  );
}

/**
 * The spread keeps the rest of the menu options and swaps in the pricing alone. The context wraps
 * both offers, so they price the wrap from the same table.
 */
const WrapOffers = () => (
  <MenuOptionsContext value={{ ...useMenuOptionsContext(), ...wrapPricing }}>
    <Upsell items={[wrap]} loading={false} />
    <CartProvider>
      <WrapExtra />
    </CartProvider>
  </MenuOptionsContext>
);

/**
 * The prefix "upsell-name-" is 12 characters long, so slice(12) leaves the item's id.
 */
const suggestedIds = () =>
  screen.queryAllByTestId(/^upsell-name-/).map(({ props }) => props.testID.slice(12));

beforeEach(() => resetOrdering(servers));

it('suggests what is sold now and not in the cart, and adds it as a marked line', async () => {
  const logUpsellAddedEvent = jest.fn();
  const app = await renderWithOrdering({
    servers,
    email: null,
    screens: { product: ProductUpsell },
    analytics: { logUpsellAddedEvent },
  });
  await app.addToCart('item-maple-dip');
  await app.open('product');
  // The hash brown, which is suggested between these two, is sold at breakfast only.
  await waitFor(() => expect(suggestedIds()).toEqual(['doughnut-bites', 'kettle-chips']));

  // Index 1 is kettle-chips, the second of the two ids awaited above.
  await userEvent.press(screen.getAllByTestId('upsell-add-to-order-btn')[1]);
  const added = app.order.cartEntries[1];
  expect(added).toMatchObject({
    _id: 'kettle-chips',
    price: 219,
    isUpsell: true,
    url: '/menu/item-kettle-chips',
  });
  expect(logUpsellAddedEvent).toHaveBeenCalledWith(added, 2);

  // The row stays as it is for a moment, and takes nothing twice.
  await userEvent.press(screen.getAllByTestId('upsell-add-to-order-btn')[1]);
  expect(suggestedIds()).toEqual(['doughnut-bites', 'kettle-chips']);
  expect(app.order.cartEntries).toHaveLength(2);
  // The row does go after that moment, hence a wait here and a plain check above.
  await waitFor(() => expect(suggestedIds()).toEqual(['doughnut-bites']));

  // getByTestId throws if several elements match, so this press also proves that one button is
  // left.
  await userEvent.press(screen.getByTestId('upsell-add-to-order-btn'));
  await waitFor(() => expect(screen.queryByTestId('upsell')).toBeNull());
  expect(screen.getByText(/was added to your cart/)).toBeOnTheScreen();
});

it('shows and charges what a default costs that the till is told', async () => {
  const app = await renderWithOrdering({ servers, email: null, screens: { product: WrapOffers } });
  await app.open('product');
  // 500 + 50 cents, shown once by the upsell and once by the extra.
  expect(screen.getAllByText(/\$5\.50/)).toHaveLength(2);
  await userEvent.press(screen.getByTestId('upsell-add-to-order-btn'));
  await userEvent.press(screen.getByLabelText('One more: wrap'));
  expect(app.order.cartEntries.map(priceForCartEntry)).toEqual([550, 550]);
});

it.each(['chef', 'embercast'] as const)(
  'asks the %s engine once the cart holds something',
  async (engine) => {
    const app = await renderWithOrdering({ servers, email: null, screens: { [routes.cart]: EngineCart } });
    await app.open(routes.cart, { engine });
    // The cart is still empty here, so no upsell may show before the latte goes in.
    expect(screen.queryByTestId('upsell')).toBeNull();

    await app.addToCart('picker-latte');
    await userEvent.press((await screen.findAllByTestId('upsell-add-to-order-btn'))[0]);
    expect(app.order.cartEntries[1]).toMatchObject({
      isUpsell: true,
      recommendationToken: expect.any(String),
    });
    expect(app.order.cartEntries[1].price).toBeGreaterThan(0);
  },
);

it.each([
  ['takes the larger size at the old price', 'Upsize for free', 'latte-large'],
  ['lets the guest refuse', 'No, thanks', 'latte-small'],
])('offers a free upsize once, and %s', async (_, button, id) => {
  const app = await renderWithOrdering({ servers, email: null, screens: { [routes.cart]: UpsizeCart } });
  // One offer holds two swaps from the small latte, so the guest has a choice of sizes.
  const benefits = ['latte-medium', 'latte-large'].map((to) => ({
    type: 'SWAP' as const,
    value: { type: 'UPSIZE', from: 'latte-small', to },
  }));
  await app.addToCart('item-latte-small');
  // The offers may load after the line has been added.
  await act(async () =>
    app.globalStore.dispatch(actions.loyalty.setUserOffers([{ id: 'bigger', benefits }])),
  );
  await app.open(routes.cart);

  // Large is picked in both cases, so the refusal shows that a picked size changes nothing until
  // it is confirmed.
  await userEvent.press(await screen.findByRole('radio', { name: /Large/ }));
  await userEvent.press(screen.getByRole('button', { name: button }));
  // The price stays 399 for the large latte too, which is what makes the upsize free.
  expect(app.order.cartEntries).toMatchObject([{ _id: id, price: 399 }]);
  expect(screen.queryByText('Go bigger, on us')).toBeNull();
});
