/*
 * Requests $7 from Theo through the keypad, the list of recipients and a sheet that asks for
 * confirmation. The moves may come round again after a password or a restart, so `hasConfirmed`
 * remembers whether the latest visit got as far as confirming. The backend's transfers are
 * compared with those from before the errand, which shows whether exactly one open request was
 * made.
 */
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { transfersOf } from '../../../backend/financial/p2p/transfers.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button, byId } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

const ENTRY = '/kelmsfinancial/kelmpay/request';

const isAsked = says(/^You asked /m);
const isAtHome = says('My accounts');

/** Robin asks Theo for $7. */
export const askForMoney: Errand = {
  keyRequests: ['/p2p/requests', '/p2p/requests', '/p2p/requests', 'InitiateAuth'],
  length: 9,
  async prepare({ page, backend }) {
    await signIn(page, backend);
    // Transfers are told apart by identity, so an earlier one stays excluded even if its state
    // changes meanwhile.
    const earlier = new Set(transfersOf(backend.world));
    const asked = () => transfersOf(backend.world).filter((transfer) => !earlier.has(transfer));
    let hasConfirmed = false;
    // A double press on the page's own button may also hit the one of the sheet.
    const confirm = (name: string | RegExp) => ({
      on: button(name),
      // Both buttons that confirm set this, whichever of them takes the press.
      after: () => {
        hasConfirmed = true;
      },
    });
    return {
      entry: ENTRY,
      moves: [
        { on: button('Deny') },
        TRY_AGAIN,
        ...ENTER_PASSWORD.map((move) => ({
          ...move,
          // After a password the app may show the accounts without any request having been sent.
          // Seeing them counts as success only after a new confirmation.
          after: () => {
            hasConfirmed = false;
          },
        })),
        confirm(/^Request \$/),
        {
          on: button(/^7$/),
          // The key is pressed only while the amount is still zero, `$0` or `0 $`. Pressed again
          // at $7, it would make $77.
          when: (text) => /^(\$0|0\s\$)$/m.test(text),
          // An `act` is never done twice, whereas a plain press might be and would type two
          // digits.
          act: (key) => key.click({ timeout: 3000 }),
        },
        { on: button('Continue') },
        {
          on: { selector: '[role="radio"][aria-checked="false"]', name: /@theo/ },
          // The selector finds the row only while it is unchecked, so a chosen Theo isn't pressed
          // again.
          act: (row) => row.click({ timeout: 3000 }),
        },
        { on: button('Done') },
        { on: button(/Select an amount/) },
        confirm('Confirm'),
        { on: button(/Select a recipient/) },
        // A start without a connection has forgotten the link.
        { on: byId('fs-home'), act: () => page.goto(ENTRY) },
      ],
      // The page for asking closes only after a success, whose message is gone soon.
      showsSuccess: (text) => isAsked(text) || (hasConfirmed && isAtHome(text)),
      failure: orInFrench(/unable to process/),
      isBooked: () => asked().length > 0,
      // The whole list is compared, so a request sent twice shows up as a second entry.
      books: () => ({
        requests: [asked().map(({ kind, cents, state }) => [kind, cents, state]), [['Request', 700, 'open']]],
      }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
