import { requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

/** Lets a marketer watch this phone's events, in the session that their link names. */
export async function startValidationSession(address: string | undefined, link: string) {
  if (address) await requestJson(`${address}/validation-sessions`, { body: { link } });
  else reportMissingAddress('the experience platform', 'no validation session starts');
}
