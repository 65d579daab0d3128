import { createContext, use } from 'react';

interface OverlayValue {
  readonly size?: string;
  close(): void;
}

const OverlayContext = createContext<OverlayValue>({ close() {} });

export const OverlayProvider = OverlayContext;
/** The modal, dialog, sheet or popover around a component. */
export const useOverlay = () => use(OverlayContext);
