/** The value of a query parameter as it stands in the address, not decoded. */
export function getQueryData(url: string, name: string) {
  const literalName = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return new RegExp(`[?&]${literalName}=([^&]+)`).exec(url)?.[1] ?? null;
}

const withoutQuery = (url: string) => url.split(/[?#]/)[0];

/** Where the bank page was told to lead once an account is chosen. */
export const getRedirectAddress = (bankPage: string) =>
  decodeURIComponent(getQueryData(bankPage, 'redirectUrl') ?? '');

/** The login id in the address, if the address is the end of this attempt and not of an earlier one. */
export function readLoginId(
  url: string,
  { redirectAddress, token }: { redirectAddress: string; token: string },
) {
  const isOurs = withoutQuery(url) === withoutQuery(redirectAddress) && getQueryData(url, 'tag') === token;
  return isOurs ? getQueryData(url, 'loginId') : null;
}
