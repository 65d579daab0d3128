import type { ContactData } from './contactData';

/** The guest's own people under their headings, then the members that the server found. */
export const toSections = (people: ContactData[], suggestions: ContactData[]) => [
  { title: 'On KelmPay', people: people.filter(({ isNewUser }) => !isNewUser) },
  { title: 'Suggestions', people: suggestions },
  { title: 'Invite to KelmPay', people: people.filter(({ isNewUser }) => isNewUser) },
];
