/*
 * Drives the newer product page and the older wizard through the same ordering scenarios, then
 * tests what is peculiar to one or the other. A test starts an app against the test servers, opens
 * the product route with parameters, presses what a guest would press and mostly reads the cart
 * afterwards. Both pages get their product from one hook, which can take away a sold-out choice
 * while the page is open. That sold-out id is shared by the whole module, so it is reset before
 * each test.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { Text } from 'react-native';
import { setUpServers } from '#tests/miniatureServers';
import { getCurrentScreen } from '#tests/renderInNavigator';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { FavoritesContext, type FavoritesContextValue } from '@/cart/favoritesContext';
import * as toasts from '@/core/events/toastChannel';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { ROUTES, routes } from '@/core/navigation/routes';
import { createObservable } from '@/core/utils/observable';
import type { LoyaltyOffer } from '@/loyalty/model/incentives';
import { useMenuContext } from '@/menu/menuContext';
import type { Product } from '@/menu/model/menuObject';
import { actions } from '@/state/store';
import { MenuOrderWizard } from './components/MenuOrderWizard';
import { ProductWizard } from './components/ProductWizard';
import { useProductWizardFlow } from './hooks/useProductWizardFlow';

const servers = setUpServers();
beforeEach(async () => {
  soldOut.set('');
  await resetOrdering(servers);
});

/** The id of a size or the key of a modifier. */
const soldOut = createObservable('');

/** The product as the menu gives it once the price list, read anew, lacks what has sold out. */
function useProduct() {
  const product = useMenuContext().getMenuObject(useProductWizardFlow().id).data as Product | null;
  const lost = useSyncExternalStore(soldOut.subscribe, soldOut.get);
  // Memoized so that the page keeps receiving the same object until the product or the sold-out id
  // changes; parsing anew on each render would look like a new product.
  return useMemo((): Product | null => {
    if (!lost) return product;
    // Sizes match by the option's id and modifiers by their key; an element with neither stays.
    const isLeft = (choice: { _key?: string; option?: { _id: string } }) =>
      choice.option?._id !== lost && choice._key !== lost;
    // The round trip through JSON copies the product, so the menu's own object is not altered, and
    // the reviver filters arrays at every depth, from the innermost outwards.
    return JSON.parse(JSON.stringify(product), (_, value) =>
      Array.isArray(value) ? value.filter(isLeft) : value,
    );
  }, [product, lost]);
}

function NewerPage() {
  const product = useProduct();
  return product && <ProductWizard product={product} />;
}

function OlderWizard() {
  const product = useProduct();
  return product && <MenuOrderWizard data={product} loading={false} />;
}

function Locator() {
  const { selectedStaticMenuItemId, selectedStaticMenuItemSearch } = useMenuContext();
  // Prints the two remembered values joined together, so that one text query can check both.
  return <Text>{selectedStaticMenuItemId + selectedStaticMenuItemSearch}</Text>;
}

/** As the cart's row does before it opens the selected offer's line. */
function ShowsOffer() {
  const { setIsOffer } = useMenuContext();
  useEffect(() => setIsOffer(true), [setIsOffer]);
  return null;
}

const Blank = () => null;

/**
 * Options are spread last, so a test can replace any default; screens given there would replace
 * the whole map, not add to it.
 */
const startApp = (Page: typeof NewerPage, options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) =>
  renderWithOrdering({
    servers,
    email: null,
    screens: {
      [ROUTES.PRODUCT_DETAIL]: Page,
      [routes.menu]: Blank,
      [routes.cart]: Blank,
      [routes.storeLocator]: Locator,
      offer: ShowsOffer,
    },
    ...options,
  });

const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));

/**
 * The newer page opens a customization step whose Done button the caller must still press; in the
 * older wizard the choice counts at once. Any page other than NewerPage takes the second path.
 */
async function chooseOatDrink(Page: typeof NewerPage) {
  if (Page === NewerPage) await userEvent.press(screen.getByTestId('next-icon'));
  else await userEvent.press(screen.getByLabelText(/^Milk-selection/));
  await press('Oat drink');
}

describe.each([
  ['newer page', NewerPage],
  ['older wizard', OlderWizard],
])('the %s', (_, Page) => {
  test('opens a cart line with its choices, and saves it in its place', async () => {
    const app = await startApp(Page);
    await app.open(ROUTES.PRODUCT_DETAIL, { id: 'picker-latte' });
    await press('Large');
    await chooseOatDrink(Page);
    if (Page === NewerPage) await press('Done • $5.99');
    await press('Add to cart • $5.99');
    const [line] = app.order.cartEntries;
    // A second line after the first makes the order of the cart visible, so the edit can be seen
    // to keep its place.
    const doughnut = await app.addToCart('item-maple-dip');

    // The line must be marked for editing before the route opens with isEdit, since the route
    // names the product and not the cart line.
    await act(async () => app.order.editCart(line));
    await app.open(ROUTES.PRODUCT_DETAIL, {
      id: line.url.replace('/menu/', ''),
      isEdit: true,
      isFromCart: true,
    });
    await screen.findByText('Update cart • $5.99');
    await userEvent.press(screen.getByLabelText('Increase quantity'));
    await press('Update cart • $11.98');

    // The line's own price, 1038, is two lattes at 519. The button's 1198 leaves 160, which is the
    // oat drink at 80 cents for each.
    expect(app.order.cartEntries).toMatchObject([
      {
        cartId: line.cartId,
        _id: 'latte-large',
        quantity: 2,
        price: 1038,
        children: [{ children: [{ _id: 'milk-oat' }] }],
      },
      { cartId: doughnut.cartId },
    ]);
    expect(getCurrentScreen()).toBe(routes.cart);
  });

  test('offers no size or flavour that editors have only begun', async () => {
    await servers.control('harder', { part: 'content' });
    const app = await startApp(Page);
    await app.open(ROUTES.PRODUCT_DETAIL, { id: 'picker-latte' });
    await press('Medium');
    await chooseOatDrink(Page);
    // If a choice had no readable name, the second query would return fewer radios than the first.
    const choices = screen.getAllByRole('radio');
    expect(screen.getAllByRole('radio', { name: /\w/ })).toEqual(choices);
  });

  test('adds a new line after an edit that was given up', async () => {
    const app = await startApp(Page);
    const line = await app.addToCart('item-maple-dip', 2);
    // The edit stays open in the order while the route opens without isEdit, so the page must
    // start from a fresh quantity of one: $1.79, not $3.58.
    await act(async () => app.order.editCart(line));
    await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-maple-dip' });
    await press('Add to cart • $1.79');
    expect(app.order.cartEntries.map(({ quantity }) => quantity)).toEqual([2, 1]);
  });

  test('saves a favourite’s line into the favourite, not into the cart', async () => {
    // The provider below closes over this one object, so the entry added to it later is seen when
    // the product page opens.
    const favorites: Partial<FavoritesContextValue> = {
      tempFavorite: { favoriteId: 'usual', name: 'The usual', entries: [] },
      selectFavorite: jest.fn(),
    };
    const app = await startApp(Page, {
      providers: [({ children }) => <FavoritesContext value={favorites}>{children}</FavoritesContext>],
    });
    // The cart is used to build a realistic entry, and the copy gets another id. The line it came
    // from is the one still in the cart at the end.
    favorites.currentCartEntry = { ...(await app.addToCart('item-maple-dip', 2)), cartId: 'in-favourite' };
    await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-maple-dip', isEdit: true, isFavorite: true });
    await press('Update favorite • $3.58');

    expect(favorites.selectFavorite).toHaveBeenCalledWith({
      cartEntries: [expect.objectContaining({ cartId: 'in-favourite', quantity: 2 })],
    });
    expect(app.order.cartEntries).toHaveLength(1);
  });

  test('ties the first line of a picker to the selected offer that gives it, and a line to its reward', async () => {
    const app = await startApp(Page);
    const { dispatch, getState } = app.globalStore;
    const offer = { _id: 'usual', loyaltyEngineId: 'engine-usual', incentives: [{ _id: 'house-coffee' }] };
    await act(async () => {
      dispatch(actions.loyalty.setSelectedOffer(offer as LoyaltyOffer));
      dispatch(
        actions.loyalty.createAvailableLoyaltyRewardsMap([
          { id: 'free', rewardBenefitId: 'maple-dip', pointCost: 300 },
        ]),
      );
    });
    // The openings run one after another because each must see what the last one applied. The
    // second coffee should get nothing, and the expected array of one applied offer proves it, as
    // toMatchObject compares array lengths.
    for (const params of [
      { id: 'item-maple-dip', rewardBenefitId: 'maple-dip' },
      { id: 'picker-house-coffee' },
      { id: 'picker-house-coffee' },
    ]) {
      await app.open(ROUTES.PRODUCT_DETAIL, params);
      await press(/^Add to cart/);
    }

    const [doughnut, coffee] = app.order.cartEntries;
    expect(app.order.cartEntries).toHaveLength(3);
    expect(getState().loyalty).toMatchObject({
      offers: { appliedOffers: [{ id: 'engine-usual', cartId: coffee.cartId }] },
      rewards: {
        appliedLoyaltyRewardsArray: [{ rewardId: 'free', cartId: doughnut.cartId, timesApplied: 1 }],
      },
    });
  });

  test('changes the selected offer’s line, which stays one unit at the offer’s price', async () => {
    const app = await startApp(Page, { email: 'robin@example.com' });
    await act(async () => app.offers.selectOfferById('offer-latte'));
    await waitFor(() => expect(app.offers.selectedOfferCartEntry).not.toBeNull());
    // The offer's line is found among the preview entries rather than in cartEntries, which is why
    // that list is expected to be empty after the update.
    await act(async () => app.order.editCart(app.order.cartPreviewEntries[0]));
    await app.open('offer');
    await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-latte-medium', isEdit: true, isFromCart: true });
    await screen.findByText('Update cart • $2.99');
    expect(screen.getByLabelText('Increase quantity')).toBeDisabled();
    await chooseOatDrink(Page);
    if (Page === NewerPage) await press('Done • $3.79');
    await press('Update cart • $3.79');

    expect(app.order.cartEntries).toEqual([]);
    await act(() => app.order.price());
    // The 299 of the offer plus 80 for the oat drink gives 379, in the app's total and in the
    // server's.
    expect([app.order.calculateCartTotal(), app.order.serverOrder.cart?.subTotalCents]).toEqual([379, 379]);
  });

  test('says so when the chosen size sells out while the page is open', async () => {
    const app = await startApp(Page);
    await app.open(ROUTES.PRODUCT_DETAIL, { id: 'picker-latte' });
    await press('Large');
    await act(async () => soldOut.set('latte-large'));
    expect(screen.getByText('Item not available')).toBeOnTheScreen();
  });

  test('takes no order while ordering is switched off', async () => {
    const flags = { [LaunchDarklyFlag.ENABLE_ORDERING]: false, [LaunchDarklyFlag.ENABLE_STATIC_MENU]: false };
    const app = await startApp(Page, { flags });
    await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-maple-dip' });
    await press('Ordering is paused right now');
    expect(app.order.cartEntries).toEqual([]);
  });

  test('takes orders while the flags are missing', async () => {
    // An undefined flag must count as on, unlike the explicit false in the test above.
    const app = await startApp(Page, { flags: { [LaunchDarklyFlag.ENABLE_ORDERING]: undefined } });
    await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-maple-dip' });
    await press(/^Add to cart/);
    expect(app.order.cartEntries).toHaveLength(1);
  });
});

test('saves the chosen milk though the phone has yet to draw its price', async () => {
  const app = await startApp(NewerPage);
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-latte-medium' });
  await userEvent.press(await screen.findByTestId('next-icon'));
  const [milk, done] = [screen.getByText('Oat drink'), screen.getByText('Done • $4.59')];
  // One act holds both presses, so no redraw comes between them and the Done handler is still the
  // one drawn before the milk was chosen. Awaiting userEvent would let the page redraw first.
  await act(async () => {
    fireEvent.press(milk);
    fireEvent.press(done);
  });
  await press('Add to cart • $5.39');
  expect(app.order.cartEntries).toMatchObject([{ children: [{ children: [{ _id: 'milk-oat' }] }] }]);
});

test('adds no extra that has sold out since the page opened, but says so and takes it off', async () => {
  const announceToast = jest.spyOn(toasts, 'announceToast');
  const app = await startApp(NewerPage);
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-latte-medium' });
  await userEvent.press(await screen.findByTestId('next-icon'));
  await press('Oat drink');
  await press('Done • $5.39');
  await act(async () => soldOut.set('milk-oat'));
  // The label still carries the milk's 80 cents at this point; the press finds the choice gone,
  // announces it and removes it, which brings the next label down to $4.59.
  await press('Add to cart • $5.39');
  expect(app.order.cartEntries).toEqual([]);
  expect(announceToast).toHaveBeenCalledWith({ variant: 'error', messageId: 'selectionNotAvailable' });

  jest.setSystemTime(Date.now() + 1000);
  await press('Add to cart • $4.59');
  expect(app.order.cartEntries).toMatchObject([{ _id: 'latte-medium', children: [] }]);
});

test('a reward’s page takes one unit off the price', async () => {
  const app = await startApp(NewerPage);
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-maple-dip', rewardBenefitId: 'maple-dip' });
  // The price is that of all units but one: nothing for one doughnut, $1.79 for two.
  await screen.findByText('Add to cart • $0.00');
  await userEvent.press(screen.getByLabelText('Increase quantity'));
  await screen.findByText('Add to cart • $1.79');
});

test('the page of what a surprise gives says that it is free', async () => {
  const app = await startApp(NewerPage);
  // The route names no reward, so the price of zero has to come from the selected offer, which is
  // put in the store before the page opens.
  const surprise = { _id: 'surprise', redemptionType: 'SURPRISE', incentives: [{ _id: 'maple-dip' }] };
  await act(async () =>
    app.globalStore.dispatch(actions.loyalty.setSelectedOffer(surprise as unknown as LoyaltyOffer)),
  );
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-maple-dip' });
  await screen.findByText('Add to cart • $0.00');
});

test('a combo’s allergens are those of all its parts, and a step without a slot shows the first', async () => {
  const app = await startApp(NewerPage);
  await app.open(ROUTES.PRODUCT_DETAIL, {
    id: 'combo-coffee-break',
    currentStep: '1',
    slotKeyToCustomize: 'slot_9',
  });
  expect(await screen.findByTestId('allergens-disclaimer')).toHaveTextContent(/Contains .*Wheat/);
});

test('browsing remembers the product on the way to the stores', async () => {
  const app = await startApp(NewerPage, { storeNumber: null });
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'picker-latte', rewardId: 'a b' });
  await press('Check availability');
  // The route's parameters are remembered, id included, with the space in the reward id encoded as
  // %20.
  expect(await screen.findByText('picker-latte?id=picker-latte&rewardId=a%20b')).toBeOnTheScreen();
});

/**
 * Clearing uiPattern is what makes the wizard lay a combo out at once instead of in series.
 */
function WizardAllAtOnce() {
  const product = useProduct();
  return (
    product && <MenuOrderWizard data={{ ...product, uiPattern: undefined } as Product} loading={false} />
  );
}

test('the older wizard shows a combo that is not in series all at once, and charges its dearer side', async () => {
  // This second reset sets the hour, and so has to come before the app starts.
  await resetOrdering(servers, { hour: 9 });
  const app = await startApp(WizardAllAtOnce);
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'combo-sunrise-combo' });
  await screen.findByText('Maple Bacon Egg Muffin');
  await userEvent.press(screen.getByRole('radio', { name: /Parfait/ }));
  await press('Add to cart • $9.99');
  expect(app.order.cartEntries).toMatchObject([{ _id: 'sunrise-combo' }]);
  expect(JSON.stringify(app.order.cartEntries)).toContain('"yogurt-parfait"');
});

test.each([
  ['newer page', NewerPage],
  ['older wizard', WizardAllAtOnce],
])('the %s orders a combo with its fixed parts, and twice what is chosen twice', async (_, Page) => {
  await resetOrdering(servers, { hour: 9 });
  const app = await startApp(Page);
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'combo-brunch-box' });
  await press('Add to cart • $10.99');
  // Flattens the combo's slots into one list of quantity and id. The part taken twice must be one
  // child with quantity 2, not two children.
  const units = app.order.cartEntries[0]?.children.flatMap(({ children }) =>
    children.map(({ _id, quantity }) => `${quantity} ${_id}`),
  );
  expect(units).toEqual(['1 hash-brown', '1 cutlery', '1 napkins', '2 honey-glazed']);
});

test('the older wizard fills a box by quantities, and takes it only when it is full', async () => {
  const app = await startApp(OlderWizard);
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-doughnut-dozen' });
  await userEvent.press(await screen.findByLabelText(/^Doughnuts-selection/));
  // The box starts full with four; one less leaves three, and the message asks for the missing
  // one.
  await userEvent.press(await screen.findByLabelText(/^One less: Baker/));
  expect(screen.getByText('Doughnuts: choose 1 more')).toBeOnTheScreen();
  await press('Maple Dip trio');
  await press('Add to cart • $15.99');
  expect(app.order.cartEntries[0]?.children[0]?.children).toMatchObject([
    { _id: 'dozen-assorted', quantity: 3 },
    { _id: 'dozen-maple', quantity: 1 },
  ]);
});
