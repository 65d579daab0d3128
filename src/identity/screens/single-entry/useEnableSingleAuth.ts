import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';

/** Whether one entry of an e-mail address stands in for the tabs. */
export const useEnableSingleAuth = () =>
  useExperiments().variant(RunningExperiments.SingleAuthFlow, 'treatment') === true;
