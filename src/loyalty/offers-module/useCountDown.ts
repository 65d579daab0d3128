/*
 * Gives a component a `countDown` function that turns a date into text, using the current time
 * from `useNow` and the app's localised messages. The adapter uses the lookup with values only
 * when values are passed.
 */
import { useLocalization } from '@/core/locale/localizationContext';
import type { FormatMessage } from '@/core/locale/messageId';
import { useNow } from '@/core/time/clock';
import { countDown } from '@/core/time/countdown';

/** The texts follow the clock while they are shown. */
export function useCountDown() {
  const time = useNow();
  const { getLocalizedStringById, getLocalizedStringByIdWithValues } = useLocalization();
  const formatMessage: FormatMessage = ({ id }, values) =>
    values ? getLocalizedStringByIdWithValues(id, values) : getLocalizedStringById(id);
  return { countDown: (date: Date) => countDown(date, formatMessage, time) };
}
