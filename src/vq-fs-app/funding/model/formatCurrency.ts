import { getLanguage } from '@/vq-fs-app/copy/copy';
import { balanceConversion } from '@/vq-fs-app/format/money';

/** From dollars as text. */
export const formatCurrency = (value: string) => balanceConversion(Number(value), getLanguage());
