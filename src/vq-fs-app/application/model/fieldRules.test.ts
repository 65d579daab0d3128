import { getCopy } from '../../copy/copy';
import { toronto } from '../../testing/applicant';
import {
  isAddressDataValid,
  validateAddress,
  validateAddressIsValid,
  validateAddressLine1,
  validateDOBDate,
  validateMonth,
  validateName,
  validatePostalCode,
  validateProvince,
  validateSin,
  validateYear,
} from './fieldRules';

const { validation, addressInput } = getCopy();

test.each([
  ['A', '', validation.characterMinCountError],
  ["Zoë O'Neil-Lévesque", '', undefined],
  ['1a', '', validation.nameTextError],
  ['Ann  Lee', '', validation.nameTextError],
  ['Ann-', '', validation.nameTextError],
  ['Łukasz', '', validation.nameTextError],
  // A pattern that backtracks would never come back from this one.
  [`${'a'.repeat(55)}1`, '', validation.nameTextError],
  ['a'.repeat(30), 'b'.repeat(30), undefined],
  ['a'.repeat(30), 'b'.repeat(31), validation.characterMaximumCountError],
])('the name %p beside %p', (name, companion, error) => {
  expect(validateName(name, companion).validationError).toBe(error);
});

test('a date of birth must exist', () => {
  expect(
    ['1', '01', '12', '0', '13', '1a', ' 1', ''].filter((month) => validateMonth(month).isValid),
  ).toEqual(['1', '01', '12']);

  const exists = (day: string, month: string, year: string) => validateDOBDate(day, month, year).isValid;
  expect([
    exists('29', '2', '2000'),
    exists('29', '2', '2001'),
    exists('31', '4', '2000'),
    exists('', '4', '2000'),
  ]).toEqual([true, false, false, false]);
});

test.each([
  ['2008-6-15', '2026-6-15', true],
  ['2008-6-16', '2026-6-15', false],
  ['1900-6-1', '2026-6-15', true],
  ['1899-6-1', '2026-6-15', false],
  ['2010-3-1', '2028-2-29', false],
  ['2010-3-1', '2028-3-1', true],
  ['2008-2-29', '2026-2-28', false],
  ['2008-2-29', '2026-3-1', true],
])('who was born on %s is an adult on %s: %s', (birthday, today, isAdult) => {
  const [year, month, day] = birthday.split('-');
  const [thisYear, thisMonth, date] = today.split('-').map(Number);
  expect(validateYear(year, day, month, new Date(thisYear, thisMonth - 1, date, 9)).isValid).toBe(isAdult);
});

test.each([
  ['a12', '', true],
  ['1234', '1234', true],
  ['12345', '123-45', true],
  ['123-45678', '123-456-78', true],
  ['123456789', '123-456-789', true],
  ['123-456-78', '123-456-78', false],
  ['123-456-7890', '123-456-789', true],
  ['1234567890', '1234567890', false],
])('the SIN typed as %p', (typed, value, isValid) => {
  expect(validateSin(typed)).toMatchObject({ value, isValid });
});

test.each([
  ['', addressInput.requiredFieldError],
  ['123', addressInput.invalidFormatError],
  ['123  Main', addressInput.invalidFormatError],
  ['123 Main!', addressInput.invalidFormatError],
  [', Main Street', addressInput.invalidFormatError],
  ['PO Box 12', addressInput.POboxesError],
  ['123 Main', undefined],
  ['123,Main', undefined],
])('the street line %p', (line, error) => {
  expect(validateAddressLine1(line).validationError).toBe(error);
});

test.each([
  ['M5V 2M9', 'CA', true],
  ['m5v2m9', 'CA', true],
  ['D5V 2M9', 'CA', false],
  ['M5V  2M9', 'CA', false],
  ['14202', 'US', true],
  ['14', 'US', false],
])('the postal code %p in %s', (code, country, isValid) => {
  expect(validatePostalCode(code, country).isValid).toBe(isValid);
});

test('an address must be whole and free of forbidden characters', () => {
  const home = {
    buildingNumber: '1',
    street: 'Main',
    city: 'Ottawa',
    province: 'ON',
    postalCode: 'K1N 7A1',
    country: 'CA',
  };
  const variants = [home, { ...home, country: '' }, { ...home, unitNumber: '<4>' }, undefined];
  expect(variants.map(isAddressDataValid)).toEqual([true, false, false, false]);
  expect(validateProvince('O<').validationError).toBe('Province cannot contain characters !$%^*=<>');
});

test.each([
  [{}, true, true],
  [{ city: undefined }, false, true],
  [{ city: '' }, false, false],
])('an address with %p is whole: %s, and has no emptied field: %s', (change, isWhole, isValid) => {
  const address = { ...toronto, ...change };
  expect([validateAddress(address), validateAddressIsValid(address)]).toEqual([isWhole, isValid]);
});
