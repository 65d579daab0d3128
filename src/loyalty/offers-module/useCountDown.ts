import { useLocalization } from '@/core/locale/localizationContext';
import type { FormatMessage } from '@/core/locale/messageId';
import { countDown } from '@/core/time/countdown';

export function useCountDown() {
  const { getLocalizedStringById, getLocalizedStringByIdWithValues } = useLocalization();
  const formatMessage: FormatMessage = ({ id }, values) =>
    values ? getLocalizedStringByIdWithValues(id, values) : getLocalizedStringById(id);
  return { countDown: (date: Date) => countDown(date, formatMessage) };
}
