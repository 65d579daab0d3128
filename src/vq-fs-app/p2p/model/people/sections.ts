import { getCopy } from '../../../copy/copy';
import type { ContactData } from './contactData';

/** The guest's own people under their headings, then the members that the server found. */
export const toSections = (people: ContactData[], suggestions: ContactData[]) => [
  { title: getCopy().p2pPeople.members, people: people.filter(({ isNewUser }) => !isNewUser) },
  { title: getCopy().p2pPeople.suggestions, people: suggestions },
  { title: getCopy().p2pPeople.invite, people: people.filter(({ isNewUser }) => isNewUser) },
];
