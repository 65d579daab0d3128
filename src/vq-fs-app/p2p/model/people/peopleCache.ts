import { logFsFailure } from '../../../analytics/logFsFailure';
import { addWipeTask } from '../../../session/wipe';
import { Cache } from '../../../storage/cache';
import type { ContactData } from './contactData';

let endedSessions = 0;
addWipeTask(() => {
  endedSessions += 1;
});

/** Null when the list was never stored. One that can't be read counts as empty. */
export const readPeople = (key: string) => Cache.getData<ContactData[]>(key).catch((): ContactData[] => []);

/** Create the writer before a request starts. It doesn't store anything if the guest has signed out since. */
export function createPeopleWriter(key: string) {
  const endedAtStart = endedSessions;
  return (people: ContactData[]) => {
    if (endedAtStart !== endedSessions) return;
    Cache.storeData(key, people).catch(logFsFailure('A list of people was not stored', 'warn'));
  };
}
