/*
 * Builds the light theme once, on import, so everyone shares one object.
 */
import { daylight } from '@/brand/palette';
import { createVqdTheme } from './createVqdTheme';

export const lightTheme = createVqdTheme(daylight, 'light');
