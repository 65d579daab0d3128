import { parseStringifiedJSON } from '@/core/utils/encoding';

/** The configuration value "orbital". */
export interface SafetechConfig {
  /** Where the processor serves its key and its script. */
  url: string;
  subscriberId: string;
  pieFormat: string;
  mode: string;
}

export interface OrbitalEncryptionResult {
  cryptCard: string;
  cryptCvv: string;
  integrityCheck: string;
  keyId: string;
  phase: number;
  mode: string;
  subscriberId: string;
}

export type SafetechPageKind = 'SAFETECH_ENCRYPTION' | 'SAFETECH_ENCRYPTION_INTERACTIVE';

const NEEDED = ['url', 'subscriberId', 'pieFormat', 'mode'] as const;

export function ensureSafetechConfig(
  config: Partial<SafetechConfig> | null | undefined,
): asserts config is SafetechConfig {
  const missing = NEEDED.filter((name) => !config?.[name]);
  if (missing.length > 0) throw new Error(`The "orbital" configuration lacks ${missing.join(', ')}`);
}

/** A text as a literal that can neither end itself nor the script element around it. */
const literal = (text: string) =>
  JSON.stringify(text).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/** The script that has the page encrypt. Before the page is ready it does nothing. */
export const getEncryptCall = ({ mode }: SafetechConfig, cardNumber: string, cvv: string) =>
  `if (typeof encrypt === 'function') encrypt(${literal(cardNumber)}, ${literal(cvv)}, ${mode === 'eFPE'}); true;`;

/** The interactive page holds no card: it stays the same while the guest types. */
export function generateWebViewHtml(
  kind: SafetechPageKind,
  config: SafetechConfig,
  cardNumber = '',
  cvv = '',
) {
  const path = ['pie/v1', ...[config.pieFormat, config.subscriberId].map(encodeURIComponent)].join('/');
  return `<!doctype html>
<meta charset="utf-8">
<title>Card encryption</title>
<script src="${encodeURI(config.url)}/${path}/encryption.js"></script>
<script>
  function encrypt(cardNumber, cvv, isEFPE) {
    var message;
    try {
      message = { format: PIE.format, result: PIE.protect(cardNumber, cvv, isEFPE) };
    } catch (error) {
      message = { error: error.message };
    }
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  ${kind === 'SAFETECH_ENCRYPTION' ? getEncryptCall(config, cardNumber, cvv) : ''}
</script>`;
}

interface PageMessage {
  format?: string;
  result?: Omit<OrbitalEncryptionResult, 'subscriberId'>;
  error?: string;
}

export const createMessagehandler =
  (
    subscriberId: string,
    pieFormat: string,
    onError: (error: Error) => void,
    onResult: (result: OrbitalEncryptionResult) => void,
  ) =>
  (text: string) => {
    const { format, result, error } = parseStringifiedJSON<PageMessage | null>({ value: text }) ?? {};
    if (result?.cryptCard && format === pieFormat) onResult({ ...result, subscriberId });
    else onError(new Error(`The card could not be encrypted: ${error ?? 'unreadable message'}`));
  };
