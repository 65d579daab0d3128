import { createContext } from 'react';
import noop from '@/core/utils/noop';

/** A height at which a sheet rests: points, or a share of the available height ("35%"). */
export type Detent = number | string;

export interface DropdownSheetValue {
  /** Absent while the sheet fits its content. */
  readonly detents?: Detent[];
  /** What the guest has chosen in a searchable dropdown and not yet confirmed. */
  readonly selectedOption?: unknown;
  readonly setSelectedOption: (option: unknown) => void;
}

/** What a sheet shares with the parts inside it. */
export const DropdownSheetContext = createContext<DropdownSheetValue>({ setSelectedOption: noop });
