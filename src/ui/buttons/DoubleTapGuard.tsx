import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { useTimeout } from '@/core/utils/useTimeout';

const DOUBLE_TAP_MS = 400;

interface DoubleTapGuardProps {
  /** False while another screen covers the button. */
  isInSight?: boolean;
}

/**
 * Stands around a button that moves money. It ignores touches at first, because the button may appear where the guest
 * has just pressed another one, and the second half of a double tap would hit it. Keys and screen readers still work.
 */
export function DoubleTapGuard({ isInSight = true, children }: PropsWithChildren<DoubleTapGuardProps>) {
  const [takesTouches, setTakesTouches] = useState(false);
  if (takesTouches && !isInSight) setTakesTouches(false);
  useTimeout(() => setTakesTouches(true), isInSight && DOUBLE_TAP_MS);
  return <View style={{ pointerEvents: takesTouches ? 'auto' : 'none' }}>{children}</View>;
}
