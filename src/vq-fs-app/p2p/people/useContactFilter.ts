/*
 * Combines an immediate search of the people at hand with a delayed lookup of members on the
 * server. Each change of text recomputes the local matches, and a new lookup query restarts the
 * timer. Replies are stored with their query, so results are shown only while they still match the
 * current text.
 */
import { useEffect, useState } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import type { ContactData } from '../model/people/contactData';
import { memberOf } from '../model/people/contactMatching';
import { type NotFoundKind, searchPeople } from '../model/people/contactSearch';
import { lookUpProfiles } from '../model/people/profileLookup';
import { withoutRepeats } from '../model/people/recipients';

const TYPING_PAUSE_MS = 500;

/**
 * One shared array, so that an empty result keeps its identity between renders.
 */
const NOBODY: ContactData[] = [];

/** Searches the guest's people at once, and asks the server for members once the typing pauses. */
export function useContactFilter(people: ContactData[]) {
  const [searchText, setSearchText] = useState('');
  const [notFoundString, setNotFoundString] = useState<NotFoundKind>('');
  const [reply, setReply] = useState<{ query: string; members: ContactData[] }>();
  const { filteredContact, newUserContact, lookup } = searchPeople(people, searchText);

  useEffect(() => {
    if (!lookup) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      // A failed lookup is logged and then treated as a reply without members, which also ends
      // isLookingUp.
      const found = await lookUpProfiles([lookup]).catch(logFsFailure('A search for members failed', 'warn'));
      if (isCurrent) setReply({ query: lookup, members: withoutRepeats((found ?? []).map(memberOf)) });
    }, TYPING_PAUSE_MS);
    // Clearing the timer stops a lookup that hasn't started; isCurrent discards the reply of one
    // that has.
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [lookup]);

  function handleSearch(text: string) {
    setSearchText(text);
    // When the new search gives no kind, the previous one is kept. An empty string does replace
    // it, since `??` skips only null and undefined.
    setNotFoundString(searchPeople(people, text).notFoundString ?? notFoundString);
  }

  // Only shows people found for the current text. Older results could make the guest pay the wrong person.
  const isAnswered = reply !== undefined && reply.query === lookup;
  const suggestedData = isAnswered ? reply.members : NOBODY;
  return {
    handleSearch,
    searchText,
    notFoundString,
    filteredContact,
    suggestedData,
    newUserContact: suggestedData.length > 0 ? NOBODY : newUserContact,
    isLookingUp: lookup !== undefined && !isAnswered,
  };
}
