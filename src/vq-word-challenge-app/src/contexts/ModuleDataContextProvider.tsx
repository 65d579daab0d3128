/*
 * Holds the module data for the game. The export is the context itself, and its default is an
 * empty object, so `moduleData` may be undefined.
 */
import { createContext, use } from 'react';
import type { ModuleData } from '@/core/mini-apps/moduleData';

export const ModuleDataContextProvider = createContext<{ moduleData?: ModuleData }>({});

export const useModuleDataContext = () => use(ModuleDataContextProvider);
