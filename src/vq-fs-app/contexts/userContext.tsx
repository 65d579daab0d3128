/*
 * Keeps the host's user, the mini-app's signed-in user and the profile in one React state object,
 * next to a ref for the idle-logout timer. `useUser` and `useIdleLogout` read the same context, so
 * a new user re-renders the callers of both. `setUser` replaces the whole object, while the other
 * setters change one member and keep the rest.
 */
import { createContext, type PropsWithChildren, type RefObject, use, useRef, useState } from 'react';
import noop from '@/core/utils/noop';
import type { Profile } from '../api/table/customer/profile';
import type { FsCognitoUser } from '../session/identityPool';

/** The host's guest. `mvlId` is empty when there is none. */
export interface VqUser {
  mvlId: string;
  email?: string;
  userName?: string;
  tokens?: { accessToken: string };
}

export interface User {
  vqCognitoUser?: VqUser;
  /** There while the guest is signed in to the mini-app. */
  fsCognitoUser?: FsCognitoUser;
  fsProfileUser?: Profile;
}

interface UserValue {
  user: User;
  setUser: (user: User) => void;
  setFsCognitoUser: (user: FsCognitoUser | undefined) => void;
  setFsProfileUser: (profile: Profile | undefined) => void;
  setVqCognitoUser: (user: VqUser | undefined) => void;
  /** The pending idle logout. */
  timerRef: RefObject<ReturnType<typeof setTimeout> | null>;
}

export const UserContext = createContext<UserValue>({
  user: {},
  setUser: noop,
  setFsCognitoUser: noop,
  setFsProfileUser: noop,
  setVqCognitoUser: noop,
  timerRef: { current: null },
});

export const useUser = () => use(UserContext).user;

export const useIdleLogout = () => use(UserContext).timerRef;

export function UserProvider({ vqUser, children }: PropsWithChildren<{ vqUser: VqUser }>) {
  // Reads `vqUser` on the first render alone. A later change of the prop doesn't reach the state;
  // that takes `setVqCognitoUser`.
  const [user, setUser] = useState<User>({ vqCognitoUser: vqUser });
  const timerRef = useRef<ReturnType<typeof setTimeout>>(null);
  // Kept in state so that the setters are built once and stay the same functions in every render.
  // They merge into the latest user, so setting `fsCognitoUser` and then `fsProfileUser` in one go
  // keeps both.
  const [setters] = useState(() => {
    const setterOf =
      <Member extends keyof User>(member: Member) =>
      (value: User[Member]) =>
        setUser((latest) => ({ ...latest, [member]: value }));
    return {
      setFsCognitoUser: setterOf('fsCognitoUser'),
      setFsProfileUser: setterOf('fsProfileUser'),
      setVqCognitoUser: setterOf('vqCognitoUser'),
    };
  });
  return <UserContext value={{ user, setUser, ...setters, timerRef }}>{children}</UserContext>;
}
