/**
 * Keeps the texts that differ in one locale and hands them out by the locale's name.
 * `LocalizedRootNavigator` spreads them over the loaded messages, so an id listed here replaces
 * that message and the others stay. The name must match exactly: `en-US` gets the texts, while
 * `en` or `en-CA` gets `undefined`.
 */
type Overrides = Readonly<Record<string, string>>;

/**
 * The keys are message ids and keep their spelling, as in `favourites` for "Favorites". The type
 * accepts any string as a key, so the compiler won't notice a mistyped id, and the loaded text
 * would stay.
 */
const unitedStates: Overrides = {
  defaultWeatherDescription:
    'Rain or shine? Coffee or Chillo? Plan ahead with the daily weather forecast by setting your location. It’s currently set to Buffalo, New York by default.',
  weatherSearchPlaceholder: 'Search by city',
  weatherExpandedBodyText: 'Rain or shine? Coffee or Chillo? Plan ahead with your daily weather forecast.',
  gleamBakeCardBody:
    'Every year, for one week, 100% of proceeds of our chocolate chunk cookies, hand decorated with smiles, are donated to local charities chosen by Kelm Dallowby restaurants.',
  favourites: 'Favorites',
  namefavourite: 'Name Your Favorite',
  onboardingMobileOrdersSubheader:
    'Skip the line by ordering ahead with the app. Staying in? Get your Kelms favorites delivered right to your door.',
  orderWidgetMessage: 'Start an Order for your Kelms favorites.',
  removeFavourite: 'Remove from Favorites?',
  removeFavouriteConfirmation: 'Are you sure you want to remove this favorite?',
  saveInFavourites: 'Save In Favorites',
  favouritesAuthEmptyScreenTitle: 'No Favorites Yet',
  favouritesAuthEmptyScreenDesc: 'Tap the heart on a store to save it as a favorite.',
  favouritesEmptyScreenTitle: 'Login to Save Favorites',
  favouritesEmptyScreenDesc: 'To set a favorite location, first log in or sign up for an account.',
};

/** Texts that replace those of the message files in one locale. */
export const getMessagesForLocale = (locale: string): Overrides | undefined =>
  locale === 'en-US' ? unitedStates : undefined;
