import { getLanguage } from '../../copy/copy';
import {
  convertDollarsToCents,
  formatBalance,
  handleSeperatorFormatting,
  monetaryValueFromNumber,
} from '../../format/money';

export const formatPoints = (points: number, language = getLanguage()) =>
  handleSeperatorFormatting(String(points), language);

export const formatDollars = (dollars: number) =>
  formatBalance(monetaryValueFromNumber(convertDollarsToCents(dollars)), getLanguage(), { showCents: false });
