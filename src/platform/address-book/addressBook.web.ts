/*
 * Plays a phone's address book in the browser. A sheet on the page asks for access, `localStorage`
 * keeps the answer across reloads, and the entries are samples.
 */
import { showStandInSheet } from '../standInSheet.web';
import type { AccessExplanation, DeviceContact } from './addressBookTypes';
import { sampleContacts } from './sampleContacts';

/** Remembered as a phone remembers it. */
const ANSWER_KEY = 'standIn.addressBookAccess';

/**
 * Only the positive button grants access; any other answer is stored as a refusal.
 */
async function ask({ title, message, buttonNegative, buttonPositive }: AccessExplanation) {
  const isGranted =
    (await showStandInSheet(title, [message], [buttonPositive, buttonNegative])) === buttonPositive;
  localStorage.setItem(ANSWER_KEY, String(isGranted));
  return isGranted;
}

export const isAddressBookAvailable = async () => true;

/**
 * A stored refusal is the text 'false', which isn't empty, so it is returned without asking again.
 * Only a missing answer opens the sheet.
 */
export async function requestAddressBookAccess(explanation: AccessExplanation) {
  const answer = localStorage.getItem(ANSWER_KEY);
  return answer ? answer === 'true' : ask(explanation);
}

/** A page has no settings to open, so it asks again. */
export const offerAddressBookSettings = ask;

export const readAddressBook = async (): Promise<DeviceContact[]> => sampleContacts;
