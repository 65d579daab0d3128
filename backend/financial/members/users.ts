/*
 * Signs guests up and keeps track of the phone numbers that they have proved. A person exists
 * twice under one id: as an account in the financial user pool, which holds the password and the
 * attributes, and as a user in the bank's list. signUp writes both, and verifiedPhoneOf goes from
 * the second back to the first. The endpoints refuse bad input before they change anything.
 */
import { PHONE_TAKEN, userTable } from '../../../src/vq-fs-app/api/table/customer/user.ts';
import { isCanadianNumber } from '../../../src/vq-fs-app/p2p/model/people/areaCodes.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { Guest } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import { bankOf, type User } from '../frame/bank.ts';
import { found, requireText } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';
import { isPasswordAllowed } from './passwordPool.ts';

/**
 * Checks nothing itself: postSignUpFs refuses a known guest or a disallowed password before it
 * calls this.
 */
export function signUp(world: World, { id, details }: Guest, password: string): User {
  const pool = world.userPools.financial;
  pool.setPassword(pool.signUp(details.email, { email_verified: 'true' }, id), password);
  const user: User = {
    id,
    email: details.email,
    name: details.name ?? '',
    isFrozen: false,
    consents: {},
    devices: [],
    notifications: new Map(),
  };
  bankOf(world).users.push(user);
  return user;
}

/** "+1" and ten digits, once a code has proved it. */
export function verifiedPhoneOf({ userPools }: World, { id }: User): string | undefined {
  const attributes = userPools.financial.findById(id)?.attributes;
  return attributes?.phone_number_verified === 'true' ? attributes.phone_number : undefined;
}

export const userEndpoints = serve(
  userTable,
  {
    getUser: ({ user }) => ({ id: user.id, email: user.email }),

    postSignUpFs({ world, guest, body }) {
      const password = requireText(body.password, 'password');
      if (world.userPools.financial.findById(guest.id)) throw new BadRequest('User already exists.', 409);
      if (!isPasswordAllowed(password)) throw new BadRequest('Password does not conform to policy.');
      signUp(world, guest, password);
    },

    requestVerificationCode({ world, bank, user, body }) {
      const phoneNumber = requireText(body.phone, 'phone', /^\+1\d{10}$/);
      // Takes off the +1, so +15145550142 is checked as 5145550142.
      if (!isCanadianNumber(phoneNumber.slice(2))) throw new BadRequest('The number must be Canadian.', 422);
      // Only a proved number counts as taken, and users may ask again for their own.
      if (bank.users.some((other) => other !== user && verifiedPhoneOf(world, other) === phoneNumber)) {
        throw new BadRequest(PHONE_TAKEN, 409);
      }
      const pool = world.userPools.financial;
      const account = found(pool.findById(user.id), 'user');
      // A verified number stays until the new one has been proved.
      if (!verifiedPhoneOf(world, user)) {
        // Marked 'false', so verifiedPhoneOf goes on returning undefined until the code comes
        // back.
        pool.updateAttributes(account, { phone_number: phoneNumber, phone_number_verified: 'false' });
      }
      // The number goes along because the account may still hold the older, proved one.
      pool.sendCode(account, 'phone_number', { phoneNumber });
    },

    getLaunchDarklyKeys: () => ({ mobileKey: 'local-financial' }),
  },
  { hostTokenOnly: ['getUser', 'postSignUpFs'] },
);
