/*
 * Calls `useBraze` in one place, above the tree it wraps, and shares the result with the
 * components below through `BrazeContext`.
 */
import type { PropsWithChildren } from 'react';
import { nullNoop } from '../utils/noop';
import { BrazeContext } from './marketingContext';
import { useBraze } from './useBraze';

/** Only web pages need the override. */
export const BrazeCssBugOverride = nullNoop;

export function BrazeProvider({ children }: PropsWithChildren) {
  return (
    <BrazeContext value={useBraze()}>
      <BrazeCssBugOverride />
      {children}
    </BrazeContext>
  );
}
