/*
 * Checks the path of the guest's answers from the stored list to the page's state, on to the props
 * of the cards, and back to the list that is saved. One small set of settings serves the first
 * three tests; the last brings its own, with keys left out.
 */
import noop from '@/core/utils/noop';
import type { CommunicationPreference } from './authUser';
import {
  answerAll,
  getStoredAnswers,
  type OptInSetting,
  setupBECommPrefs,
  setupInitialCommPrefsState,
  toCard,
} from './commPrefs';
import { configUserDetails } from './userDetails';

/**
 * The kinds are named by `_type` or by `__typename`, and both must be understood.
 */
const settings: OptInSetting[] = [
  { _type: 'optInSettingEmailAndPush', emailKey: 'mail', pushKey: 'push' },
  { __typename: 'OptInSettingBoolean', key: 'survey' },
  { _type: 'optInSettingEnum', key: 'often', enumStrings: ['weekly', ''] },
];

it('answers every yes-or-no question with the one box, and no other', () => {
  expect(answerAll(settings, false)).toEqual(
    ['push', 'mail', 'survey'].map((id) => ({ id, value: 'false' })),
  );
});

// Without stored answers the sign-up's consent decides. In the last row the stored false wins over
// that consent.
it.each<[promotionalEmails: boolean, stored: CommunicationPreference[] | null, expected: object]>([
  [true, null, { mail: true }],
  [false, null, {}],
  [true, [{ id: 'mail', value: 'false' }], { mail: false }],
])('after a sign-up with e-mails %s and the answers %j, shows %j', (promotionalEmails, stored, expected) => {
  const details = configUserDetails({ promotionalEmails, communicationPreferences: stored });
  expect(setupInitialCommPrefsState(getStoredAnswers(details, settings), settings)).toEqual(expected);
});

it('sends back the stored answers to what is still asked', () => {
  const asked = [
    { id: 'mail', value: 'false' },
    { id: 'push', value: 'true' },
    { id: 'often', value: 'weekly' },
  ];
  // `mail` comes twice, and the later false wins. `fax` is no longer asked, so it is dropped and
  // not sent back.
  const state = setupInitialCommPrefsState(
    [{ id: 'mail', value: 'true' }, { id: 'fax', value: 'true' }, ...asked],
    settings,
  );
  expect(state).toEqual({ mail: false, push: true, often: 'weekly' });
  expect(setupBECommPrefs(state)).toEqual(asked);
});

// Without an id there is nothing to answer: the handler is undefined and an enum offers no
// options.
it.each<[OptInSetting, Record<string, boolean>, object]>([
  [{ _type: 'optInSettingBoolean', key: 'mediaServicesPreferences' }, {}, { value: true }],
  [
    { _type: 'optInSettingBoolean', key: 'mediaServicesPreferences' },
    { mediaServicesPreferences: false },
    { value: false },
  ],
  [{ _type: 'optInSettingBoolean' }, {}, { value: false, onChange: undefined }],
  [
    { _type: 'optInSettingEmailAndPush', emailKey: 'mail' },
    { mail: true },
    { emailValue: true, onChangePush: undefined },
  ],
  [{ _type: 'optInSettingEnum', enumStrings: ['weekly'] }, {}, { options: [], value: '' }],
])('makes the card of %j with %j', (setting, state, card) => {
  expect(toCard(setting, state, noop)).toMatchObject(card);
});
