import { createContext, type ReactElement } from 'react';

interface SheetParts {
  readonly isOpen: boolean;
  readonly footer?: ReactElement<{ animatedFooterPosition?: unknown }>;
}

/** What a sheet tells the parts that the sheet kit draws for it. */
export const SheetPartsContext = createContext<SheetParts>({ isOpen: false });
