import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';

/** Whether going back saves a slot's changes without asking. */
export const useEnableAutoSaveComboSlotChanges = () =>
  useExperiments().variant(RunningExperiments.AutoSaveComboSlotChanges, 'treatment');
