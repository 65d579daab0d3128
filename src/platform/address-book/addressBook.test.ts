// biome-ignore lint/correctness/useReactNativePlatformComponents: the test plays Android
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import {
  isAddressBookAvailable,
  offerAddressBookSettings,
  readAddressBook,
  requestAddressBookAccess,
} from './addressBook';

jest.mock('expo-contacts', () => ({
  ContactField: {},
  Contact: {
    // An entry with a null name, a phone without a number, and no `emails` at all.
    getAllDetails: async () => [{ fullName: null, phones: [{ number: '416 555 0123' }, {}] }],
  },
}));

test('entries with missing fields are read as far as they go', async () => {
  // The null name becomes the empty text, `flatMap` drops the phone without a number, and the
  // missing `emails` give an empty list.
  expect(await readAddressBook()).toEqual([{ name: '', phones: ['416 555 0123'], emails: [] }]);
});

test('Android asks with the explanation, unless access has been given', async () => {
  const explanation = {
    title: 'Contacts?',
    message: 'To pay.',
    buttonNegative: 'Deny',
    buttonPositive: 'Allow',
  };
  jest.replaceProperty(Platform, 'OS', 'android');
  // The first call finds no access and has to ask; the second finds it given and mustn't.
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  // Any result but 'granted' counts as a refusal, so the first call gives false.
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again');

  expect([await requestAddressBookAccess(explanation), await requestAddressBookAccess(explanation)]).toEqual([
    false,
    true,
  ]);
  expect(request.mock.calls).toEqual([['android.permission.READ_CONTACTS', explanation]]);
});

test.each([
  ['ios', [['app-settings:']]],
  ['android', []],
] as const)('after a refusal, %s opens %j', async (system, addresses) => {
  jest.replaceProperty(Platform, 'OS', system);
  // `spyOn` can hand back the spy of the row before, so its calls are cleared to keep the iOS
  // address out of Android's count.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);

  // The explanation isn't used on a phone, so an empty one will do.
  expect(await offerAddressBookSettings({} as never)).toBe(false);
  expect(openURL.mock.calls).toEqual(addresses);
});

test('a build without the native module has no address book', async () => {
  expect(await isAddressBookAvailable()).toBe(true);

  // The module has been loaded by now. It must be forgotten, or the next import inside
  // `isAddressBookAvailable` would not run the factory that throws. `doMock` is used because
  // `jest.mock` would be hoisted above the first check.
  jest.resetModules();
  jest.doMock('expo-contacts', () => {
    throw new Error('Cannot find native module');
  });
  expect(await isAddressBookAvailable()).toBe(false);
});
