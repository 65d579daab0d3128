/** The outside services of the home tab and the content pages, on the local server at this address. */
export const localHomeServices = (address: string) => ({
  weather: `${address}/weather`,
  decisions: `${address}/decisions`,
  kelmsForGoodDevelopment: `${address}/campaigns/kelms-for-good`,
  hockeyChallengeExperimental: `${address}/campaigns/hockey`,
  donations: `${address}/donations`,
  videoPlayer: `${address}/videos`,
});

export const localHomeConfig = (address: string) => ({
  decisionScopes: { other: 'home-for-you' },
  /** The only origins whose pages the app listens to, and gives the guest's token. */
  campaignOrigins: [address],
  /** Other sites that such a page may lead to inside the app, and pages of theirs that open in the phone's browser. */
  campaignSites: ['https://*.kelmdallowby.example'],
  campaignOutsidePages: ['https://www.kelmdallowby.example/hockey-challenge-rules'],
});
