/** The money mini-app's back ends as the local servers stand in for them, under the services' address. */
export const localFinancialConfig = (services: string) => ({
  financial: {
    apiUrl: `${services}/financial/`,
    userPoolClientId: 'financialclient',
    cardPaymentsUrl: `${services}/card-payments`,
    stripePublishableKey: 'pk_test_local',
    flinksUrl: `${services}/bank-link`,
    flinksRedirectUrl: `${services}/blank.html`,
    cardFormHost: services,
    cardFormTestHost: services,
    chatbotHandle: 'kelms-financial',
    chatbotGreetingId: 'local',
    forterSiteId: 'local',
    sampleDocumentUrl: `${services}/financial-documents/sample.pdf`,
  },
});
