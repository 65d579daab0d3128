/*
 * Registers the passcode screens for navigation, each imported on demand, and adds their
 * parameters to the route types.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';
import type { MethodOption, PasscodeFlow } from './passcodeFlow';

/**
 * Merges into the shared interface. The submit route requires the chosen method and its masked
 * contact besides the flow, so navigating there without them doesn't compile.
 */
declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    OtpVerificationInit: PasscodeFlow;
    OtpVerificationSubmit: PasscodeFlow & MethodOption;
  }
}

export const passcodeScreens: FsScreenTable = {
  OtpVerificationInit: lazyScreen(
    () => import('./screens/OtpVerificationInitScreen'),
    'OtpVerificationInitScreen',
  ),
  OtpVerificationSubmit: lazyScreen(
    () => import('./screens/OtpVerificationSubmitScreen'),
    'OtpVerificationSubmitScreen',
  ),
};
