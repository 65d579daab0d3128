import { get, patch, post, put } from '../endpoint.ts';

/** What guests may change themselves. */
export interface ProfileFields {
  alias?: string;
  discoverable?: boolean;
  /** Absent until the question has been answered. */
  isQuebecUserSelected?: boolean;
  language?: string;
}

export interface Profile extends ProfileFields {
  agreementConsent?: boolean;
  personalizedOffersConsented?: boolean;
  /** Given once the sign-up agreements are accepted. */
  kelmpayId?: string;
  /** The guest's full name. */
  userName?: string;
}

/** What other members may see. */
export interface LimitedProfile {
  kelmpayId?: string;
  name: string;
  alias?: string;
}

export const profileTable = {
  getProfile: get('/profiles/user').answers<Profile>(),
  patchProfile: patch('/profiles/user').takes<ProfileFields>().answers<Profile>(),
  postCreateProfile: post('/profiles/user').takes<ProfileFields>().answers<Profile>(),
  getLimitedProfile: get('/profiles/user/public').answers<LimitedProfile>(),
};

export const photoTable = {
  putProfilePhoto: put('/profiles/user/photo').takes<{ base64: string }>(),
};
