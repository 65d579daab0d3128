/*
 * Fixed strings of the campaign: section names, timeline event types, and prize keys grouped by
 * how a win is treated. Where an `as const` object has a type of the same name, the pair works
 * like an enum, usable both as a value and as a type. Partner prize keys are built from a list of
 * names, while the other groups are written out.
 */
import type { ValueOf } from '@/core/utils/types';

export const LTLD_SECTION = {
  // Analytics knows it with the apostrophe.
  PLAY_NOW: "PLAY_'NOW",
  TIMELINE: 'TIMELINE',
  PRIZES: 'PRIZES',
  WINNERS: 'WINNERS',
  DETAILS: 'DETAILS',
} as const;
export type LTLD_SECTION = ValueOf<typeof LTLD_SECTION>;

export const LtldModalSectionTypes = {
  Timeline: 'timeline',
  Prizes: 'prizes',
  Winners: 'winners',
  Share: 'share',
  InvalidLink: 'invalidLink',
  SharedRollsPage: 'sharedRolls',
  UserIsBlocked: 'userIsBlocked',
  VoucherModal: 'voucherModal',
} as const;
export type LtldModalSectionTypes = ValueOf<typeof LtldModalSectionTypes>;

/** The servers also send "claim" and "claimed", which the app treats as prizes. */
export const TimelineEventType = {
  BALLOT: 'ballot',
  ROLL: 'roll',
  PRIZE: 'prize',
  SHARED: 'shared',
} as const;

/**
 * Each service in the first row gives two names, so `MUSIC` becomes `MUSIC_STANDARD` and
 * `MUSIC_GRAND`. Names that don't come in such pairs are listed as they are.
 */
const partnerPrizes = [
  ...['MUSIC', 'MOVIES', 'AUDIOBOOKS', 'FITNESS', 'GAMING', 'SPORTS', 'RIDES', 'MEAL_KIT'].flatMap(
    (service) => [`${service}_STANDARD`, `${service}_GRAND`],
  ),
  ...['HOTEL_NIGHT', 'HOTEL_WEEKEND', 'HOTEL_WEEK', 'PHONE', 'PHONE_GRAND', 'TELEVISION', 'WIRELESS_EARBUDS'],
  ...[
    'GAMES_CONSOLE',
    'CAR',
    'GROCERIES',
    'GROCERIES_GRAND',
    'FUEL_CARD',
    'FUEL_CARD_GRAND',
    'BOOKSTORE_CARD',
  ],
  ...['HARDWARE_STORE_CARD', 'OUTDOOR_STORE_CARD', 'TRAVEL_PASS', 'PREPAID_CARD'],
];

/** The season's partner prizes, such as `WIN_WIRELESS_EARBUDS`: "win-wireless-earbuds". */
export const MajorPrizes: Readonly<Record<string, string>> = Object.fromEntries(
  partnerPrizes.map((name) => [`WIN_${name}`, `win-${name.toLowerCase().replaceAll('_', '-')}`]),
);

export const MinorPrizes = { WIN_DREAM_DONUT: 'free-dream-donut' } as const;

/** Prizes that are added to the guest's offers. */
export const OfferPrizes = {
  WIN_COFFEE: 'win-coffee',
  WIN_DONUT: 'win-donut',
  WIN_REUSABLE_CUP: 'win-reusable-cup',
} as const;

/**
 * Keys are compared with their case, so the capitals of `USA` matter: `win-daily-draw-ballot-usa`
 * belongs to no group.
 */
export const UnluckyPrizes = {
  WIN_DAILY_DRAW_BALLOT: 'win-daily-draw-ballot',
  WIN_DAILY_DRAW_BALLOT_USA: 'win-daily-draw-ballot-USA',
} as const;

export const GiftCards = { WIN_25_KELMSCARD: 'win-25-kelmcard' } as const;
