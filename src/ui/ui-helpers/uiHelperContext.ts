import { createQuietContext } from '@/core/utils/quietContext';
import type { ContentImage, ImageOptions, ImageUrlBuilder } from '../picture/imageAsset';
import type { CurrencyFormatter } from './currencyFormatters';

export interface UIHelpers {
  /** An e-mail address that a screen has chosen to remember. */
  userEmail?: string;
  setUserEmail: (email: string) => void;
  isShowingStoreInfoDialog: boolean;
  showStoreInfoDialog: () => void;
  hideStoreInfoDialog: () => void;
  imageBuilder: ImageUrlBuilder;
  /** The image's address, or the empty text. */
  buildImageUrl: (image: ContentImage, options?: ImageOptions) => string;
  /** Checkout first asks whether the store is the right one. */
  confirmStoreOnCheckout: boolean;
  shouldConfirmStoreOnCheckout: (shouldConfirm: boolean) => void;
  /** In the currency of the app's region. */
  formatCurrencyForLocale: CurrencyFormatter;
  /** In the currency of the guest's own country. */
  formatCurrencyForUser: CurrencyFormatter;
  currencySymbol: string;
  /** The symbol follows the amount. */
  currencyIsSuffix: boolean;
  setIsWebViewVisible: (isVisible: boolean) => void;
}

/** Empty outside `UIProvider`. */
const uiContext = createQuietContext({} as UIHelpers);

export const UIContext = uiContext.Provider;
export const useUIContext = uiContext.useMembers;
