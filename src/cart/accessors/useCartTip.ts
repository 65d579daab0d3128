/*
 * Keeps the tip amount and the guest's selection in state, with the amount worked out by
 * `computeTip`. The threshold in cents comes from a flag and counts as 0 while the flag has no
 * value.
 */
import { useCallback, useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { computeTip, DEFAULT_TIP_SELECTION, offersTipPercentages, type TipUpdate } from '../model/tips';

export function useCartTip() {
  const tipPercentThresholdCents = useFlag(LaunchDarklyFlag.TIP_PERCENT_THRESHOLD_CENTS) ?? 0;
  const [tipAmount, setTipAmount] = useState(0);
  const [tipSelection, setTipSelection] = useState(DEFAULT_TIP_SELECTION);
  // Changes the amount alone; the selection has its own setter.
  const updateTipAmount = useStableCallback((update: TipUpdate) =>
    setTipAmount(computeTip(update, tipSelection, tipPercentThresholdCents)),
  );
  const shouldShowTipPercentage = useCallback(
    (baseCents: number) => offersTipPercentages(baseCents, tipPercentThresholdCents),
    [tipPercentThresholdCents],
  );
  // Amount and selection go back together, so neither outlives the other.
  const resetTip = useCallback(() => {
    setTipAmount(0);
    setTipSelection(DEFAULT_TIP_SELECTION);
  }, []);
  return {
    resetTip,
    tipAmount,
    setTipAmount,
    tipSelection,
    setTipSelection,
    tipPercentThresholdCents,
    updateTipAmount,
    shouldShowTipPercentage,
  };
}
