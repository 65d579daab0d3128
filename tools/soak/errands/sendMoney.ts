import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { centsOf, dollars } from '../../../tests/browser/support/money.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { button, type Errand, enterPassword, tryAgain } from '../errand.ts';

const CENTS = 700;

/** $7 from Robin to Priya. A guest who finds the balance $7 lower takes the money for sent. */
export const sendMoney: Errand = {
  keyRequests: ['/p2p/transfers', '/p2p/transfers', '/p2p/transfers', 'InitiateAuth'],
  length: 9,
  async prepare({ page, backend }) {
    await signIn(page, backend);
    const [robin, priya] = ['robin', 'priya'].map((name) => centsOf(backend, name));
    const amount = page.getByTestId('typed-amount');
    const person = page.getByRole('radio', { name: /@priya/ });
    return {
      entry: '/kelmsfinancial',
      moves: [
        { on: button(page, 'Deny') },
        tryAgain(page),
        ...enterPassword(page),
        { on: button(page, `Send ${dollars(CENTS)}`) },
        { on: amount.filter({ hasNotText: '7' }), act: () => button(page, '7').click() },
        { on: button(page, 'Continue') },
        { on: person, state: '[aria-checked="false"]', act: (row) => row.click() },
        { on: button(page, 'Done') },
        { on: button(page, /Select an amount/) },
        { on: button(page, 'Confirm') },
        { on: button(page, /Select a recipient/) },
        { on: button(page, /KelmPay/), when: (text) => text.includes(dollars(robin)) },
      ],
      showsSuccess: (text) =>
        text.includes(`You sent ${dollars(CENTS)}`) ||
        [1, 2].some((times) => text.includes(dollars(robin - times * CENTS))),
      failure: /unable to process/,
      isBooked: () => centsOf(backend, 'robin') < robin,
      books: () => ({
        'cents sent': [robin - centsOf(backend, 'robin'), CENTS],
        'cents received': [centsOf(backend, 'priya') - priya, CENTS],
      }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
