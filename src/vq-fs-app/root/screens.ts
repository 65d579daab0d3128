import { applicationScreens } from '../application/screenTable';
import { bankLinkScreens } from '../bank-link/screenTable';
import { cardFormScreens } from '../card-forms/screenTable';
import { errorScreens } from '../components/screenTable';
import { creditScreens } from '../credit/screenTable';
import { diagnosticsScreens } from '../diagnostics/screenTable';
import { everydayScreens } from '../everyday/screenTable';
import { fundingScreens } from '../funding/screenTable';
import { homeScreens } from '../home/screenTable';
import type { FsScreenTable } from '../navigation/routes';
import { p2pScreens } from '../p2p/screenTable';
import { passcodeScreens } from '../passcode/screenTable';
import { pdfScreens } from '../pdf/screenTable';
import { profileScreens } from '../profile/screenTable';
import { savingsScreens } from '../savings/screenTable';
import { securityScreens } from '../security/screenTable';
import { signInScreens } from '../sign-in/screenTable';
import { signUpScreens } from '../sign-up/screenTable';
import { supportScreens } from '../support/screenTable';

/** Every screen but the splash screen. */
export const screens: FsScreenTable = {
  ...diagnosticsScreens,
  ...creditScreens,
  ...cardFormScreens,
  ...bankLinkScreens,
  ...fundingScreens,
  ...everydayScreens,
  ...savingsScreens,
  ...homeScreens,
  ...passcodeScreens,
  ...pdfScreens,
  ...p2pScreens,
  ...profileScreens,
  ...securityScreens,
  ...supportScreens,
  ...applicationScreens,
  ...errorScreens,
  ...signInScreens,
  ...signUpScreens,
};
