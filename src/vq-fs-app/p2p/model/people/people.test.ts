/*
 * Checks how people to pay are recognised, looked up, searched, ordered and loaded. The address
 * book and the API are replaced by fakes, while the loading cases run through the real lists and
 * what they keep in `deviceStore`. That store outlives a single test, so it is cleared before each
 * loading case.
 */
import { createHash } from 'node:crypto';
import { readAddressBook } from '@/platform/address-book/addressBook';
import { deviceStore } from '@/platform/storage/deviceStore';
import { p2pTable } from '../../../api/table/banking/p2p';
import { forgetGuest } from '../../../session/forgetGuest';
import { fakeApi } from '../../../testing/fakeApi';
import { member, profileOf } from '../../../testing/p2pFixtures';
import { getAliasType } from './aliasType';
import { searchPeople } from './contactSearch';
import { getPeople, requestPermissionsAsync } from './peopleLists';
import { createPostProfilePayload } from './profileLookup';
import { createNewUser, getReceiverInfo, getRecipientId, sortSelectedRecipients } from './recipients';

// `readAddressBook` has no answer until `serve` gives it one. The request for access rejects,
// which the last test relies on.
jest.mock('@/platform/address-book/addressBook', () => ({
  isAddressBookAvailable: async () => true,
  readAddressBook: jest.fn(),
  requestAddressBookAccess: () => Promise.reject(new Error('No native module')),
}));

/**
 * Taken from Node's own hashing, so the expected digests don't come from the library that the
 * lookup uses.
 */
const md5 = (text: string) => createHash('md5').update(text).digest('hex');

// Ten digits make a phone number, also with +1 before them, punctuation, or the invisible
// direction marks and non-breaking hyphen of a copied contact. Nine digits, or letters before the
// ten, leave an alias.
test.each([
  ['+1 (416) 555-0123', 'phoneNumber'],
  // As an iPhone copies it from a contact.
  ['\u202d+1 (416) 555\u20110123\u202c', 'phoneNumber'],
  ['416555012', 'alias'],
  ['bob4165550123', 'alias'],
  ['4165550123@example.com', 'email'],
  ['ravi_k+work@example.photography', 'email'],
  ['@bob', 'alias'],
])('%s is a handle of the kind %s', (handle, type) => {
  expect(getAliasType(handle)).toEqual({ type });
});

// The digest of a number covers +1 and its ten digits, while `referenceId` leaves out the +1. An
// address is hashed with its capitals here, so whoever wants it lower-cased must do that before
// building the payload.
test('phone numbers and addresses are looked up by digest, an alias as it is', () => {
  expect(createPostProfilePayload(['+1 416 555 0123', 'Bob@example.com', 'bob'])).toEqual([
    { phone: [md5('+14165550123')], referenceId: '4165550123' },
    { email: [md5('Bob@example.com')], referenceId: 'Bob@example.com' },
    { alias: 'bob', referenceId: 'bob' },
  ]);
});

const fromBook = { ...createNewUser('7055550190', 'phone'), name: 'Bea', phoneBookContact: true };

// The second value is filled only for a new user from the address book, with the email before the
// phone number. The address of a transfer keeps the bare digits, while the name and the second
// value show them with punctuation.
test.each([
  [member('sam', { tel: '4165550123' }), '@sam', null, 'id-sam'],
  [createNewUser('7055550190', 'phone'), '(705) 555-0190', null, '7055550190'],
  [fromBook, 'Bea', '(705) 555-0190', '7055550190'],
  [{ ...fromBook, email: 'bea@example.com' }, 'Bea', 'bea@example.com', 'bea@example.com'],
])('a recipient is named and addressed (%#)', (contact, contactName, emailOrPhoneNumber, address) => {
  expect([getReceiverInfo(contact), getRecipientId(contact)]).toEqual([
    { contactName, emailOrPhoneNumber },
    address,
  ]);
});

// By place in the selection b has 1, a has 0, and the others count as -1. The sort is stable, so c
// stays ahead of d as in the list.
test('the selected come first, the latest at the top', () => {
  const [a, b, c, d] = [...'abcd'].map((alias) => member(alias));
  expect(sortSelectedRecipients([c, a, d, b], [a, b])).toEqual([b, a, c, d]);
});

// The typed address is the end of Ann's, so a match on part of the text would offer Ann for an
// address that isn't hers. Her full address finds her whatever its capitals.
test('a complete address is offered to its owner only', () => {
  const ann = member('ann', { email: 'annlee@example.com' });
  expect(searchPeople([ann], 'lee@example.com')).toMatchObject({
    filteredContact: [],
    newUserContact: [{ email: 'lee@example.com' }],
  });
  expect(searchPeople([ann], 'AnnLee@example.com').filteredContact).toEqual([ann]);
});

test('an apostrophe may be typed or curly', () => {
  const people = ["Ann O'Neil", 'Bob O’Neil'].map((name) => ({ ...member('kim'), name }));
  for (const text of ["o'neil", 'O’Neil']) expect(searchPeople(people, text).filteredContact).toEqual(people);
});

// The columns after the text are the members found, the ids to invite, `notFoundString` and
// `lookup`. A complete number that finds a member leaves no lookup, but the partial "(416) 55"
// keeps one although it finds Ann too.
test.each([
  ['SMI', ['id-ann', 'id-bob'], [], 'person', 'smi'],
  ['(416) 555-0123', ['id-ann'], [], 'phone number', undefined],
  ['1 705 555 0190', [], ['7055550190'], 'person', '1 705 555 0190'],
  ['New@example.com', [], ['new@example.com'], 'email', 'new@example.com'],
  ['@bo', ['id-bob'], [], 'person', '@bo'],
  ['(416) 55', ['id-ann'], [], 'phone number', '(416) 55'],
])('a search for "%s" finds members, else whom to invite', (text, matches, invited, kind, lookup) => {
  const found = searchPeople([member('ann', { tel: '4165550123' }), member('bob')], text);
  const ids = [found.filteredContact, found.newUserContact].map((people) => people.map(({ id }) => id));
  expect([...ids, found.notFoundString, found.lookup]).toEqual([matches, invited, kind, lookup]);
});

describe('the people to pay', () => {
  // Bobby is recognised by his address alone, since the fake ignores phone digests. Abroad has no
  // usable number or address and must not reach the lookup. The returned mock lets a test read
  // what was sent.
  function serve() {
    jest.mocked(readAddressBook).mockResolvedValue([
      { name: 'Bea', phones: ['705-555-0190'], emails: [] },
      { name: 'Bobby', phones: ['+1 416 555 0123'], emails: [' Bob_S@Example.com'] },
      { name: 'Abroad', phones: ['+44 20 7946 0958 1'], emails: ['no address'] },
    ]);
    const answer = fakeApi();
    answer(p2pTable.getRecentTransactors, () => ({ kelmpayIds: ['id-bob', 'id-ann'] }));
    answer(p2pTable.getUsersProfileById, () => [profileOf('bob'), profileOf('ann')]);
    return answer(p2pTable.postProfiles, (entries) =>
      entries
        .filter(({ email }) => email?.[0] === md5('bob_s@example.com'))
        .map(({ referenceId }) => ({ ...profileOf('bob'), referenceId })),
    );
  }

  // A list left by an earlier test would be read from the device, and the calls under test would
  // not happen.
  beforeEach(() => deviceStore.clear());

  // Bob is both a recent person and in the address book, yet appears once. The lookup carries
  // positions 0 to 2 in place of handles, and the address is trimmed and lower-cased before it is
  // hashed.
  test('each is offered once, and nothing of the address book leaves in clear', async () => {
    const lookup = serve();
    const people = await getPeople('id-me', true);
    expect(people.map(({ id, isNewUser }) => [id, isNewUser])).toEqual([
      ['id-ann', false],
      ['id-bob', false],
      ['7055550190', true],
    ]);
    expect(lookup.mock.calls[0][0]).toEqual([
      { phone: [md5('+17055550190')], referenceId: '0' },
      { phone: [md5('+14165550123')], referenceId: '1' },
      { email: [md5('bob_s@example.com')], referenceId: '2' },
    ]);
  });

  test('the match is kept on the device, and offered only with access', async () => {
    const lookup = serve();
    await getPeople('id-me', true);
    expect(await getPeople('id-me', true)).toHaveLength(3);
    expect(await getPeople('id-me', false)).toHaveLength(2);
    expect(lookup).toHaveBeenCalledTimes(1);
  });

  // The sign-out happens inside the lookup, after the recent people were handed to the store and
  // before the address book's people are. The first must be wiped and the second not written.
  test('nothing stays after a sign-out, also of a load that was under way', async () => {
    serve().mockImplementation(() => forgetGuest().then(() => []));
    await getPeople('id-me', true);
    expect(await deviceStore.getAllKeys()).toEqual([]);
  });
});

test('an address book that can’t be asked for counts as refused', async () => {
  expect(await requestPermissionsAsync()).toBe(false);
});
