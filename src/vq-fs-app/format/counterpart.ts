/*
 * Works out what to call the other side of a transaction, and whether that text is a handle, a
 * phone number or an e-mail address. Activity and spend rows use their description, put into the
 * guest's language. Other rows take the first party field that has text and sort it by pattern,
 * with a handle as the fallback.
 */
import { getCopy, Language } from '../copy/copy';

export type UserNameType = 'userName' | 'tel' | 'email';
type PartyField = 'sender' | 'receiver';

interface Party {
  alias?: string | null;
  name?: string | null;
}

interface TransactionRow {
  type?: string;
  description?: string | null;
  amount?: { valueCents?: number };
  sender?: Party | null;
  receiver?: Party | null;
  senderId?: string | null;
  receiverId?: string | null;
}

const PHONE_NUMBER = /^\+*\(?\d{1,3}\)?[\d ./-]{8,14}$/;
const EMAIL_ADDRESS =
  /^([^\s<>()[\]\\.,;:@"]+(\.[^\s<>()[\]\\.,;:@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}]|([a-z\d-]+\.)+[a-z]{2,})$/i;

/** What the bank books itself comes under an English name, which a card's last digits may follow. */
export function translateDescription(description: string) {
  // "Debit card 4242" is looked up as "Debit card". Only that part is replaced below, so the
  // digits stay.
  const name = description.replace(/ \d{4}$/, '');
  const english = getCopy(Language.En).bankDescriptions;
  const key = (Object.keys(english) as (keyof typeof english)[]).find((key) => english[key] === name);
  return key ? description.replace(name, getCopy().bankDescriptions[key]) : description;
}

/** The name to show for the other party of a transaction. */
export function getUserNameAndType(
  row: TransactionRow,
  field: PartyField = (row.amount?.valueCents ?? 0) >= 0 ? 'sender' : 'receiver',
): { userName: string; userNameType: UserNameType } {
  if (row.type === 'activity' || row.type === 'spend') {
    return { userName: translateDescription(row.description ?? ''), userNameType: 'userName' };
  }
  // `||` also passes over an empty alias, where `??` would stop at it.
  const name = row[field]?.alias || row[field]?.name || row[`${field}Id`] || '';
  if (PHONE_NUMBER.test(name)) {
    return {
      userName: name.replace(/^\+1/, '').replace(/(\d{3})(\d{3})(\d{4})/, '($1) $2-$3'),
      userNameType: 'tel',
    };
  }
  if (EMAIL_ADDRESS.test(name)) return { userName: name, userNameType: 'email' };
  return { userName: `@${name}`, userNameType: 'userName' };
}
