/*
 * Turns a rendered component into an awaitable call. `encrypt` puts a job into state, the view
 * made from it reports back through the promise's own callbacks, and the promise settles with that
 * answer or at the time limit.
 */
import { type ComponentProps, useState } from 'react';
import { useConfigValue } from '@/core/config/useConfigValue';
import { withTimeLimit } from '@/core/utils/general';
import { SafetechEncryption } from '../components/card-form/SafetechEncryption';
import {
  ensureSafetechConfig,
  type OrbitalEncryptionResult,
  type SafetechConfig,
} from '../model/cards/safetech';

const TIMEOUT_MS = 20_000;

/**
 * Page encryption as a promise, so that a result always belongs to the card that was asked for. The caller draws
 * `encryptionView`.
 */
export function useOrbitalEncryption() {
  const config = useConfigValue<Partial<SafetechConfig> | null>({ key: 'orbital', defaultValue: null });
  const [job, setJob] = useState<ComponentProps<typeof SafetechEncryption>>();

  async function encrypt(cardNumber: string, cvv: string) {
    ensureSafetechConfig(config);
    const answer = new Promise<OrbitalEncryptionResult>((onResult, onError) => {
      setJob({ cardNumber, cvv, onResult, onError });
    });
    // Clears the job after a result, an error or a timeout alike, so the card number and cvv don't
    // stay in state.
    return withTimeLimit(answer, TIMEOUT_MS, 'The encryption page did not answer').finally(() =>
      setJob(undefined),
    );
  }
  return { encrypt, encryptionView: job && <SafetechEncryption {...job} /> };
}
