import { createContext, useContext } from 'react';

export const MatchedParamsContext = createContext<Record<string, string>>({});

/** What the segments such as ":id" of the `Route` around the caller took from the location. */
export const useMatchedParams = () => useContext(MatchedParamsContext);
