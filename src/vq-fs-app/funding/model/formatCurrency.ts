import { getLanguage } from '../../copy/copy';
import { balanceConversion } from '../../format/money';

/** From dollars as text. */
export const formatCurrency = (value: string) => balanceConversion(Number(value), getLanguage());
