/*
 * Holds the sheet's whole state and shares it, with the operations and the panel's ref, through
 * the context.
 */
import { type PropsWithChildren, useRef, useState } from 'react';
import type { SheetRef } from '@/vq-design-system/src/components/composites/sheet/Sheet';
import { SheetContext } from './sheetContext';
import { createSheetOperations } from './sheetOperations';
import { closedSheet } from './sheetOptions';

/** Stands inside every provider that a sheet's content reads, and around `Sheet`. */
export function SheetProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(closedSheet);
  // Created once, so the functions keep their identity. Effects that depend on them don't run
  // again at each change.
  const [operations] = useState(() => createSheetOperations(setState));
  const _ref = useRef<SheetRef>(null);
  return <SheetContext.Provider value={{ ...state, _ref, ...operations }}>{children}</SheetContext.Provider>;
}
