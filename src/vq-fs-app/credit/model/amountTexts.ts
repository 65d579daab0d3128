/*
 * Turns point counts and dollar amounts into display text, in the current language unless
 * formatPoints is given another. Dollars pass through cents and are shown without them.
 */
import { getLanguage } from '../../copy/copy';
import {
  convertDollarsToCents,
  formatBalance,
  handleSeperatorFormatting,
  monetaryValueFromNumber,
} from '../../format/money';

/** A dash while they aren't known. */
export const formatPoints = (points: number | undefined, language = getLanguage()) =>
  points === undefined ? '–' : handleSeperatorFormatting(String(points), language);

export const formatDollars = (dollars: number) =>
  formatBalance(monetaryValueFromNumber(convertDollarsToCents(dollars)), getLanguage(), { showCents: false });
