/*
 * Builds the app's user from the stored profile, and copies contact details from the session's
 * token into a record.
 */
import { accepted } from '../../api/answers';
import { getProfile } from '../../api/customer/profile';
import type { FsCognitoUser } from '../../session/identityPool';

export async function getAppUser() {
  const { alias, kelmpayId, discoverable, language, isQuebecUserSelected } = await accepted(getProfile());
  // The e-mail address isn't taken from the profile; `mapUserInfoFromCognito` can set it on the
  // record afterwards.
  return {
    balance: '',
    userEmail: '',
    userName: alias,
    kelmpayId,
    discoverable,
    language,
    isQuebecUserSelected,
  };
}

/** Fills the record's e-mail address and phone number from the session's claims. */
export function mapUserInfoFromCognito(
  record: { userEmail?: string; userPhoneNumber?: string },
  poolUser?: FsCognitoUser,
) {
  // Without a pool user the record stays as it is. Otherwise it is changed in place, and a missing
  // claim overwrites the old value with undefined.
  if (!poolUser) return;
  const { email, phone_number } = poolUser.signInUserSession.idToken.payload;
  record.userEmail = email;
  record.userPhoneNumber = phone_number;
}
