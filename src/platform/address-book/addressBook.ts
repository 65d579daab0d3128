// biome-ignore lint/correctness/useReactNativePlatformComponents: iOS has a stub of it, and only Android calls it
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import type { AccessExplanation, DeviceContact } from './addressBookTypes';

const loadContacts = () => import('expo-contacts');

/** False in a build without the native module. */
export const isAddressBookAvailable = () =>
  loadContacts().then(
    () => true,
    () => false,
  );

async function requestOnAndroid(explanation: AccessExplanation) {
  const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS;
  if (await PermissionsAndroid.check(READ_CONTACTS)) return true;
  return (
    (await PermissionsAndroid.request(READ_CONTACTS, explanation)) === PermissionsAndroid.RESULTS.GRANTED
  );
}

/** Whether the app may read the address book. Asks the guest unless they have already allowed it. */
export async function requestAddressBookAccess(explanation: AccessExplanation) {
  if (Platform.OS === 'android') return requestOnAndroid(explanation);
  const { requestPermissionsAsync } = await loadContacts();
  return (await requestPermissionsAsync()).status === 'granted';
}

/**
 * iOS asks for access only once, so after a refusal this opens the phone's settings. Returns true if access was given
 * at once, which is never the case on a phone.
 */
export async function offerAddressBookSettings(_explanation: AccessExplanation) {
  if (Platform.OS === 'ios') await Linking.openURL('app-settings:');
  return false;
}

export async function readAddressBook(): Promise<DeviceContact[]> {
  const { Contact, ContactField } = await loadContacts();
  const fields = [ContactField.FULL_NAME, ContactField.PHONES, ContactField.EMAILS] as const;
  return (await Contact.getAllDetails(fields)).map(({ fullName, phones, emails }) => ({
    name: fullName ?? '',
    phones: (phones ?? []).flatMap(({ number }) => number ?? []),
    emails: (emails ?? []).flatMap(({ address }) => address ?? []),
  }));
}
