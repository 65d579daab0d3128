import { createAction } from '@reduxjs/toolkit';

export const SYNC_WITH_STORAGE_ACTION = 'SYNC_WITH_STORAGE_ACTION';

/** Tells all slices to read their stored state. */
export const syncWithStorage = createAction(SYNC_WITH_STORAGE_ACTION);
