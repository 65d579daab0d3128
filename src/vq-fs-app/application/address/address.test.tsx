/*
 * Tests the address step from its text helpers up to the whole screen. The first tests call pure
 * functions, the middle ones render the search dropdown or the manual form and inspect what
 * `onChange` receives, and the last ones render the full screen against a fake applicant and check
 * the route reached. Requests are answered by handlers registered per table entry, so each test
 * decides what the search finds and when.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { type AddressSearchItem, kycTable } from '../../api/table/customer/kyc';
import type { User } from '../../contexts/userContext';
import { fakeApplicant, montreal, toronto } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { mapProvinceToCode } from '../model/provinces';
import { AddressDropdownInput } from './AddressDropdownInput';
import { AddressInput } from './AddressInput';
import { ResidentialAddressScreen } from './ResidentialAddressScreen';
import { describeGroup, highlightText } from './search/searchResults';

/**
 * A string name must match the whole accessible name, so buttons whose names hold more text are
 * found with a regular expression.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const item = (text: string, isGroup = false): AddressSearchItem => ({
  id: text,
  text,
  description: 'Toronto',
  isGroup,
});

// One test switches to fake timers. Without this, later tests that wait with `findBy` queries
// would inherit them.
afterEach(() => jest.useRealTimers());

// Brackets stand for bold runs. In 'aaaa' the search for 'aa' matches at 0 and then at 2, not at
// 1, because each search resumes where the last match ended. An empty search marks nothing.
test.each([
  ['12 Main St, Mainville', 'main', '12 [Main] St, [Main]ville'],
  ['aaaa', 'aa', '[aa][aa]'],
  ['Main', '', 'Main'],
])('%p searched for %p', (text, search, marked) => {
  expect(
    highlightText(text, search)
      .map((run) => (run.isBold ? `[${run.text}]` : run.text))
      .join(''),
  ).toBe(marked);
});

// Two parts around ' - ' keep the first, a lone count becomes empty, and three parts stay whole
// because the count can't be told apart. Province names match in French, with accents and in
// capitals, while codes and unrecognised spellings come back unchanged.
test('reads what the search service writes', () => {
  expect(['Ottawa - 6 Addresses', '6 Addresses', 'A - B - C'].map(describeGroup)).toEqual([
    'Ottawa',
    '',
    'A - B - C',
  ]);
  expect(['Québec', 'NOUVELLE-ÉCOSSE', 'ON', 'New-Brunswick'].map(mapProvinceToCode)).toEqual([
    'QC',
    'NS',
    'ON',
    'New-Brunswick',
  ]);
});

// Fake timers make the order of answers exact: each search moves the clock 500 ms, which is past
// the 300 ms typing pause, so a request has left before the next text is typed.
test('the search drops a late answer, opens a group, and hands over only a fetched address', async () => {
  jest.useFakeTimers();
  const { answer } = fakeApplicant();
  answer(kycTable.findAddresses, async (_, path) => {
    // The group request carries the search text too, so `groupId` has to be tested before 'king'.
    // The item with the empty text must be filtered out, or the single-radio queries below would
    // find two.
    if (path.includes('groupId')) return { items: [item('4-12 King'), item('')] };
    if (path.includes('king')) return { items: [item('12 King', true)] };
    // The answer to '12 k' takes two seconds and so arrives after the one to '12 king'.
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return { items: [item('12 Keele')] };
  });
  // The first retrieval is refused and the second succeeds. 'Ontario' has to be turned into the
  // code that `toronto` holds for the final comparison to pass.
  answer(kycTable.retrieveAddress, () => ({ ...toronto, province: 'Ontario' })).mockRejectedValueOnce(
    refusal(500),
  );
  const onChange = jest.fn();
  await renderInFs(<AddressDropdownInput placeholder="Address" onChange={onChange} />);
  await press('Address');
  const search = async (text: string) => {
    await fireEvent.changeText(screen.getByLabelText('Enter your address'), text);
    await passTime(500);
  };

  // Four characters are long enough to search, so it is the forbidden '<' that stops this one.
  await search('12 <');
  expect(screen.getByText('Address cannot contain characters !$%^*=<>')).toBeOnTheScreen();
  await search('12 k');
  await search('12 king');
  // Long enough for the slow answer to arrive, which shows that it is dropped and not merely still
  // pending.
  await passTime(3000);
  expect(screen.queryByText('12 Keele')).toBeNull();
  await press(/More/);
  await fireEvent.press(screen.getByRole('radio'));
  expect(screen.getByText(/search isn’t answering/)).toBeOnTheScreen();
  // A failed retrieval leaves no address, so there is nothing to hand over until the result is
  // chosen again.
  expect(screen.getByRole('button', { name: 'Select' })).toBeDisabled();

  await fireEvent.press(screen.getByRole('radio'));
  await press('Select');
  // Comparing the full list of calls also proves that the failed choice handed over nothing.
  expect(onChange.mock.calls).toEqual([[{ data: toronto, isValid: true }]]);
});

// Begins in the US, where the province is typed freely. The trailing space after 'Street' must not
// reach the data.
test('the form splits its first line, and checks the postal code by the country', async () => {
  const onChange = jest.fn();
  await renderInFs(<AddressInput initialAddress={{ city: 'Buffalo', country: 'US' }} onChange={onChange} />);
  await userEvent.type(screen.getByLabelText('Street number and name'), '7 Elm Street ');
  await userEvent.type(screen.getByLabelText('Province or state'), 'NY');
  await userEvent.type(screen.getByLabelText('Postal code'), '14202');
  expect(onChange.mock.lastCall[0]).toMatchObject({
    isValid: true,
    data: { buildingNumber: '7', street: 'Elm Street' },
  });

  await press(/^Country/);
  await fireEvent.press(screen.getByRole('radio', { name: 'Canada' }));
  // Changing the country empties the province, and '14202', accepted for the US, now fails the
  // Canadian check, so the entry becomes invalid without any typing.
  expect(onChange.mock.lastCall[0]).toMatchObject({ isValid: false, data: { province: '' } });
  expect(screen.getByText('Check how this is written.')).toBeOnTheScreen();
});

test('keeps every field that an Android phone fills in at once', async () => {
  const onChange = jest.fn();
  await renderInFs(<AddressInput countries={['CA']} onChange={onChange} />);
  // The outer `act` holds back rendering until all three changes are made. A handler that built
  // its result from the last rendered values would lose the earlier fields.
  await act(async () => {
    await fireEvent.changeText(screen.getByLabelText('Street number and name'), '25 Portland Street');
    await fireEvent.changeText(screen.getByLabelText('Apartment or unit (optional)'), '4');
    await fireEvent.changeText(screen.getByLabelText('Postal code'), 'M5V 2M9');
  });
  expect(screen.getByLabelText('Street number and name')).toHaveDisplayValue('25 Portland Street');
  const data = { buildingNumber: '25', street: 'Portland Street', unitNumber: '4', postalCode: 'M5V 2M9' };
  expect(onChange.mock.lastCall[0]).toMatchObject({ data });
});

// The first comma after the number is dropped whichever side its space is on, later commas stay in
// the street, and a number alone gives an empty street.
test.each([
  ['1488, boul. de l’Assomption', '1488', 'boul. de l’Assomption'],
  ['1488 ,boul. Saint-Laurent, 2e étage', '1488', 'boul. Saint-Laurent, 2e étage'],
  ['1488', '1488', ''],
])('the line %p is a number and a street', async (line, buildingNumber, street) => {
  const onChange = jest.fn();
  await renderInFs(<AddressInput onChange={onChange} />);
  await fireEvent.changeText(screen.getByLabelText('Street number and name'), line);
  expect(onChange.mock.lastCall[0].data).toMatchObject({ buildingNumber, street });
});

// The step continues only if the address and the answer agree: Toronto with false, or Montreal
// with true. A missing answer agrees with neither, so it leads to the mismatch screen.
test.each([
  [toronto, false, 'employmentStatus'],
  [montreal, true, 'employmentStatus'],
  [montreal, false, 'AddressMismatch'],
  [toronto, true, 'AddressMismatch'],
  [toronto, undefined, 'AddressMismatch'],
])('case %#: the address is held against the Quebec answer', async (record, isQuebecUserSelected, route) => {
  fakeApplicant({ record, progress: ['about'] });
  const { currentRoute, events } = await renderInFs(
    { residentialAddress: ResidentialAddressScreen },
    {
      params: { accountType: 'credit', subAccountType: 'SECURED' },
      user: { fsProfileUser: { isQuebecUserSelected } } as User,
    },
  );
  // The stored record is already valid, so the button works without any input.
  await userEvent.press(await screen.findByRole('button', { name: 'Next' }));
  expect(currentRoute()?.name).toBe(route);
  // The event is logged before the Quebec check, so it is expected in the mismatch cases as well.
  expect(events[0].attributes.element_name).toBe('securedcredit_residentialaddress_completed');
});

// In both cases the new address agrees with the Quebec answer, so the mismatch screen stays out of
// the way. What differs is the move into Quebec, which sends an unsecured credit applicant to the
// Quebec step first.
test.each([
  [toronto, false, 'confirmYourInformation'],
  [montreal, true, 'SignupCreditQuebec'],
])(
  'case %#: an address changed after it was confirmed is confirmed again',
  async (moved, isQuebecUserSelected, route) => {
    // The progress already includes the confirmation, yet the applicant has to land on it again.
    const { answer } = fakeApplicant({
      record: { ...toronto, buildingNumber: '99' },
      progress: ['about', 'address', 'employmentStatus', 'credit.financial', 'credit.confirmation'],
    });
    answer(kycTable.findAddresses, () => ({ items: [item('12 King')] }));
    answer(kycTable.retrieveAddress, () => moved);
    const { currentRoute } = await renderInFs(
      { residentialAddress: ResidentialAddressScreen },
      {
        params: { accountType: 'credit', edit: true },
        user: { fsProfileUser: { isQuebecUserSelected } } as User,
      },
    );
    await userEvent.press(await screen.findByRole('button', { name: /^Home address/ }));
    await fireEvent.changeText(screen.getByLabelText('Enter your address'), '12 king');
    // Real timers run here, so `findByRole` also waits out the typing pause.
    await fireEvent.press(await screen.findByRole('radio'));
    await press('Select');
    await press('Save');
    expect(currentRoute()?.name).toBe(route);
  },
);
