import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAllowed } from './origins';
import type { WebViewProps } from './webViewProps';

type FrameMessage = { webView?: 'message'; text: string } | { webView?: 'address'; url: string };

/**
 * A browser doesn't let the app run scripts in another site's page. The local servers' pages start with a script that
 * runs the frame's name as code. Other pages are shown but can't be controlled.
 */
const RUN_FRAME_NAME = '<script>if (parent !== window) (0, eval)(name)</script>';

const getBridge = (firstScript = '') => `
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage({ webView: 'message', text }, '*') };
  addEventListener('message', ({ source, data }) => source === parent && data.script && (0, eval)(data.script));
  for (const name of ['pageshow', 'popstate']) {
    addEventListener(name, () => parent.postMessage({ webView: 'address', url: location.href }, '*'));
  }
  ${firstScript}`;

/** The app's one web view: here a frame, to which it listens alone. */
export function WebView({
  source,
  allowedOrigins,
  refusedPages,
  title,
  javaScriptEnabled = true,
  injectedJavaScriptBeforeContentLoaded,
  injectedJavaScript,
  onMessage,
  onLoad,
  onError,
  onAddressChange,
  onRefuse,
  isHidden = false,
  style,
  testID,
  ref,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef<string[]>([]);
  const uri = 'uri' in source ? source.uri : undefined;
  const html = 'html' in source ? source.html : undefined;
  const allows = (address: string) => isAllowed(address, { source, allowedOrigins, refusedPages });
  const isRefused = uri !== undefined && !allows(uri);

  const injectJavaScript = (script: string) => {
    // Sent only to the page that was allowed last. An inline page has no origin, hence "*".
    const address = visited.current.at(-1) ?? uri;
    frame.current?.contentWindow?.postMessage({ script }, uri && address ? new URL(address).origin : '*');
  };
  useImperativeHandle(ref, () => ({
    injectJavaScript,
    goBack: () => injectJavaScript('history.back()'),
    stopLoading: () => injectJavaScript('stop()'),
  }));

  const receive = useEffectEvent(({ source: sender, origin, data }: MessageEvent<FrameMessage | null>) => {
    if (sender !== frame.current?.contentWindow || !data?.webView) return;
    if ('text' in data) return allows(origin) && onMessage?.(data.text, origin);
    if (!allows(origin) || refusedPages?.includes(data.url)) return onRefuse?.(data.url);
    const earlier = visited.current.indexOf(data.url);
    visited.current = [...(earlier < 0 ? visited.current : visited.current.slice(0, earlier)), data.url];
    onAddressChange?.({ url: data.url, canGoBack: visited.current.length > 1, isLoading: false });
  });
  // In a layout effect, because an inline page may post a message at once.
  useLayoutEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // A frame reports no error if the server can't be reached, so the address is requested once more.
  const checkAddress = useEffectEvent((address: string) => {
    if (isRefused) onRefuse?.(address);
    else if (onError) fetch(address, { method: 'HEAD', mode: 'no-cors' }).catch(onError);
  });
  useEffect(() => {
    if (uri) checkAddress(uri);
  }, [uri]);

  if (isRefused) return null;
  return (
    <View style={isHidden ? styles.hidden : [styles.shown, style]} testID={testID}>
      <iframe
        key={uri ?? html}
        ref={frame}
        title={title}
        hidden={isHidden}
        name={getBridge(injectedJavaScriptBeforeContentLoaded)}
        src={uri}
        srcDoc={html && `<!doctype html>${javaScriptEnabled ? RUN_FRAME_NAME : ''}${html}`}
        sandbox={javaScriptEnabled ? `allow-scripts allow-forms ${uri ? 'allow-same-origin' : ''}` : ''}
        onLoad={() => {
          if (injectedJavaScript) injectJavaScript(injectedJavaScript);
          onLoad?.();
        }}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { width: 0, height: 0, overflow: 'hidden' },
});
