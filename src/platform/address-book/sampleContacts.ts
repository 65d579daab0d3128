import type { DeviceContact } from './addressBookTypes';

/** The browser's address book. The miniature bank knows the first seven; the eighth is a member who hides. */
export const sampleContacts: DeviceContact[] = [
  { name: 'Robin Ames', phones: ['416-555-0123'], emails: [] },
  { name: 'Camille Roy', phones: ['+1 (514) 555-0142'], emails: [] },
  { name: 'Priya Nair', phones: ['(647) 555-0181'], emails: ['Priya@example.com'] },
  { name: 'Noor Haddad', phones: [], emails: ['noor@example.com'] },
  { name: 'Theo Marsh', phones: ['1 905 555 0183'], emails: [] },
  { name: 'Mei Chen', phones: ['416.555.0184'], emails: [] },
  { name: 'Owen Pike', phones: ['6135550185'], emails: [] },
  { name: 'Jules Caron', phones: ['438-555-0186'], emails: [] },
  { name: 'Aunt Bea', phones: ['705-555-0190'], emails: [] },
  { name: 'Ravi from work', phones: ['416-555-0191'], emails: ['ravi_k+work@example.com'] },
  { name: 'Voicemail', phones: ['*98'], emails: [] },
];
