/*
 * Checks which currency format an amount gets inside the wrapper, depending on the postcode of the
 * order's store.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { Currency } from '@/ui/money/Currency';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import { InOrderCurrency } from './InOrderCurrency';

// The amount is 714 cents in each case. Only the US postcode changes the format; an empty postcode
// and a missing address both keep the plain dollar sign.
it.each([
  ['in Buffalo', { zip: '14202' }, 'US$7.14'],
  ['at home', { zip: 'M5V 1M6' }, '$7.14'],
  ['nobody knows where', { zip: '' }, '$7.14'],
  ['that has no address any more', undefined, '$7.14'],
])('writes the amounts of an order %s as they were charged', async (_, storeAddress, text) => {
  await renderWithProviders(
    <UIProvider>
      <InOrderCurrency order={{ cart: { storeAddress } }}>
        <Currency amount={714} />
      </InOrderCurrency>
    </UIProvider>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});
