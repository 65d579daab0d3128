import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Runs a script in the page. */
  injectJavaScript(script: string): void;
  goBack(): void;
  stopLoading(): void;
}

export interface WebViewProps {
  source: { uri: string } | { html: string };
  /**
   * Where pages may come from and send messages from: an origin, "https://*.example.com" for its subdomains, or
   * "https://*". The source's own origin when left out.
   */
  allowedOrigins?: readonly string[];
  /** Whole addresses that are refused although their origin is allowed. */
  refusedPages?: readonly string[];
  /** For screen readers. */
  title: string;
  /** Off for a page that is only looked at. */
  javaScriptEnabled?: boolean;
  /** Runs in each page before its own scripts. */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs in each page once it has loaded. */
  injectedJavaScript?: string;
  /** What a page gave to `window.ReactNativeWebView.postMessage`, and where that page is from. */
  onMessage?: (text: string, origin: string) => void;
  onLoad?: () => void;
  onError?: (error: Error) => void;
  onAddressChange?: (page: { url: string; canGoBack: boolean; isLoading: boolean }) => void;
  /** A page outside the allowed origins was asked for, and is not shown. */
  onRefuse?: (url: string) => void;
  /** Takes no room, and is passed over by screen readers. */
  isHidden?: boolean;
  /** On Android, where the hardware fails to draw some web views. */
  softwareRendering?: boolean;
  /** Lets a film start by itself. */
  autoplay?: boolean;
  /** These count on phones only. */
  cacheEnabled?: boolean;
  hideKeyboardAccessoryView?: boolean;
  scrollEnabled?: boolean;
  allowsBackForwardNavigationGestures?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<WebViewHandle>;
}
