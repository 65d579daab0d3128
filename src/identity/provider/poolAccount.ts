import { randomUUID } from 'expo-crypto';
import { emitEvent } from '@/core/events/eventBus';
import { CapsuleChannels } from '@/core/events/eventNames';
import { Cognito } from '@/core/session/session';
import { isNil } from '@/core/utils/general';
import type { PoolAttributes } from '@/platform/services/userPool';

// The app's account operations in the user pool. Failures reach the caller as they are.

/** Tells on the event bus what happens to the account. */
export const CapsuleEvents = { SIGN_IN: 'signIn', SIGN_UP: 'signUp', SIGN_OUT: 'signOut' } as const;

interface NewAccount {
  username: string;
  wantsPromotionalEmails: boolean;
  name: string;
  phoneNumber?: string;
  country: string;
  dob?: string;
}

interface AttributeChanges {
  name?: string | null;
  phoneNumber?: string | null;
  dob?: string | null;
}

export const normalizeString = (text = '') => text.trim().toLowerCase();

export const signUp = ({ username, wantsPromotionalEmails, name, phoneNumber, country, dob }: NewAccount) =>
  Cognito.signUp({
    username: normalizeString(username),
    // The pool demands a password, though guests sign in without one.
    password: randomUUID(),
    attributes: {
      nickname: String(wantsPromotionalEmails === true),
      name,
      locale: country,
      ...(phoneNumber && { phone_number: phoneNumber }),
      ...(dob && { birthdate: dob }),
    },
  });

/** Signs in with the answer to a custom challenge. */
export const validateLogin = (login: { username: string; code: string; sessionId: string }) =>
  Cognito.answerChallenge({
    username: normalizeString(login.username),
    session: login.sessionId,
    answer: login.code,
  });

/** The phone is signed out even when the service refuses. */
export async function signOut(global = false) {
  try {
    await Cognito.signOut({ everywhere: global });
  } finally {
    emitEvent(CapsuleChannels.AUTH, { event: CapsuleEvents.SIGN_OUT });
  }
}

export async function updateUserAttributes({ name, phoneNumber, dob }: AttributeChanges) {
  const attributes = Object.entries({ name, phone_number: phoneNumber, birthdate: dob }).filter(
    ([, value]) => !isNil(value),
  );
  if (attributes.length > 0) await Cognito.updateAttributes(Object.fromEntries(attributes) as PoolAttributes);
}
