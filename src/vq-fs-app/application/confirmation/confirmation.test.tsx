/*
 * Tests the confirmation screen from what the applicant sees to what is sent to the server. Each
 * test calls open with a server record and the address still held in memory, which the screen
 * merges. It then presses a button and checks the recorded requests, the saved progress or the
 * current route. The record decides the path: without a birthday and both names the screen creates
 * a customer, otherwise it sends at most a changed address.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { customerTable } from '../../api/table/customer/customer';
import type { KycApplication } from '../../api/table/customer/kyc';
import { fakeApplicant, montreal, toronto } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import type { ResidentialAddress } from '../model/kycAddress';
import { KycApplicationContext } from '../store/kycApplicationContext';
import { ConfirmYourInformationScreen } from './ConfirmYourInformationScreen';

const name = { firstName: 'Jo', lastName: 'Li' };
/**
 * A complete record, so the screen treats this person as an existing customer. The unit number 4
 * is what the address cases below compare against.
 */
const customer = { ...name, birthday: '1990-05-04', ...toronto, unitNumber: '4' };

/**
 * Renders the screen over a fake server and a fixed store, then hands back the request mocks and
 * the held state for the assertions. The store has a name and date of birth in every test, so only
 * the record and the address vary.
 */
async function open(record: KycApplication, residentialAddress: ResidentialAddress) {
  // Two steps are done beforehand, so whatever the screen records starts at index 2 of
  // held.progress.
  const { held, answer } = fakeApplicant({
    record,
    progress: ['deposit.accountPurpose', 'employmentStatus'],
  });
  const saved = () => ({ ...name, email: '', isQuebecUser: false });
  const requests = {
    post: answer(customerTable.postCustomer, saved),
    patch: answer(customerTable.patchCustomer, saved),
  };
  // The date of birth is a full timestamp here, while the request must carry the date alone.
  const store = { residentialAddress, tellUsAboutYourSelf: { ...name, dob: '1990-05-04T00:00:00.000Z' } };
  const rendered = await renderInFs(
    <KycApplicationContext value={{ store, dispatch: jest.fn() }}>
      <ConfirmYourInformationScreen />
    </KycApplicationContext>,
    { route: 'confirmYourInformation', params: { accountType: 'deposit' } },
  );
  // Waits until the record has loaded and been merged. Without this, the checks that something is
  // absent could pass merely because nothing had been drawn yet.
  await screen.findByText('May 4, 1990');
  return { ...rendered, ...requests, held };
}

const confirm = () => userEvent.press(screen.getByRole('button', { name: 'Confirm' }));

test('creates the customer, and only then records the three steps', async () => {
  // The record holds a name but no birthday, so it doesn't count as a customer and the press leads
  // to a post.
  const { post, held, currentRoute } = await open(name, {
    currentAddress: { ...toronto, unitNumber: '', moveInTimeFrame: 'LESS_THAN_ONE_YEAR' },
    previousAddress: montreal,
  });
  // Only the first post is refused, so the second press below can succeed.
  post.mockRejectedValueOnce(refusal(500));
  await confirm();
  expect(await screen.findByText(/couldn’t save your information/)).toBeOnTheScreen();
  // Still the two steps from open: the refused post stopped the run before any step was recorded.
  expect(held.progress).toHaveLength(2);

  await confirm();
  // The current address is sent without its country, whereas the previous address is expected
  // whole. The strict comparison also proves that the empty unit number and the move-in time are
  // left out of the body.
  const { country: _, ...currentAddress } = toronto;
  expect(post.mock.lastCall?.[0]).toStrictEqual({
    ...name,
    dob: '1990-05-04',
    currentAddress,
    previousAddress: montreal,
    language: 'en',
  });
  // Slicing off the two earlier steps leaves the new ones, and their order is checked too.
  expect(held.progress?.slice(2)).toEqual(['about', 'address', 'deposit.confirmation']);
  expect(currentRoute()?.name).toBe('photoVerificationLegalAgreement');
});

test('a previous address that was taken back is neither shown nor sent', async () => {
  // The store still holds the Montréal address, but the move-in time of over a year makes it
  // irrelevant. The empty record makes this a new customer, so there is a post body to inspect.
  const { post } = await open(
    {},
    { currentAddress: { ...toronto, moveInTimeFrame: 'OVER_ONE_YEAR' }, previousAddress: montreal },
  );
  expect(screen.queryByText(/Montréal/)).toBeNull();
  await confirm();
  // The key itself must be missing, not merely empty.
  expect(post.mock.lastCall?.[0]).not.toHaveProperty('previousAddress');
});

// The record has unit 4. The first case has the same unit, so nothing is sent. The second has no
// unit, which counts as a change and gives one patch.
test.each([
  [{ ...toronto, unitNumber: '4' }, /^4-12 King/, 0],
  [toronto, /^12 King/, 1],
])('case %#: a customer’s address is sent only if it has changed', async (currentAddress, shown, patches) => {
  const { post, patch } = await open(customer, { currentAddress });
  // The pattern is anchored at the start, so in the second case it fails if the old unit is still
  // shown, as in "4-12 King".
  expect(screen.getByText(shown)).toBeOnTheScreen();
  // The name of an existing customer can't be edited here.
  expect(screen.queryByRole('button', { name: 'Edit, Name' })).toBeNull();
  await confirm();
  // An existing customer must never be posted again, whether or not the address changed.
  expect([post.mock.calls.length, patch.mock.calls.length]).toEqual([0, patches]);
});

test('someone who works and lives in Quebec is asked for their employer', async () => {
  // The employment status comes from the server's record and the province from the address in
  // memory. Both are needed for the prompt, and the record names no employer.
  const { currentRoute } = await open({ employmentStatus: 'SELF_EMPLOYED' }, { currentAddress: montreal });
  await userEvent.press(screen.getByText('Add it'));
  expect(currentRoute()).toMatchObject({ name: 'whereDoYouWork', params: { edit: true } });
});
