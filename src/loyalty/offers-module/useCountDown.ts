import { useLocalization } from '@/core/locale/localizationContext';
import { countDown, type FormatMessage } from '@/core/time/countdown';

export function useCountDown() {
  const { getLocalizedStringById, getLocalizedStringByIdWithValues } = useLocalization();
  const formatMessage: FormatMessage = ({ id }, values) =>
    values ? getLocalizedStringByIdWithValues(id, values) : getLocalizedStringById(id);
  return { countDown: (date: Date) => countDown(date, formatMessage) };
}
