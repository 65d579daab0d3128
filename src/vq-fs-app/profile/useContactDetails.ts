import { useUser } from '../contexts/userContext';
import { mapUserInfoFromCognito } from '../sign-up/model/appUser';

/** The profile with the session's e-mail address and phone number, which follow a change at once. */
export function useContactDetails() {
  const { fsProfileUser, fsCognitoUser } = useUser();
  const details: { userName?: string; userEmail?: string; userPhoneNumber?: string } = { ...fsProfileUser };
  mapUserInfoFromCognito(details, fsCognitoUser);
  return details;
}
