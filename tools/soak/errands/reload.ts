/*
 * Tops up a stored-value card, starting from one of two pages picked at random. The guest goes by
 * the balance on the screen, and the books by the one in the wallet on the server.
 */
import { startWithStore } from '../../../tests/browser/support/chosenStore.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { type Errand, TRY_AGAIN } from '../errand.ts';
import { byId } from '../screen.ts';
import { orInFrench } from '../words.ts';

/** $10 onto a KelmCard that holds $25, from the account's page or the scan tab. */
export const reload: Errand = {
  keyRequests: ['PrepaidsReload', 'PrepaidsReload', 'PrepaidsReload', 'UserAccounts'],
  length: 2,
  async prepare({ page, backend, random }) {
    await startWithStore(page);
    const { wallet } = await signIn(page, backend);
    const [kelmCard] = wallet.kelmCards;
    // Matches $35.00 and 35,00 $, and so on in steps of ten up to 95. The starting $25.00 doesn't
    // match, while the $45.00 after two reloads does.
    const showsSuccess = (text: string) => /\$\s*[3-9]5\s*\.?\s*00|[3-9]5\s*,?\s*00\s*\$/.test(text);
    return {
      entry: random.pick(['/account/kelm-card', '/scan']),
      moves: [
        TRY_AGAIN,
        { on: byId('tab-Kelm_Card', '[aria-selected="false"]') },
        { on: byId('reload-kelm-card') },
        { on: byId('scan-reload-kelm-card') },
      ],
      showsSuccess,
      failure: orInFrench(/couldn’t reload your KelmCard|haven’t been charged/),
      isBooked: () => kelmCard.balance > 2500,
      // Exact, unlike isBooked, which takes any balance above 2500: a second reload would give
      // 4500 against 3500.
      books: () => ({ KelmCard: [kelmCard.balance, 3500] }),
      secrets: [kelmCard.number],
    };
  },
};
