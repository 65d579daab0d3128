/*
 * Keeps a user's profile and consents, and shows the profile in a full and a limited form. Input
 * passes through `readFields`, which checks it before anything is stored, for creating and
 * patching alike. The consents matter to the profile too: once all of `SIGN_UP_CONSENTS` are
 * granted, `postConsent` gives the user a `kelmpayId`, which `profileOf` then shows.
 */
import { randomUUID } from 'node:crypto';
import { consentTable, PERSONALIZED_OFFERS } from '../../../src/vq-fs-app/api/table/customer/consent.ts';
import {
  type LimitedProfile,
  type Profile,
  type ProfileFields,
  profileTable,
} from '../../../src/vq-fs-app/api/table/customer/profile.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { Bank, User } from '../frame/bank.ts';
import { found, requireBoolean, requireOneOf, requireText } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';

/** Whoever has granted these has finished the sign-up. */
export const SIGN_UP_CONSENTS = ['KELMS_FINANCIAL_PRIVACY_POLICY', 'ACKNOWLEDGE_PARTNERS'];

/**
 * Without a `kelmpayId` the spread adds nothing, so both it and `agreementConsent` are absent
 * rather than false. The offers member is true as long as that consent is in the record.
 */
export const profileOf = ({ profile, kelmpayId, name, consents }: User): Profile => ({
  ...found(profile, 'profile'),
  ...(kelmpayId && { kelmpayId, agreementConsent: true }),
  userName: name,
  personalizedOffersConsented: PERSONALIZED_OFFERS in consents,
});

export const limitedProfileOf = ({ kelmpayId, name, profile }: User): LimitedProfile => ({
  kelmpayId,
  name,
  alias: found(profile, 'profile').alias,
});

function readFields(bank: Bank, user: User, body: ProfileFields): ProfileFields {
  const fields: ProfileFields = {};
  for (const name of ['discoverable', 'isQuebecUserSelected'] as const) {
    // Members left out of the body stay out of the result, so a patch doesn't overwrite them with
    // undefined.
    if (body[name] !== undefined) fields[name] = requireBoolean(body[name], name);
  }
  if (body.language !== undefined) fields.language = requireText(body.language, 'language', /^(en|fr)$/i);
  if (body.alias === undefined) return fields;
  const alias = requireText(body.alias, 'alias', /^[\p{L}\d]{1,40}$/u);
  // Compared without regard to capitals: "Robin" is taken if another user has "robin". The holder
  // may still change the capitals of their own alias.
  const holder = bank.users.find(({ profile }) => profile?.alias?.toLowerCase() === alias.toLowerCase());
  if (holder && holder !== user) throw new BadRequest('Alias already exists.', 409);
  return { ...fields, alias };
}

export const profileEndpoints = serve(profileTable, {
  getProfile: ({ user }) => profileOf(user),

  getLimitedProfile: ({ user }) => limitedProfileOf(user),

  postCreateProfile({ bank, user, body }) {
    if (user.profile) throw new BadRequest('Profile already exists.', 409);
    // The default comes first, so a `discoverable` in the body replaces it. If `readFields`
    // throws, no profile is created.
    user.profile = { discoverable: false, ...readFields(bank, user, body) };
    return profileOf(user);
  },

  patchProfile({ bank, user, body }) {
    Object.assign(found(user.profile, 'profile'), readFields(bank, user, body));
    return profileOf(user);
  },
});

export const consentEndpoints = serve(consentTable, {
  getConsent: ({ user }) => user.consents,

  postConsent({ world, user, body }) {
    if (!Array.isArray(body.consents)) throw new BadRequest('"consents" must be a list.');
    // The whole list is read before the first change, so one malformed entry leaves all consents
    // as they were.
    const changes = body.consents.map((consent) => ({
      name: requireText(consent?.name, 'name', /^[A-Z][A-Z\d_]+$/),
      action: requireOneOf(consent.action, 'action', ['GRANT', 'REMOVE']),
    }));
    for (const { name, action } of changes) {
      if (action === 'GRANT') user.consents[name] = { grantedAt: world.clock.now().toISOString() };
      else delete user.consents[name];
    }
    // Assigned only once: granting again keeps the id, and so does removing a consent later.
    if (SIGN_UP_CONSENTS.every((name) => name in user.consents)) user.kelmpayId ??= randomUUID();
  },
});
