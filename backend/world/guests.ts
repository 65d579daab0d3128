import type { PoolUser } from './userPool.ts';
import type { World } from './world.ts';

/** What the main API knows of a guest, beside the account in the host's user pool. */
export interface Guest {
  /** The account's id in the user pool. */
  id: string;
  email: string;
  name: string;
  phoneNumber?: string;
  dateOfBirth?: string;
  country: 'CA' | 'US';
  emailVerified: boolean;
  phoneVerified: boolean;
  wantsPromotionalEmails: boolean;
  createdAt: string;
}

/** Every new account of the host's user pool becomes a guest here. */
export const guestFromAccount = ({ id, email, attributes }: PoolUser, now: Date): Guest => ({
  id,
  email,
  name: attributes.name ?? '',
  phoneNumber: attributes.phone_number,
  dateOfBirth: attributes.birthdate,
  country: attributes.locale?.startsWith('US') ? 'US' : 'CA',
  emailVerified: false,
  phoneVerified: false,
  wantsPromotionalEmails: attributes.nickname === 'true',
  createdAt: now.toISOString(),
});

export const findGuest = (world: World, id: string | undefined): Guest | undefined =>
  world.guests.find((guest) => guest.id === id);

export function seedGuests({ userPools, guests }: World): void {
  userPools.host.signUp(
    'robin@example.com',
    { name: 'Robin Ames', locale: 'CA', phone_number: '+14165550123', nickname: 'true' },
    '5d3f6e1c-2f54-4a0e-9d0f-8f1f6a1f0a01',
  );
  const robin = guests.at(-1);
  if (robin) Object.assign(robin, { emailVerified: true, phoneVerified: true });
}
