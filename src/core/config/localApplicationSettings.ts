/** The outside services and sites of an account application, on the local server at this address. */
export const localApplicationServices = (address: string) => ({
  identityCheck: `${address}/identity-check`,
  financialSite: `${address}/sites/financial`,
  financialSupportSite: `${address}/sites/support`,
  partnerBankSite: `${address}/sites/partner-bank`,
  creditBureauSite: `${address}/sites/credit-bureau`,
});
