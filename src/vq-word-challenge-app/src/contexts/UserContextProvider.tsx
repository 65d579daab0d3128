/*
 * Shares the sign-in state and the functions that fetch and forget the game's token. The token
 * holder gets its raw token through `query` and dispatches `beginSession` with the id it passes
 * back.
 */
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { createTokenHolder } from '../api/gameToken';
import { useAppDispatch } from '../store/hooks';
import { beginSession } from '../store/playerActions';

const UserContext = createContext({
  isAuthenticated: false,
  getUserToken: async () => '',
  forgetToken: () => {},
});

export const useUserContext = () => use(UserContext);

/** Stands inside the game's store. */
export function UserContextProvider({
  value,
  children,
}: PropsWithChildren<{ value: { moduleData: ModuleData } }>) {
  const { isAuthenticated, query } = value.moduleData;
  const dispatch = useAppDispatch();
  // The initialiser makes one holder for the life of the component, so a new render does not
  // replace it. It works with the `query` of the first render.
  const [holder] = useState(() =>
    createTokenHolder(
      () => query('gameJwt'),
      (id) => dispatch(beginSession(id)),
    ),
  );
  // Runs on mount and when the sign-in state changes, so a token does not outlive a sign-out.
  useEffect(() => {
    if (!isAuthenticated) holder.forgetToken();
  }, [isAuthenticated, holder]);
  return <UserContext value={{ ...holder, isAuthenticated }}>{children}</UserContext>;
}
