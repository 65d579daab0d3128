/*
 * Turns the editors' questions and the guest's stored answers into the state and cards of a
 * preferences page, and turns that state back into answers to save. Stored answers are text; the
 * state holds booleans for yes-or-no questions and text for the others. `getStoredAnswers` feeds
 * `setupInitialCommPrefsState`, `toCard` reads the resulting state for each setting, and
 * `setupBECommPrefs` converts it for saving. `answerAll` skips the state and gives all yes-or-no
 * questions the same answer.
 */
import type { CommunicationPreference, UserDetails } from './authUser';
import { BooleanAsString } from './userDetails';

export const CommPrefTypes = {
  OptInSettingBooleanCommPref: 'optInSettingBoolean',
  OptInSettingEmailAndPushCommPref: 'optInSettingEmailAndPush',
  OptInSettingEnumCommPref: 'optInSettingEnum',
  OptInPrivacyCommPref: 'optInPrivacyPreferences',
} as const;

type LocaleText = { locale?: string | null } | null;

/** One question of the editors about what guests are sent. Each kind has some of these members. */
export interface OptInSetting {
  __typename?: string;
  _type?: string | null;
  _key?: string | null;
  name?: LocaleText;
  description?: LocaleText;
  key?: string | null;
  emailKey?: string | null;
  pushKey?: string | null;
  enumStrings?: readonly (string | null)[] | null;
  view?: LocaleText;
}

/** The guest's answers by preference id. */
export type CommPrefsState = Record<string, boolean | string>;

/**
 * Missing and empty ids are dropped. The push id precedes the e-mail id, so a setting with `mail`
 * and `push` yields push, then mail.
 */
const idsOf = ({ key, pushKey, emailKey }: OptInSetting) =>
  [key, pushKey, emailKey].flatMap((id) => id || []);

/**
 * Ignores case because `_type` begins with a small letter and `__typename` with a capital. The
 * anchors keep out enum and privacy settings.
 */
const YES_OR_NO = /^optInSetting(Boolean|EmailAndPush)$/i;

/** The ids of all yes-or-no preferences. */
export const getCommPrefOptions = (settings: readonly OptInSetting[] | null | undefined) =>
  (settings ?? [])
    .filter(({ _type, __typename }) => YES_OR_NO.test(_type ?? __typename ?? ''))
    .flatMap(idsOf);

/** The profile forms' one box answers every yes-or-no question. */
export const answerAll = (
  settings: readonly OptInSetting[] | null | undefined,
  isWanted: boolean,
): CommunicationPreference[] => getCommPrefOptions(settings).map((id) => ({ id, value: String(isWanted) }));

/** Until guests have answered, the page shows the e-mails to which they agreed when they signed up. */
export const getStoredAnswers = (
  { communicationPreferences, promotionalEmails }: UserDetails,
  settings: readonly OptInSetting[],
): readonly CommunicationPreference[] =>
  communicationPreferences ??
  settings.flatMap(({ emailKey }) =>
    promotionalEmails && emailKey ? { id: emailKey, value: BooleanAsString.True } : [],
  );

/**
 * "true" and "false" become booleans, while other text such as "weekly" stays as it is.
 */
const fromText = (value: string) =>
  value === BooleanAsString.True || (value !== BooleanAsString.False && value);

export function setupInitialCommPrefsState(
  stored: readonly CommunicationPreference[],
  settings: readonly OptInSetting[],
): CommPrefsState {
  // Answers to questions that are no longer asked are left out of the state, and so out of the
  // next save. If an id is stored twice, the later answer wins: true and then false gives false.
  const asked = new Set(settings.flatMap(idsOf));
  return Object.fromEntries(
    stored.filter(({ id }) => asked.has(id)).map(({ id, value }) => [id, fromText(value)]),
  );
}

/**
 * Reverses `fromText`: false becomes "false" again. Questions without an entry in the state are
 * not sent, so they stay unanswered.
 */
export const setupBECommPrefs = (state: CommPrefsState): CommunicationPreference[] =>
  Object.entries(state).map(([id, value]) => ({ id, value: String(value) }));

type Answer = (id: string, value: boolean | string) => void;
type Asked = [setting: OptInSetting, state: CommPrefsState, answer: Answer];

/** This preference counts as chosen until the guest has answered. */
const TICKED_AT_FIRST = 'mediaServicesPreferences';

/**
 * `Type` keeps the literal name of the kind, which lets users of a card narrow it by `type`.
 */
const setupBaseProps = <Type extends string>(type: Type, { name, description, _key }: OptInSetting) => ({
  type,
  label: name?.locale ?? '',
  description: description?.locale ?? '',
  identifier: _key ?? '',
});

/**
 * Without an id an answer would have nowhere to go, so the card gets no handler.
 */
const handlerFor = (id: string | null | undefined, answer: Answer) =>
  id ? (value: boolean | string) => answer(id, value) : undefined;

/**
 * `??` falls back only where there is no answer. A stored false for `mediaServicesPreferences`
 * therefore stays false, whereas a missing one shows as true.
 */
const setupBooleanProps = (...[setting, state, answer]: Asked) => ({
  ...setupBaseProps(CommPrefTypes.OptInSettingBooleanCommPref, setting),
  value: Boolean(setting.key && (state[setting.key] ?? setting.key === TICKED_AT_FIRST)),
  onChange: handlerFor(setting.key, answer),
});

/**
 * The two halves work independently: a setting with only an `emailKey` has a false `pushValue` and
 * no push handler.
 */
const setupEmailAndPushProps = (...[setting, state, answer]: Asked) => ({
  ...setupBaseProps(CommPrefTypes.OptInSettingEmailAndPushCommPref, setting),
  emailValue: Boolean(setting.emailKey && state[setting.emailKey]),
  pushValue: Boolean(setting.pushKey && state[setting.pushKey]),
  onChangeEmail: handlerFor(setting.emailKey, answer),
  onChangePush: handlerFor(setting.pushKey, answer),
});

/**
 * Options need a key as well as texts, and empty texts are skipped: `weekly` and an empty string
 * give one option. An unanswered question has an empty `value`.
 */
const setupEnumProps = (...[setting, state, answer]: Asked) => ({
  ...setupBaseProps(CommPrefTypes.OptInSettingEnumCommPref, setting),
  options: ((setting.key && setting.enumStrings) || []).flatMap((text) =>
    text ? { label: text, value: text } : [],
  ),
  value: String((setting.key && state[setting.key]) || ''),
  onChange: handlerFor(setting.key, answer),
});

const setupPrivacyPrefProps = (setting: OptInSetting) => ({
  ...setupBaseProps(CommPrefTypes.OptInPrivacyCommPref, setting),
  view: setting.view?.locale ?? '',
});

/** The props of a setting's card. Undefined for a kind that the app doesn't know. */
export function toCard(...asked: Asked) {
  // `_type` must match a name in `CommPrefTypes` exactly, letter case included.
  switch (asked[0]._type) {
    case CommPrefTypes.OptInSettingBooleanCommPref:
      return setupBooleanProps(...asked);
    case CommPrefTypes.OptInSettingEmailAndPushCommPref:
      return setupEmailAndPushProps(...asked);
    case CommPrefTypes.OptInSettingEnumCommPref:
      return setupEnumProps(...asked);
    case CommPrefTypes.OptInPrivacyCommPref:
      return setupPrivacyPrefProps(asked[0]);
    default:
      return undefined;
  }
}

export type CommCard = NonNullable<ReturnType<typeof toCard>>;
