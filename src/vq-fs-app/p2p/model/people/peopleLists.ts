/*
 * Loads the people a guest can pay: those of recent transfers, and those of the address book
 * matched with members. `getPeople` prefers the lists on the device and loads one that was never
 * stored, while `refreshPeople` loads again in the background and leaves the result for the next
 * read. Both loaders create their writer before the first wait, so a sign-out in between discards
 * the result.
 */
import {
  isAddressBookAvailable,
  offerAddressBookSettings,
  readAddressBook,
  requestAddressBookAccess,
} from '@/platform/address-book/addressBook';
import { logFsFailure } from '../../../analytics/logFsFailure';
import { accepted } from '../../../api/answers';
import { getRecentTransactors, getUsersProfileById } from '../../../api/banking/p2p';
import { getCopy } from '../../../copy/copy';
import { AsyncDataKeys } from '../../../storage/cache';
import {
  contactDataComparator,
  matchContacts,
  normalizeDeviceContacts,
  searchProfiles,
  transformRecentTransactor,
} from './contactMatching';
import { createPeopleWriter, readPeople } from './peopleCache';
import { withoutRepeats } from './recipients';

function takeAsRefusal(error: unknown) {
  logFsFailure('Access to the address book could not be asked for', 'warn')(error);
  return false;
}

export const requestPermissionsAsync = () =>
  requestAddressBookAccess(getCopy().p2pPeople.permission).catch(takeAsRefusal);

export const offerPermissionSettings = () =>
  offerAddressBookSettings(getCopy().p2pPeople.permission).catch(takeAsRefusal);

/**
 * The guest's id is part of both keys, so two guests on one device don't get each other's lists.
 */
const recentKeyOf = (kelmpayId: string) => AsyncDataKeys.userProfile + kelmpayId;
const addressBookKeyOf = (kelmpayId: string) => AsyncDataKeys.AllTransactionUser + kelmpayId;

async function loadRecentPeople(kelmpayId: string) {
  const store = createPeopleWriter(recentKeyOf(kelmpayId));
  const { kelmpayIds } = await getRecentTransactors();
  // Returns before storing, so while no list is on the device the next `getPeople` asks the server
  // again.
  if (kelmpayIds.length === 0) return [];
  const profiles = await accepted(getUsersProfileById(kelmpayIds.join(',')));
  const people = transformRecentTransactor(profiles).sort(contactDataComparator);
  store(people);
  return people;
}

async function loadAddressBookPeople(kelmpayId: string) {
  const store = createPeopleWriter(addressBookKeyOf(kelmpayId));
  const contacts = normalizeDeviceContacts(await readAddressBook());
  const people = matchContacts(await searchProfiles(contacts), contacts).sort(contactDataComparator);
  store(people);
  return people;
}

/** The recent people, then those of the address book; from the device where it has them. */
export async function getPeople(kelmpayId: string | undefined, hasAccess: boolean) {
  if (!kelmpayId || !(await isAddressBookAvailable())) return [];
  // Only null leads to a load. A stored list that is empty, or can't be read, is taken as the
  // answer.
  const recent = (await readPeople(recentKeyOf(kelmpayId))) ?? (await loadRecentPeople(kelmpayId));
  if (!hasAccess) return recent;

  const known = (await readPeople(addressBookKeyOf(kelmpayId))) ?? (await loadAddressBookPeople(kelmpayId));
  // For someone in both lists the entry from the address book is used, since it also has the phone number.
  const knownById = new Map(known.map((person) => [person.id, person]));
  // With recent [Ann, Bob] and known [Bob, Bea] this gives Ann, Bob, Bob, Bea before the repeats
  // go. Bob keeps his recent place but has the address book's entry.
  return withoutRepeats([...recent.map((person) => knownById.get(person.id) ?? person), ...known]);
}

/** In the background. The address book is read again only if it has been read before. */
export function refreshPeople(kelmpayId: string | undefined) {
  if (!kelmpayId) return;
  loadRecentPeople(kelmpayId).catch(logFsFailure('The recent people were not refreshed'));
  // An empty array is truthy, so a list stored as empty is refreshed too; null ends the chain.
  readPeople(addressBookKeyOf(kelmpayId))
    .then((known) => known && loadAddressBookPeople(kelmpayId))
    .catch(logFsFailure('The people of the address book were not refreshed'));
}
