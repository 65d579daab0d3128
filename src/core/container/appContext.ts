/*
 * Holds the shared services in a React context and gives components a hook to read them. A
 * component below a provider gets that provider's services; elsewhere it gets the defaults, so the
 * hook never has to throw.
 */
import { createContext, useContext } from 'react';
import noop from '../utils/noop';
import type { AppDependencies } from './appServices';
import { noPlaceSearch, noWeather } from './unavailableServices';

/** The default services do nothing, so that components also work outside `ApplicationProvider`. */
export const AppContext = createContext<AppDependencies>({
  appEvent: { log: noop },
  userEvent: { log: noop },
  logger: { event: noop, log: noop, warn: noop, error: noop, identity: noop, resetIdentity: noop },
  cache: {
    get: () => ({}) as never,
    set: noop,
    isExpired: () => false,
    deleteTtl: noop,
    delete: noop,
    deleteAll: noop,
  },
  weather: noWeather,
  location: noPlaceSearch,
});

/**
 * Returns the whole set, so a component re-renders when the provider is given another object.
 */
export const useAppDependencies = () => useContext(AppContext);
