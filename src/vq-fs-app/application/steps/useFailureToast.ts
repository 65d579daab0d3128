import { logFsFailure } from '../../analytics/logFsFailure';
import { useToast } from '../../components/controls/useToast';

/** Gives a handler for `catch` that logs the failure and tells the applicant in these words. */
export function useFailureToast(message: string) {
  const toast = useToast();
  return (error: unknown) => {
    logFsFailure('A step of an application failed')(error);
    toast.caution({ message });
  };
}
