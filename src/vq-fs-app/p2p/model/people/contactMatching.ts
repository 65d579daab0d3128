import type { DeviceContact } from '@/platform/address-book/addressBookTypes';
import type { FoundProfile, P2PProfile } from '../../../api/table/banking/p2p';
import { normalizePhoneNumber } from '../../../format/contacts';
import { getAliasType } from './aliasType';
import { isCanadianNumber } from './areaCodes';
import type { ContactData } from './contactData';
import { lookUpProfiles } from './profileLookup';
import { withoutRepeats } from './recipients';

const HANDLES_PER_LOOKUP = 200;

export const memberOf = ({ kelmpayId, name, alias, photoUrl }: P2PProfile): ContactData => ({
  id: kelmpayId,
  name: name ?? null,
  kelmPayUsername: alias ?? null,
  email: null,
  tel: null,
  avatar: photoUrl ?? null,
  isNewUser: false,
  phoneBookContact: false,
});

export const transformRecentTransactor = (profiles: P2PProfile[]) => profiles.map(memberOf);

/**
 * Drops everything that isn't clearly a phone number or an e-mail address, because only those are hashed before they
 * are sent.
 */
export const normalizeDeviceContacts = (contacts: DeviceContact[]): DeviceContact[] =>
  contacts
    .map(({ name, phones, emails }) => ({
      name: name.trim(),
      phones: phones.filter((phone) => getAliasType(phone).type === 'phoneNumber').map(normalizePhoneNumber),
      emails: emails
        .map((email) => email.trim().toLowerCase())
        .filter((email) => getAliasType(email).type === 'email'),
    }))
    .filter(({ phones, emails }) => phones.length + emails.length > 0);

const handlesOf = ({ phones, emails }: DeviceContact) => [...phones, ...emails];

/** Looks the handles up in batches, since hashing a large address book at once would block the screen. */
export async function searchProfiles(contacts: DeviceContact[]) {
  const handles = [...new Set(contacts.flatMap(handlesOf))];
  const profiles: FoundProfile[] = [];
  for (let start = 0; start < handles.length; start += HANDLES_PER_LOOKUP) {
    profiles.push(...(await lookUpProfiles(handles.slice(start, start + HANDLES_PER_LOOKUP))));
  }
  return profiles;
}

function toInvite({ name, phones, emails }: DeviceContact): ContactData[] {
  const email = emails.at(0) ?? null;
  const tel = phones.find(isCanadianNumber) ?? null;
  const id = email ?? tel;
  if (!id) return [];
  return [
    {
      id,
      name: name || id,
      kelmPayUsername: null,
      email,
      tel,
      avatar: null,
      isNewUser: true,
      phoneBookContact: true,
    },
  ];
}

/**
 * Splits the address book into members and people to invite. A contact with the handles of two members becomes two
 * people.
 */
export function matchContacts(profiles: FoundProfile[], contacts: DeviceContact[]) {
  const profileByHandle = new Map(profiles.map((profile) => [profile.referenceId, profile]));
  const people = contacts.flatMap((contact) => {
    const members = handlesOf(contact).flatMap((handle): ContactData[] => {
      const profile = profileByHandle.get(handle);
      if (!profile) return [];
      const member = memberOf(profile);
      const isPhone = contact.phones.includes(handle);
      return [{ ...member, name: contact.name || member.name, [isPhone ? 'tel' : 'email']: handle }];
    });
    return members.length > 0 ? members : toInvite(contact);
  });
  return withoutRepeats(people);
}

/** One for all comparisons: `localeCompare` would look the rules up for each. */
const collator = new Intl.Collator();

const sortingNameOf = ({ name, kelmPayUsername }: ContactData) =>
  (name ?? kelmPayUsername ?? '').toLowerCase();

/** Members before people to invite, each by name. */
export const contactDataComparator = (a: ContactData, b: ContactData) =>
  Number(a.isNewUser) - Number(b.isNewUser) || collator.compare(sortingNameOf(a), sortingNameOf(b));
