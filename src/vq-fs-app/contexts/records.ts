// Stand-ins until the API's own records and calls are there.
type Loose = { id: string; [field: string]: unknown };
export type Account = Loose;
export type Card = Loose;
export type Customer = Record<string, unknown>;
export type Profile = { kelmpayId?: string; [field: string]: unknown };
export type SubAccountType = string;
export const setFsToken = (_token: string) => {};
export const getLaunchDarklyKeys = async () => ({ data: { mobileKey: 'local' } });
