/*
 * Checks that three calculations agree on what each product costs: the page's own price, the
 * cart's price and the server's. Products are loaded from the test servers' menu, expanded into
 * many selections, and turned into cart lines paired with the page's price. The lines are then
 * sent in batches and priced, and the results are matched by cart id. The batches' subtotals must
 * also add up to the page's total.
 */
import { act } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import type { CartEntry } from '@/cart/model/cartEntry';
import { frontendToBackendCartEntryMap } from '@/cart/model/order/serverForm';
import { routes } from '@/core/navigation/routes';
import { toMenuObjectId } from '@/menu/model/identifiers';
import { type Combo, type Item, isPicker, isSection, type Product } from '@/menu/model/menuObject';
import { priceForCartEntry } from '@/menu/model/pricing/prices';
import { transformMenuObjectToCartItem } from '@/menu/model/product/cartLines';
import { requestJson } from '@/platform/services/http';
import { computeProductPrice } from './model/facts/productPrice';
import { transformSelectedOptionToSelections, withGroupSelections } from './model/modifiers/modifierGroups';
import { ProductWizardUtils } from './model/productWizardUtils';
import { toOrderSelections } from './model/selectionTransforms';
import { type ModifierSelectionsMap, type UserSelections, withCustomization } from './model/userSelections';

type App = Awaited<ReturnType<typeof renderWithOrdering>>;

/** The servers take a megabyte at most. */
const LARGEST_ORDER = 900_000;

const HOME = {
  addressLine1: '25 Portland Street',
  city: 'Toronto',
  state: 'ON',
  zip: 'M5V 2M9',
  country: 'CAN',
};

const servers = setUpServers();

/** Every item and combo that the store sells at this hour, each size of a picker among them. */
async function loadMenu(app: App) {
  const query = encodeURIComponent('*[_type in ["item", "combo", "picker"]]{_id, _type}');
  const { result } = await requestJson<{ result: Product[] }>(
    `${servers.addresses.content}/v1/data/query/kelm_ca?query=${query}`,
  );
  // The query gives bare ids and types, so each product is fetched in full through the app's menu.
  const products = await Promise.all(
    result.map(async (each) => (await app.menu.asyncGetMenuObject(toMenuObjectId(each))).data),
  );
  // Pickers are replaced by their options, which are what can be ordered; sections and missing
  // products drop out as empty arrays.
  return products.flatMap((product): (Item | Combo)[] => {
    if (isPicker(product)) return product.options?.map(({ option }) => option) ?? [];
    return !product || isSection(product) ? [] : [product];
  });
}

/** The item's defaults, each of its modifiers alone, and the last of every option together. */
function getModifierChoices(item: Item): ModifierSelectionsMap[] {
  const defaults = ProductWizardUtils.ComputeDefaultModifiersSelections(item);
  const alone: ModifierSelectionsMap[] = [];
  let together = defaults;
  // Each lone choice starts again from the defaults, while together builds on its previous value.
  // Two groups of two and three options give seven maps: the defaults, five alone and one
  // together.
  for (const option of item.options ?? []) {
    for (const selections of (option.options ?? []).map(transformSelectedOptionToSelections)) {
      alone.push(withGroupSelections(defaults, item, option, selections));
      together = withGroupSelections(together, item, option, selections);
    }
  }
  return [defaults, ...alone, together];
}

/** Each item that a slot takes, made in each way; then all slots changed at once. */
function getChoices(product: Item | Combo): UserSelections[] {
  const defaults = ProductWizardUtils.SetDefaultSelections({ menuObject: product });
  // A slot without a list of options offers just the item already selected in it. With no slots at
  // all the list is empty, and the reduce below then yields the plain defaults as the one case.
  const customizations = [...(defaults.comboSlot ?? [])].flatMap(([slotKey, slot]) =>
    (slot.comboSlot?.options?.map(({ option }) => option) ?? [slot.selectedItem as Item]).flatMap(
      (selectedItem) =>
        getModifierChoices(selectedItem).map((modifiers) => ({ slotKey, selectedItem, modifiers })),
    ),
  );
  return [
    ...customizations.map((each) => withCustomization(defaults, each)),
    customizations.reduce(withCustomization, defaults),
  ];
}

/**
 * Sizes accumulate over all lines, and each full LARGEST_ORDER starts the next batch. Lines of
 * 400,000 characters reach 400,000, 800,000 and 1,200,000, so they land in batches 0, 0 and 1. The
 * line that crosses a limit belongs wholly to the later batch, which relies on lines being far
 * smaller than the limit.
 */
function splitIntoOrders(lines: CartEntry[]) {
  const orders: CartEntry[][] = [];
  let size = 0;
  for (const line of lines) {
    size += JSON.stringify(frontendToBackendCartEntryMap(line)).length;
    const place = Math.floor(size / LARGEST_ORDER);
    orders[place] = [...(orders[place] ?? []), line];
  }
  return orders;
}

const describeLine = ({ _id, children }: CartEntry): string => [_id, ...children.map(describeLine)].join(' ');

test.each([
  ['at breakfast', { hour: 8, storeNumber: '101001', serviceMode: 'TAKEOUT' }, 'sunrise-combo'],
  ['at lunch in a dearer store', { hour: 13, storeNumber: '101004', serviceMode: 'EAT_IN' }, 'club-combo'],
  ['for delivery', { hour: 13, storeNumber: '101001', serviceMode: 'DELIVERY' }, 'club-combo'],
] as const)(
  'the page, the cart and the server agree on every price of the menu %s',
  async (_, { hour, ...where }, sold) => {
    await resetOrdering(servers, { hour });
    const app = await renderWithOrdering({ servers, screens: { [routes.cart]: () => null }, ...where });
    const products = await act(() => loadMenu(app));
    // Without this check an empty menu would pass, because there would be nothing to disagree.
    expect(products.map(({ _id }) => _id)).toEqual(
      expect.arrayContaining([sold, 'latte-large', 'coffee-break']),
    );

    const { pricingFunction, priceForItemOptionModifier, priceForComboSlotSelection } = app.menu;
    const cases = products.flatMap((product) =>
      getChoices(product).map((selections, index) => {
        // Quantities run 1, 2, 3 and round again, so that errors in multiplying show up too.
        const quantity = 1 + (index % 3);
        const line = transformMenuObjectToCartItem(
          product,
          priceForItemOptionModifier,
          pricingFunction,
          priceForComboSlotSelection,
          {
            ...toOrderSelections(selections, product),
            quantity,
          },
        ).mainEntry as CartEntry;
        return { line, onPage: computeProductPrice({ product, quantity, selections, pricingFunction }) };
      }),
    );
    const inCart = new Map<string, number>();
    const onServer = new Map<string | null | undefined, number>();
    let billed = 0;
    await act(async () => app.order.setDeliveryAddress(HOME));
    await app.open(routes.cart);
    // Each batch replaces the cart, so its prices are gathered before the next one is set. The
    // order is read afresh from the app after price() has settled.
    for (const lines of splitIntoOrders(cases.map(({ line }) => line))) {
      await act(async () => app.order.setCartEntries(lines));
      await act(() => app.order.price());
      const { cart } = app.order.serverOrder;
      for (const line of app.order.cartEntries) inCart.set(line.cartId, priceForCartEntry(line));
      for (const line of cart?.cartEntries ?? []) onServer.set(line.lineId, priceForCartEntry(line));
      billed += cart?.subTotalCents ?? 0;
    }

    // A line that the cart or the server dropped has no entry, reads as undefined and so counts as
    // a disagreement.
    const disagreements = cases
      .map(({ line, onPage }) => ({
        line: describeLine(line),
        onPage,
        inCart: inCart.get(line.cartId),
        onServer: onServer.get(line.cartId),
      }))
      .filter(({ onPage, inCart, onServer }) => onPage !== inCart || onPage !== onServer);
    expect(disagreements).toEqual([]);
    // Catches a subtotal that differs from its lines even when each line is right.
    expect(billed).toBe(cases.reduce((total, { onPage }) => total + onPage, 0));
  },
  240_000,
);
