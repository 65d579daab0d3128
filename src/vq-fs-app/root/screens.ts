import { applicationScreens } from '../application/screenTable';
import { diagnosticsScreens } from '../diagnostics/screenTable';
import type { FsScreenTable } from '../navigation/routes';

/** Every screen but the splash screen. */
export const screens: FsScreenTable = {
  ...diagnosticsScreens,
  ...applicationScreens,
};
