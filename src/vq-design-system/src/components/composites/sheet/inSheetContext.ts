import { createContext } from 'react';

/** Whether there is a sheet around. Asking the sheets' library would load it, which takes longer than a screen. */
export const InSheetContext = createContext(false);
