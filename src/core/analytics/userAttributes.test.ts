/*
 * Checks how new details are merged over stored attributes: what replaces a stored value, what
 * leaves it alone and how names, ages and preferences are derived.
 */
import { subDays, subYears } from 'date-fns';
import type { EventAttributes, UserDetails } from './analyticsContext';
import { mergeUserAttributes } from './userAttributes';

const stored = { $FirstName: 'Ann', 'Email Opt In': 'true', $Age: '29', Plan: 'gold' };
/**
 * The extra day puts the thirtieth birthday in the past, so the age is a full 30 and not 29.
 */
const thirtyYearsAndADayAgo = subDays(subYears(new Date(), 30), 1).toISOString().slice(0, 10);

// Stored values are texts while a computed age is a number, so '29' shows that the old age was
// kept and 30 that a new one was worked out.
test.each<[string, UserDetails, EventAttributes]>([
  ['only a language', { language: 'fr' }, { ...stored, language: 'fr' }],
  ['a withdrawn consent', { promotionalEmails: false }, { 'Email Opt In': false }],
  ['an empty field', { promotionalEmails: null, name: '' }, { 'Email Opt In': 'true', $FirstName: 'Ann' }],
  ['a full name', { name: 'Jean de la Tour' }, { $FirstName: 'Jean', $LastName: 'de la Tour' }],
  ['a first name alone', { name: 'Jean' }, { $FirstName: 'Jean' }],
  ['a date of birth', { dob: thirtyYearsAndADayAgo }, { $Age: 30 }],
  ['an unreadable date of birth', { dob: 'soon' }, { $Age: '29' }],
  [
    'communication preferences',
    { communicationPreferences: [{ id: 'Plan', value: 'weekly News' }] },
    { Plan: 'Weekly News' },
  ],
])('%s over what is stored', (_, details, expected) => {
  // Compares only the attributes named in each case; others in the merged result don't matter.
  expect(mergeUserAttributes(stored, details)).toMatchObject(expected);
});
