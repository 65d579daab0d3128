import { homeScreens } from '@/vq-fs-app/home/screenTable';
import { applicationScreens } from '../application/screenTable';
import { errorScreens } from '../components/screenTable';
import { diagnosticsScreens } from '../diagnostics/screenTable';
import type { FsScreenTable } from '../navigation/routes';
import { passcodeScreens } from '../passcode/screenTable';
import { pdfScreens } from '../pdf/screenTable';
import { signInScreens } from '../sign-in/screenTable';
import { signUpScreens } from '../sign-up/screenTable';

/** Every screen but the splash screen. */
export const screens: FsScreenTable = {
  ...diagnosticsScreens,
  ...homeScreens,
  ...passcodeScreens,
  ...pdfScreens,
  ...applicationScreens,
  ...errorScreens,
  ...signInScreens,
  ...signUpScreens,
};
