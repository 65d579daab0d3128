/*
 * Builds the dark theme once, on import, so everyone shares one object.
 */
import { night } from '@/brand/palette';
import { createVqdTheme } from './createVqdTheme';

export const darkTheme = createVqdTheme(night, 'dark');
