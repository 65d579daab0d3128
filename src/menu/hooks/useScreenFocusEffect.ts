import { useFocusEffect } from '@react-navigation/native';
import type { EffectCallback } from 'react';
import { useStableCallback } from '@/core/utils/useStableCallback';

/** Runs when the screen gains focus, and at no other time; what it returns runs when the screen loses it. */
export function useScreenFocusEffect(onFocus: EffectCallback) {
  useFocusEffect(useStableCallback(onFocus));
}
