/*
 * Holds the app's mute flag and the session id that saved results are checked against.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const appSlice = createSlice({
  name: 'app',
  initialState: {
    isMuted: false,
    /** Whose game this phone holds. */
    sessionId: null as string | null,
  },
  reducers: {
    setSessionId(state, { payload }: PayloadAction<string>) {
      state.sessionId = payload;
    },
    // A boolean payload sets the flag, false included; without one it flips.
    toggleIsMuted(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isMuted = payload ?? !state.isMuted;
    },
  },
});

export const { setSessionId, toggleIsMuted } = appSlice.actions;
