/*
 * Encrypts a card number and CVV inside a web view that is never shown, and hands the outcome to
 * `onResult` or `onError`. Both components get their checked configuration and message handler
 * from `useSafetechPage`. One writes the values into the page's HTML, the other leaves them out
 * and injects them as a script call.
 */
import { useEffect, useRef } from 'react';
import { useConfigValue } from '@/core/config/useConfigValue';
import { WebView } from '@/platform/web-view/WebView';
import type { WebViewHandle } from '@/platform/web-view/webViewProps';
import {
  createMessagehandler,
  ensureSafetechConfig,
  generateWebViewHtml,
  getEncryptCall,
  type OrbitalEncryptionResult,
  type SafetechConfig,
} from '../../model/cards/safetech';

interface SafetechProps {
  /** Digits only. */
  cardNumber: string;
  cvv: string;
  onResult: (result: OrbitalEncryptionResult) => void;
  onError: (error: Error) => void;
}

function useSafetechPage({ onResult, onError }: Pick<SafetechProps, 'onResult' | 'onError'>) {
  const config = useConfigValue<Partial<SafetechConfig> | null>({ key: 'orbital', defaultValue: null });
  // Throws during render when the configuration is missing or incomplete, so the lines below can
  // rely on its fields.
  ensureSafetechConfig(config);
  const onMessage = createMessagehandler(config.subscriberId, config.pieFormat, onError, onResult);
  return { config, view: { onMessage, onError, isHidden: true, title: 'Card encryption' } };
}

/** Encrypts a card for Chase Orbital in a hidden page. Other values make another page. */
export function SafetechEncryption({ cardNumber, cvv, ...handlers }: SafetechProps) {
  const { config, view } = useSafetechPage(handlers);
  return (
    <WebView
      {...view}
      source={{ html: generateWebViewHtml('SAFETECH_ENCRYPTION', config, cardNumber, cvv) }}
    />
  );
}

/** Keeps one hidden page, and has it encrypt again whenever the values change. */
export function SafetechEncryptionInteractive({ cardNumber, cvv, ...handlers }: SafetechProps) {
  const { config, view } = useSafetechPage(handlers);
  const page = useRef<WebViewHandle>(null);
  // The call is a string that contains the values, so the effect runs again only when its text
  // differs.
  const call = getEncryptCall(config, cardNumber, cvv);
  useEffect(() => {
    // On mount the page may not have loaded yet, which is why `onLoad` injects the same call
    // again.
    page.current?.injectJavaScript(call);
  }, [call]);
  return (
    <WebView
      {...view}
      ref={page}
      softwareRendering
      source={{ html: generateWebViewHtml('SAFETECH_ENCRYPTION_INTERACTIVE', config) }}
      onLoad={() => page.current?.injectJavaScript(call)}
    />
  );
}
