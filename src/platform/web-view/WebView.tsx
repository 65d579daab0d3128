/*
 * Wraps the native web view, putting the app's own origin check in front of navigation and
 * messages. A refused address goes to `onRefuse` and isn't opened, while a refused message is
 * dropped silently. A failed load, or a page process that has ended, leads back to one restart
 * function, which replaces the whole native view.
 */
import { use, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { isAllowed, originOf } from './origins';
import { PageFailure } from './pageFailure';
import type { WebViewProps } from './webViewProps';

/**
 * Allows everything, because the library's own check isn't safe: it only compares the beginning of an address.
 * `origins.ts` does the check.
 */
const ANY_ORIGIN = ['*'];

/** The app's one web view. */
export function WebView({
  source,
  allowedOrigins,
  refusedPages,
  title,
  onMessage,
  onLoad,
  onError,
  onAddressChange,
  onRefuse,
  isHidden = false,
  softwareRendering = false,
  autoplay = false,
  style,
  ref,
  ...props
}: WebViewProps) {
  // The handle's methods look this up at each call, so they reach the new view after a restart and
  // do nothing while there is none.
  const view = useRef<NativeWebView<object>>(null);
  // Comes from the nearest provider. Without one, the default draws an empty view.
  const drawFailure = use(PageFailure);
  // Used as the view's key, so a new number mounts a new view. A restart adds 1 to the number of
  // the render it was made in: if the view of run 0 reports twice, both reports set 1, and the
  // second changes nothing.
  const [run, setRun] = useState(0);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    goBack: () => view.current?.goBack(),
    stopLoading: () => view.current?.stopLoading(),
  }));
  // A phone short of memory ends the pages of sleeping apps. They would come back blank.
  const startAgain = () => setRun(run + 1);
  const allows = (address: string) => isAllowed(address, { source, allowedOrigins, refusedPages });

  return (
    <NativeWebView<object>
      {...props}
      key={run}
      ref={view}
      source={source}
      accessibilityLabel={title}
      aria-hidden={isHidden}
      containerStyle={isHidden ? styles.hidden : style}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={!autoplay}
      androidLayerType={softwareRendering ? 'software' : 'none'}
      originWhitelist={ANY_ORIGIN}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // Only an explicit false marks a frame inside the page. Where `isTopFrame` is undefined,
        // the address is checked like the page's own.
        if (isTopFrame === false || allows(url)) return true;
        onRefuse?.(url);
        return false;
      }}
      onMessage={({ nativeEvent }) =>
        allows(nativeEvent.url) && onMessage?.(nativeEvent.data, originOf(nativeEvent.url) ?? 'null')
      }
      onLoad={() => onLoad?.()}
      onError={({ nativeEvent }) => onError?.(new Error(nativeEvent.description))}
      onHttpError={({ nativeEvent }) => onError?.(new Error(`The page answered ${nativeEvent.statusCode}`))}
      renderError={() => drawFailure(startAgain)}
      onContentProcessDidTerminate={startAgain}
      onRenderProcessGone={startAgain}
      onNavigationStateChange={({ url, canGoBack, loading }) =>
        onAddressChange?.({ url, canGoBack, isLoading: loading })
      }
    />
  );
}

/**
 * The hidden view stays mounted at no size, so its page is kept.
 */
const styles = StyleSheet.create({ hidden: { flex: 0, width: 0, height: 0, overflow: 'hidden' } });
