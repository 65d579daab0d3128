/*
 * Holds the name, colour and picture names of each event and picks out the one to show in the
 * player's language. The map is checked against `EventKey`, so no listed event can lack an entry,
 * while the lookup still allows for a key that is not listed.
 */
import { type EventKey, type Locale, LocaleEnum } from './enums';

/**
 * `Look` keeps the literal text, so the picture names are exact types and not just strings:
 * "XMas2023" gives "EventXMas2023Bg", "EventXMas2023Icon" and "EventXMas2023DisabledIcon".
 */
const event = <Look extends string>(nameEn: string, nameFr: string, bgColor: string, look: Look) => ({
  nameEn,
  nameFr,
  bgColor,
  bgImage: `Event${look}Bg` as const,
  icon: `Event${look}Icon` as const,
  iconDisabled: `Event${look}DisabledIcon` as const,
});

/**
 * One object for two keys: the test campaign looks the same as Halloween, though it plays other
 * levels.
 */
const halloween = event('Halloween', 'Halloween', '#79378F', 'Halloween2023');

export const eventsMetadataMap = {
  halloween_2023: halloween,
  hockey_season_2023: event('Hockey Season', 'Saison de Hockey', '#274992', 'HockySeason2023'),
  hearty_bowls_2023: event('Hearty Bowls', 'Bols Garnis', '#48B699', 'HeartyBowls2023'),
  pumpkin_spice_test_campaign: halloween,
  national_coffee_day_2023: event(
    'National Coffee Day',
    'Journée Nationale du Café',
    '#3F2021',
    'NationalCoffeeDay2023',
  ),
  pumpkin_spice_2023: event('Pumpkin Spice', 'Épices de Citrouille', '#F40150', 'PumpkinSpice2023'),
  xmas_2023: event('Xmas', 'Noël', '#C8102E', 'XMas2023'),
} satisfies Record<EventKey, object>;

/** Nothing for an event that the player's phone remembers and this release no longer has. */
export function getActiveEventMetadata(eventKey: EventKey, locale: Locale) {
  // The annotation admits undefined, which the type of the map alone would rule out.
  const event: (typeof eventsMetadataMap)[EventKey] | undefined = eventsMetadataMap[eventKey];
  if (!event) return undefined;
  // Takes both names out of the rest, so that the result carries a single `name`. Every locale but
  // `frCA` gets the English one.
  const { nameEn, nameFr, ...look } = event;
  return { eventKey, ...look, name: locale === LocaleEnum.frCA ? nameFr : nameEn };
}

export type EventMetadata = NonNullable<ReturnType<typeof getActiveEventMetadata>>;

/**
 * At exactly 0 seconds the time is up.
 */
export const isNotExpired = (secondsLeft: number) => secondsLeft > 0;
