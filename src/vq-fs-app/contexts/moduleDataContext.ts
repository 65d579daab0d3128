/*
 * Gives components the bridge to the host, with `noHost` standing in where no provider is mounted.
 */
import { createContext, use } from 'react';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import noop from '@/core/utils/noop';

export const noHost: ModuleData = {
  build: 'DEVELOPMENT',
  language: 'en',
  isAuthenticated: false,
  userHasToVerify: false,
  // Resolves to undefined rather than failing, so callers must cope with an empty answer.
  query: async () => undefined,
  setHideBottomBar: noop,
  onEntry: noop,
  onExit: async () => {},
};

export const ModuleDataContext = createContext(noHost);

/** The latest version of the bridge to the host. */
export const useModuleData = () => use(ModuleDataContext);
