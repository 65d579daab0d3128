import { Language } from '@/vq-fs-app/copy/copy';
import { balanceConversion } from '@/vq-fs-app/format/money';

/** From dollars as text. The debit screens write amounts the English way in both languages. */
export const formatCurrency = (value: string) => balanceConversion(Number(value), Language.En);
