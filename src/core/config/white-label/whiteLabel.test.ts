/*
 * Checks the build settings and the brand, country, cloud region, locale and platform tables
 * through their public functions. The cases that concern the build swap `process.env` for a plain
 * object holding just the variables they need, and a hook puts the real one back. The remaining
 * cases are pure lookups that need no setup.
 */
import { format } from 'date-fns/format';
import { setISODay } from 'date-fns/setISODay';
import { isDefaultCountryForBrand, isRegionSupportedForBrand } from './brands';
import {
  createConfigurationLoader,
  demandEnv,
  getEnvBrand,
  getEnvStage,
  isTestEnv,
} from './buildEnvironment';
import { AwsRegions, getAwsRegionByCountryCode, getAwsRegionsByCountryCode } from './cloudRegions';
import { convertCountryStringToIsoCountryCode2Char } from './countries';
import { LOCALES } from './locales';
import { isPaymentRequired } from './orderingPlatforms';
import { IsoWeekday } from './vocabulary';

/**
 * Keeps the reference, since tests replace the whole object and don't edit this one.
 */
const buildVariables = process.env;
afterEach(() => {
  process.env = buildVariables;
});

// An empty STAGE counts as missing, so the second row falls through to NODE_ENV. The sandbox rows
// show that the name is lower-cased before it is matched or returned.
test.each([
  [{ STAGE: 'PROD' }, false, 'prod'],
  [{ STAGE: '', NODE_ENV: 'test' }, false, 'test'],
  [{ STAGE: 'Sandbox-Ada' }, false, 'localdev'],
  [{ STAGE: 'Sandbox-Ada' }, true, 'sandbox-ada'],
])('%j with sandboxes kept: %s is the stage %s', (variables, preserveSandboxes, stage) => {
  process.env = variables as NodeJS.ProcessEnv;
  expect(getEnvStage({ preserveSandboxes })).toBe(stage);
});

test('a build stops on what it does not know, except for missing variables in debug mode', () => {
  // The messages quote the text after its case was changed: 'abc' is reported as 'ABC'.
  process.env = { STAGE: 'moon', BRAND: 'abc' } as unknown as NodeJS.ProcessEnv;
  expect(() => getEnvStage()).toThrow('moon');
  expect(() => getEnvBrand()).toThrow('ABC');
  expect(() => demandEnv('NONE')).toThrow('Environment variable NONE is required.');

  // Set on the replacement object, so debug mode ends when the real environment returns.
  process.env.ORX_DEBUG = '1';
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(demandEnv('NONE')).toBeUndefined();
  expect(warn).toHaveBeenCalledWith('DEBUG MODE. Ignoring missing env var "NONE"');
});

// One row for each accepted form: a two-letter code with spaces, a three-letter code, a name, and
// a text that matches none.
test.each([
  [' ca ', 'CA'],
  ['che', 'CH'],
  ['United Kingdom', 'GB'],
  ['Atlantis', undefined],
])('the country %j has the code %s', (text, code) => {
  expect(convertCountryStringToIsoCountryCode2Char(text)).toBe(code);
});

// Pins the numbers, so that inserting or reordering locales can't shift them unnoticed. The lookup
// also works backwards, from 27 to 'en-US'.
test('locales keep their numbers', () => {
  expect([LOCALES['en-CA'], LOCALES['en-US'], LOCALES['fr-CA'], LOCALES['zh-TW']]).toEqual([8, 27, 33, 59]);
  expect(LOCALES[27]).toBe('en-US');
});

// CH is found in a list; AQ is in none and takes the fallback.
test('a country without a cloud region of its own is served from the first', () => {
  expect(getAwsRegionByCountryCode('CH')).toBe(AwsRegions.EUC1);
  expect(getAwsRegionsByCountryCode('AQ')).toEqual([AwsRegions.USE1]);
});

// The two results differ in `isDefault` as well, so a partner's own answer can be told from a
// fallback.
test('partners take the payment, other platforms need one', () => {
  expect(isPaymentRequired('doordash')).toEqual({ isDefault: false, result: false });
  expect(isPaymentRequired('elsewhere')).toEqual({ isDefault: true, result: true });
});

test('a loader reads the configuration of the brand and stage that are being built', () => {
  // Made before the variables are set: the loader reads them when it is called, not when it is
  // created.
  const load = createConfigurationLoader((brand, stage) => `${brand}/${stage}`);
  process.env = { STAGE: 'Prod', BRAND: 'vq' } as unknown as NodeJS.ProcessEnv;
  // `isTestEnv` is false because the replacement object has no JEST_WORKER_ID.
  expect([load(), isTestEnv()]).toEqual(['VQ/prod', false]);
});

// Home and supported are independent: VQ supports US away from home, while JNV has US as home but
// no list of regions.
test.each([
  ['VQ', 'CA', true, true],
  ['VQ', 'US', false, true],
  ['VQ', 'GB', false, false],
  ['JNV', 'US', true, false],
] as const)('%s in %s: at home %s, supported %s', (brand, country, isHome, isSupported) => {
  expect(isDefaultCountryForBrand(brand, country)).toBe(isHome);
  expect(isRegionSupportedForBrand(brand, country)).toBe(isSupported);
});

test('weekdays are numbered as the calendar library numbers them', () => {
  // `setISODay` moves today to the given day of its ISO week, so the outcome doesn't depend on the
  // day of the run.
  for (const [name, number] of Object.entries(IsoWeekday))
    expect(format(setISODay(new Date(), number), 'EEEE').toUpperCase()).toBe(name);
});
