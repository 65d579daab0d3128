/*
 * Gives the game's styles their colour names, most of them taken from the brand palette, so that a
 * change there reaches the game.
 */
import { brandColors, daylight } from '@/brand/palette';

export const BaseColour = {
  ALWAYS_RED: brandColors.alwaysRed,
  COFFEE_BROWN: daylight.ink.strong,
  FRENCH_VANILLA: '#F6EAD3',
  FRESH_WHITE: brandColors.white,
};

/**
 * Six-digit colours are opaque: nothing behind them shows through.
 */
export const InterfaceColour = { COFFEE_BROWN_32: '#B9A8A0', COFFEE_BROWN_56: '#94817F' };

export const CustomColour = {
  GradientStart: daylight.surface.page,
  GradientEnd: brandColors.donutCream,
  LetterSelected: brandColors.alwaysRed,
  ProgressFilled: daylight.warning,
  ProgressEmpty: daylight.ink.hairline,
  RedShade: brandColors.alwaysRedDark,
};
