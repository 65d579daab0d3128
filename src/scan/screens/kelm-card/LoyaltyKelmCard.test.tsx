/*
 * Opens the scan tab and the account's KelmCard screen for a guest in the United States, and
 * checks that both write the balance in Canadian dollars.
 */
import { screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { IntlContext, useLocale } from '@/core/locale/intlContext';
import { ROUTES } from '@/core/navigation/routes';
import { KelmCard } from '@/payments/screens/kelm-card/KelmCard';
import { LoyaltyKelmCard } from './LoyaltyKelmCard';

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

/**
 * Keeps the surrounding locale value and replaces only region and locale. In en-US, Canadian
 * dollars are written CA$, which sets them apart from the guest's own $.
 */
const InTheUnitedStates = ({ children }: PropsWithChildren) => (
  <IntlContext value={{ ...useLocale(), region: 'US', locale: 'en-US' }}>{children}</IntlContext>
);

it('shows the balance in the card’s own currency, wherever the guest is', async () => {
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    screens: { [ROUTES.SCAN]: LoyaltyKelmCard, [ROUTES.ACCOUNT.KELM_CARD]: KelmCard },
    Around: InTheUnitedStates,
  });
  await app.open(ROUTES.SCAN);
  expect(await screen.findByTestId('balance')).toHaveTextContent('CA$25.00');
  await app.open(ROUTES.ACCOUNT.KELM_CARD);
  // This screen gives the balance as the name of an image, so it is found by role.
  expect(await screen.findByRole('img', { name: 'CA$25.00' })).toBeVisible();
});
