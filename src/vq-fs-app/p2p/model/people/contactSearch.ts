import { normalizePhoneNumber } from '../../../format/contacts';
import { getAliasType } from './aliasType';
import type { ContactData } from './contactData';
import { createNewUser } from './recipients';

export type NotFoundKind = 'person' | 'email' | 'phone number' | '';

interface SearchResult {
  filteredContact: ContactData[];
  /** At most one: the typed phone number or e-mail address that nobody in the list has. */
  newUserContact: ContactData[];
  /** Undefined if the message of the last search still fits. */
  notFoundString?: NotFoundKind;
  /** What to ask the server for, if anything. */
  lookup?: string;
}

/** Phones type ’ where a name may have ', and the other way round. */
const toSought = (text: string) => text.toLowerCase().replaceAll('’', "'");

/**
 * Returns a function that tells by which field a person matches. It prepares the query once, since there can be
 * thousands of people.
 */
function createMatcher(query: string) {
  // The owner of "annlee@…" mustn't be offered the money that is meant for "lee@…".
  if (getAliasType(query).type === 'email')
    return ({ email }: ContactData) => (email?.toLowerCase() === query ? 'email' : undefined);
  // Numbers are kept as their digits, and user names without the "@" with which they are shown.
  const number = normalizePhoneNumber(query) || query;
  const holds = (field: string | null) => field && toSought(field).includes(query);
  return ({ kelmPayUsername, name, email, tel }: ContactData) => {
    if (tel?.startsWith(number)) return 'phone number';
    if (holds(email)) return 'email';
    return holds(name) || holds(kelmPayUsername && `@${kelmPayUsername}`) ? 'person' : undefined;
  };
}

export function searchPeople(people: ContactData[], text: string): SearchResult {
  const query = toSought(text.trim());
  const { type } = getAliasType(query);
  const kindOfMatch = createMatcher(query);
  const matches = people.filter(kindOfMatch);
  const last = matches.at(-1);
  const result: SearchResult = {
    filteredContact: text ? matches : [],
    newUserContact: [],
    notFoundString: last && kindOfMatch(last),
  };

  if (type === 'alias') return { ...result, lookup: query || undefined };
  if (last) return result;
  return {
    ...result,
    newUserContact: [
      type === 'email' ? createNewUser(query, 'email') : createNewUser(normalizePhoneNumber(query), 'phone'),
    ],
    notFoundString: type === 'email' ? 'email' : 'person',
    lookup: query,
  };
}
