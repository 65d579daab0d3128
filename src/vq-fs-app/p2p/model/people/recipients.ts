import { getCopy, interpolate } from '../../../copy/copy';
import { formatPhoneNumber } from '../../../format/contacts';
import { getAliasType } from './aliasType';
import type { ContactData } from './contactData';

export const createNewUser = (handle: string, kind: 'phone' | 'email'): ContactData => ({
  id: handle,
  name: handle,
  kelmPayUsername: null,
  email: kind === 'email' ? handle : null,
  tel: kind === 'phone' ? handle : null,
  avatar: null,
  isNewUser: true,
  phoneBookContact: false,
});

/** A phone number with its punctuation; any other handle as it is. */
export const formatHandle = (handle: string) =>
  getAliasType(handle).type === 'phoneNumber' ? formatPhoneNumber(handle) : handle;

export const participantName = (handle: string, isMe: boolean) =>
  isMe ? interpolate(getCopy().p2pSplit.me, { name: formatHandle(handle) }) : formatHandle(handle);

export function getReceiverInfo(contact?: ContactData) {
  if (!contact) return { contactName: '', emailOrPhoneNumber: null };
  const { kelmPayUsername, name, isNewUser, phoneBookContact, email, tel } = contact;
  return {
    contactName: formatHandle(kelmPayUsername === null ? (name ?? '') : `@${kelmPayUsername}`),
    emailOrPhoneNumber: isNewUser && phoneBookContact ? (email ?? formatPhoneNumber(tel ?? '')) : null,
  };
}

/** What addresses a transfer to this person. */
export const getRecipientId = ({ id, isNewUser, phoneBookContact, email, tel }: ContactData) =>
  isNewUser || phoneBookContact ? email || tel || id : id;

export const getSplitParticipantsUser = (participants: ContactData[], profile?: { kelmpayId?: string }) =>
  participants.filter(({ id }) => id !== profile?.kelmpayId);

/** Keeps the first entry of each person. */
export function withoutRepeats(people: ContactData[]) {
  const seen = new Set<string>();
  return people.filter(({ id }) => !seen.has(id) && seen.add(id));
}

/** Sorts in place: the selected people first, the latest of them at the top. */
export function sortSelectedRecipients(list: ContactData[], selected: ContactData[]) {
  const places = new Map(selected.map(({ id }, index) => [id, index]));
  return list.sort((a, b) => (places.get(b.id) ?? -1) - (places.get(a.id) ?? -1));
}
