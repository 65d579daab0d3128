/*
 * Wraps the profile and photo endpoints, so that callers pass plain values and `call` gets them as
 * a body.
 */
import { call } from '../call';
import { type ProfileFields, photoTable, profileTable } from '../table/customer/profile';

export const getProfile = () => call(profileTable.getProfile);

export const patchProfile = (body: ProfileFields) => call(profileTable.patchProfile, { body });

export const postCreateProfile = (body: ProfileFields) => call(profileTable.postCreateProfile, { body });

export const getLimitedProfile = () => call(profileTable.getLimitedProfile);

/**
 * The photo travels as text, in an object with the single field `base64`.
 */
export const putProfilePhoto = (base64: string) => call(photoTable.putProfilePhoto, { body: { base64 } });
