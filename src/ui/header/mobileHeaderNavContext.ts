/*
 * Defines the context through which screens put components into the mobile header. It carries two
 * slots, each null when empty, and a setter for each; the two small hooks read one slot apiece.
 */
import type { ComponentType } from 'react';
import { createQuietContext } from '@/core/utils/quietContext';

export type HeaderSlot = ComponentType | null;
/**
 * Takes an updater, not a component. A React state setter calls any function it is given, so a
 * component has to be wrapped, as in `() => draw`, to be stored rather than run.
 */
type SetHeaderSlot = (update: (held: HeaderSlot) => HeaderSlot) => void;

interface MobileHeaderNavContextValue {
  BackButtonComponent: HeaderSlot;
  HeaderComponent: HeaderSlot;
  /** Both are for `portalToHeader.tsx` alone. */
  __setBackButtonComponent: SetHeaderSlot;
  __setHeaderComponent: SetHeaderSlot;
}

const context = createQuietContext<MobileHeaderNavContextValue>({
  BackButtonComponent: null,
  HeaderComponent: null,
  __setBackButtonComponent: () => null,
  __setHeaderComponent: () => null,
});

export const MobileHeaderNavContext = context.Provider;
export const useMobileHeaderNavContext = context.useMembers;
export const useMobileHeaderBackButton = () => useMobileHeaderNavContext().BackButtonComponent;
export const useMobileHeaderComponent = () => useMobileHeaderNavContext().HeaderComponent;
