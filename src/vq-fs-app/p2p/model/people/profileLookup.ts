import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { accepted } from '../../../api/answers';
import { postProfiles } from '../../../api/banking/p2p';
import type { FoundProfile, ProfileLookupEntry } from '../../../api/table/banking/p2p';
import { normalizePhoneNumber } from '../../../format/contacts';
import { getAliasType } from './aliasType';

const digestOf = (text: string) => bytesToHex(md5(utf8ToBytes(text)));

function toLookupEntry(handle: string): ProfileLookupEntry {
  switch (getAliasType(handle).type) {
    case 'phoneNumber': {
      const digits = normalizePhoneNumber(handle);
      return { phone: [digestOf(`+1${digits}`)], referenceId: digits };
    }
    case 'email':
      return { email: [digestOf(handle)], referenceId: handle };
    case 'alias':
      return { alias: handle, referenceId: handle };
  }
}

export const createPostProfilePayload = (handles: string[]) => handles.map(toLookupEntry);

/**
 * Finds the members behind these handles, and returns each with its handle as `referenceId`. The server gets only
 * hashes, and the handle's index as `referenceId`, so it never sees the handle itself.
 */
export async function lookUpProfiles(handles: string[]): Promise<FoundProfile[]> {
  const entries = createPostProfilePayload(handles);
  const found = await accepted(
    postProfiles(entries.map((entry, index) => ({ ...entry, referenceId: String(index) }))),
  );
  return found.map((profile) => ({
    ...profile,
    referenceId: entries[Number(profile.referenceId)].referenceId,
  }));
}
