import { createContext, use } from 'react';

interface OverlayValue {
  readonly size?: string;
  close(): void;
}

export const OverlayContext = createContext<OverlayValue>({ close() {} });

/** The modal, dialog, sheet or popover around a component. */
export const useOverlay = () => use(OverlayContext);
