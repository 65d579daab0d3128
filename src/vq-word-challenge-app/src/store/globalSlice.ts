/*
 * Keeps app-wide settings that belong to no single puzzle, each changed by a plain setter. The
 * `locale` here is separate from `gameLocale` in the game slice: setting one leaves the other as
 * it is.
 */
import { createSlice } from '@reduxjs/toolkit';
import { type Locale, LocaleEnum, type Page, PageEnum } from '../model/enums';
import { setterFor } from './setter';

const initialState = {
  currentPage: PageEnum.Home as Page,
  demoMode: false,
  /** Of the texts. */
  locale: LocaleEnum.enCA as Locale,
  /** The help of the first level has been seen. */
  ftueCompleted: false,
  lastAnimatedStreak: null as number | null,
};

/**
 * Bound to the type of `initialState`, so a new field needs its value there first.
 */
const set = setterFor<typeof initialState>();

export const globalSlice = createSlice({
  name: 'global',
  initialState,
  reducers: {
    setCurrentPage: set('currentPage'),
    setDemoMode: set('demoMode'),
    setFTUECompleted: set('ftueCompleted'),
    setLocale: set('locale'),
    setLastAnimatedStreak: set('lastAnimatedStreak'),
  },
});

export const { setCurrentPage, setDemoMode, setFTUECompleted, setLocale, setLastAnimatedStreak } =
  globalSlice.actions;
