/*
 * Keeps the text for a delivery's arrival up to date. It is calculated on the first render, again
 * when the status, times, language or foreground state change, and on a timer in between.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import type { DeliveryStatus } from '@/core/constants/ordering';
import { useLocale } from '@/core/locale/intlContext';
import { useIsInForeground } from '@/core/navigation/useIsInSight';
import { useInterval } from '@/core/utils/useInterval';
import { calcEtaRange, type DropoffTimes } from '../model/orderTimes';

/** How long until a delivery arrives, in words that move on each minute. */
export function useEtaCounter(status?: DeliveryStatus | null, dropoff?: DropoffTimes | null) {
  const { formatMessage } = useIntl();
  const { language } = useLocale();
  const isInForeground = useIsInForeground();
  const texts = {
    delivered: formatMessage({ id: 'delivered' }),
    calculatingEta: formatMessage({ id: 'calculatingEta' }),
  };
  const calculate = () => calcEtaRange(texts, language, status, dropoff);
  // The function itself is passed, so React calls it only for the first render's value.
  const [eta, setEta] = useState(calculate);

  const refresh = useEffectEvent(() => setEta(calculate()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may change the text
  useEffect(() => refresh(), [status, dropoff, language, isInForeground]);
  // The text depends on the current time, so it has to be calculated again even if nothing else
  // changes.
  useInterval(() => setEta(calculate()), 60_000);
  return eta;
}
