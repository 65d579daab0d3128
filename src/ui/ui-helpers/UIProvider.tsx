/*
 * Gathers user, language, region, flags and configuration into one context value of helpers for
 * the screens. Two local hooks supply the store confirmation and the image addresses, while the
 * currency formatters are built anew in each render from the current user and locale. The
 * remembered e-mail address and the state of the store dialog live here too, so they last as long
 * as the provider stays mounted.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { getDatasetName } from '@/core/config/environment';
import { useConfigValue } from '@/core/config/useConfigValue';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { LANGUAGES } from '@/core/locale/localeTables';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import buildImageUrlUtil, { type ContentImage, type ImageOptions } from '../picture/imageAsset';
import { createImageUrlBuilder } from './createImageUrlBuilder';
import {
  getCurrencySymbol,
  getFormatCurrencyForLocale,
  getFormatCurrencyForUser,
} from './currencyFormatters';
import { UIContext } from './uiHelperContext';

/** Where a build with a web view of its own would show or hide it. */
export const setIsWebViewVisible: (isVisible: boolean) => void = noop;

/**
 * Combines a remote flag with a choice made in the app. Both must be true before checkout asks.
 */
function useStoreConfirmation() {
  // A flag without a value counts as off.
  const isOffered = useFlag(LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL) ?? false;
  const [isOn, setIsOn] = useState(true);
  return {
    confirmStoreOnCheckout: isOffered && isOn,
    // While the flag is off the call is dropped and not stored. A false said then has no effect
    // once the flag comes on, because isOn is still true.
    shouldConfirmStoreOnCheckout: (shouldConfirm: boolean) => {
      if (isOffered) setIsOn(shouldConfirm);
    },
  };
}

/**
 * The region picks the dataset, so a change of region leads to addresses in another one.
 */
function useImageUrls(region: string | undefined) {
  const projectId = useConfigValue({ key: 'sanityProjectId', isRegionalized: false });
  const imageBuilder = createImageUrlBuilder({ projectId, dataset: getDatasetName(region) });
  return {
    imageBuilder,
    // Binds the builder of this render, so callers need to pass only the image and its options.
    buildImageUrl: (image: ContentImage, options?: ImageOptions) =>
      buildImageUrlUtil(imageBuilder, image, options),
  };
}

/** Helpers that depend on who the guest is, and where. Stands inside the providers of locale, flags and identity. */
export function UIProvider({ children }: PropsWithChildren) {
  const { user } = useAuthContext();
  const { language, region, locale } = useLocale();
  const [userEmail, setUserEmail] = useState<string>();
  const [isShowingStoreInfoDialog, setIsShowingStoreInfoDialog] = useState(false);
  const storeConfirmation = useStoreConfirmation();
  const imageUrls = useImageUrls(region);
  // Kept in a variable because the currency symbol is taken from this same formatter's output,
  // which keeps the two in agreement.
  const formatCurrencyForLocale = getFormatCurrencyForLocale({ user, language, region });

  useEffect(() => setIsWebViewVisible(true), []);

  // The value is a new object at each render of the provider, and so are the functions written
  // inline in it.
  return (
    <UIContext
      value={{
        userEmail,
        setUserEmail,
        isShowingStoreInfoDialog,
        showStoreInfoDialog: () => setIsShowingStoreInfoDialog(true),
        hideStoreInfoDialog: () => setIsShowingStoreInfoDialog(false),
        ...imageUrls,
        ...storeConfirmation,
        formatCurrencyForLocale,
        formatCurrencyForUser: getFormatCurrencyForUser({ user, locale, region }),
        currencySymbol: getCurrencySymbol(formatCurrencyForLocale),
        currencyIsSuffix: language === LANGUAGES.fr,
        setIsWebViewVisible,
      }}
    >
      {children}
    </UIContext>
  );
}
