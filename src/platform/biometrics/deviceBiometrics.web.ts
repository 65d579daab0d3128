/*
 * Plays a face sensor in the browser, with the buttons of a sheet in place of a scan. The setting
 * is read at each call and decides what all four methods answer.
 */
import { readBuildSettings } from '../build/buildSettings';
import { showStandInSheet } from '../standInSheet.web';
import { BiometricKind, type BiometricResult, type DeviceBiometrics } from './biometricsTypes';

/** A browser has no sensor. The setting `standInBiometrics` makes it pretend to have one. */
const getSensor = () => readBuildSettings<{ standInBiometrics: 'enrolled' | 'empty' }>().standInBiometrics;

/**
 * The keys are also the labels of the sheet's buttons, so the label that is pressed finds its
 * result. Change them together with the list in `prompt`.
 */
const answers = {
  Recognise: { success: true },
  'Lock out': { success: false, error: 'lockout' },
  Cancel: { success: false, error: 'user_cancel' },
} satisfies Record<string, BiometricResult>;

export const deviceBiometrics: DeviceBiometrics = {
  hasHardware: async () => Boolean(getSensor()),
  isEnrolled: async () => getSensor() === 'enrolled',
  getKinds: async () => (getSensor() ? [BiometricKind.Face] : []),
  async prompt({ promptMessage } = {}) {
    // Both refusals come before the sheet. With 'empty' there is hardware but nothing enrolled, so
    // the answer is 'not_enrolled'.
    if (!getSensor()) return { success: false, error: 'not_available' };
    if (getSensor() !== 'enrolled') return { success: false, error: 'not_enrolled' };
    const lines = promptMessage ? [promptMessage] : [];
    return answers[await showStandInSheet('Biometrics', lines, ['Recognise', 'Lock out', 'Cancel'])];
  },
};
