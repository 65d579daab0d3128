import { type ReactNode, useRef, useState } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { originOf } from '@/platform/web-view/origins';
import { WebView } from '@/platform/web-view/WebView';
import type { WebViewProps } from '@/platform/web-view/webViewProps';
import { Box, Spinner } from '@/vq-design-system/src';
import { LOG_PREFIX } from '../../analytics/logFsFailure';
import { getCopy } from '../../copy/copy';
import { getFormAddress, getFormHost } from '../model/formAddress';
import { type FormType, getPageScript } from '../model/forms';

type WebViewSettings = Omit<
  WebViewProps,
  'source' | 'title' | 'allowedOrigins' | 'injectedJavaScript' | 'onMessage'
>;

interface ZubWebFormProps extends WebViewSettings {
  formType: FormType;
  token: string;
  testEnvironment?: boolean;
  /** Gets the JSON text of each distinct message, once. */
  onMessage: (text: string) => void;
  urlSearchParams?: Record<string, string>;
  startInLoadingState?: boolean;
  renderLoading?: () => ReactNode;
}

export const FormSpinner = () => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <Spinner width={64} />
  </Box>
);

const drawSpinner = () => <FormSpinner />;

/** The text without its insignificant white space; nothing for what is no JSON. */
function toKey(text: string) {
  try {
    return JSON.stringify(JSON.parse(text));
  } catch {
    // Only the length is logged, since the text may contain a card number or a PIN.
    defaultLogger.warn({ message: `${LOG_PREFIX}Unexpected message received: ${text.length} characters` });
    return undefined;
  }
}

/** One of the partner bank's hosted forms. Card numbers and PINs are typed there, and never reach the app. */
export function ZubWebForm({
  formType,
  token,
  testEnvironment = false,
  onMessage,
  urlSearchParams,
  startInLoadingState = true,
  renderLoading = drawSpinner,
  onLoad,
  ...settings
}: ZubWebFormProps) {
  const [isLoading, setIsLoading] = useState(startInLoadingState);
  const forwarded = useRef(new Set<string>());
  const host = getFormHost(testEnvironment);

  const forwardOnce = (text: string) => {
    const key = toKey(text);
    if (key === undefined || forwarded.current.has(key)) return;
    forwarded.current.add(key);
    onMessage(text);
  };

  return (
    <Box flex={1}>
      <WebView
        hideKeyboardAccessoryView
        cacheEnabled={false}
        {...settings}
        source={{ uri: getFormAddress({ host, formType, token, urlSearchParams }) }}
        title={getCopy().cardForms.formLabel}
        allowedOrigins={[host]}
        injectedJavaScript={getPageScript(originOf(host) ?? '')}
        onMessage={forwardOnce}
        onLoad={() => {
          setIsLoading(false);
          onLoad?.();
        }}
      />
      {isLoading && (
        <Box position="absolute" top={0} right={0} bottom={0} left={0} backgroundColor="base.freshWhite">
          {renderLoading()}
        </Box>
      )}
    </Box>
  );
}
