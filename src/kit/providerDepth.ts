import { createContext } from 'react';

/** How many kit providers stand around a component. */
export const ProviderDepth = createContext(0);
