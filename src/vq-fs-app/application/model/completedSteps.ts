import { createTurns } from '@/platform/takeTurns';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import type { KycStep } from './applicationEnums';
import { getKYCStatus, patchKYCStep } from './kycApi';

/** The whole list is read and written back. If two updates ran at once, one would lose the other's steps. */
const inTurn = createTurns();

/** Returns the list with the new steps, even if saving it fails. Rejects if the list can't be read. */
export const recordSteps = (steps: readonly KycStep[]) =>
  inTurn(async () => {
    const known = (await accepted(getKYCStatus())).progress ?? [];
    const progress = [...known, ...steps.filter((step) => !known.includes(step))];
    if (progress.length > known.length) {
      await accepted(patchKYCStep(progress)).catch(logFsFailure('The completed steps were not saved'));
    }
    return progress;
  });

/** Never fails: a list that couldn't be read comes back empty. */
export const patchCompletedSteps = (steps: readonly KycStep[]) =>
  recordSteps(steps).catch((error: unknown): KycStep[] => {
    logFsFailure('The completed steps were not read')(error);
    return [];
  });

export const patchCompletedStep = (step: KycStep) => patchCompletedSteps([step]);
