/*
 * Registers the profile's routes: the params each takes, merged into the app's route map, and the
 * lazily imported component behind it.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    /**
     * `undefined` marks a route that takes no params.
     */
    ProfilePreferences: undefined;
    profileHome: undefined;
    ProfileUpdatePhone: undefined;
    /** Ten digits. */
    ProfileVerifyPhone: { phone: string };
    ProfileResidentialAddress: undefined;
    documents: undefined;
  }
}

/**
 * The string beside each import names the export to render. Both phone screens come from one
 * module, so their two entries differ only in that name.
 */
export const profileScreens: FsScreenTable = {
  ProfilePreferences: lazyScreen(
    () => import('./screens/ProfilePreferencesScreen'),
    'ProfilePreferencesScreen',
  ),
  profileHome: lazyScreen(() => import('./screens/ProfileHomeScreen'), 'ProfileHomeScreen'),
  ProfileUpdatePhone: lazyScreen(() => import('./screens/phoneScreens'), 'ProfileUpdatePhoneScreen'),
  ProfileVerifyPhone: lazyScreen(() => import('./screens/phoneScreens'), 'ProfileVerifyPhoneScreen'),
  ProfileResidentialAddress: lazyScreen(
    () => import('./screens/ProfileResidentialAddressScreen'),
    'ProfileResidentialAddressScreen',
  ),
  documents: lazyScreen(() => import('./screens/DocumentsScreen'), 'DocumentsScreen'),
};
