import { createAction } from '@reduxjs/toolkit';

export const SYNC_WITH_STORAGE_ACTION = 'SYNC_WITH_STORAGE_ACTION';

/** Belongs to no slice: any slice may answer it by reading what it keeps on the device. */
export const syncWithStorage = createAction(SYNC_WITH_STORAGE_ACTION);
