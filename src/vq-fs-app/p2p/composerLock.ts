import { createContext, use } from 'react';

/**
 * True in the composer while nobody knows whether a transfer was made: it can be sent again, but not changed, since a
 * changed one would be another.
 */
export const ComposerLock = createContext(false);

export const useComposerLock = () => use(ComposerLock);
