/*
 * Gives a handler for `catch` that shows the failure's name and message in a toast and logs its
 * full description as indented JSON.
 */
import { useLogger } from '../../analytics/useLogger';
import { describeFailure } from '../../api/answers';
import { useToast } from '../../components/controls/useToast';
import { describeForGuest } from '../../copy/copy';

export function useOnError() {
  const toast = useToast();
  const { loggerError } = useLogger();
  return (error: unknown) => {
    const failure = describeFailure(error);
    toast.caution({ message: describeForGuest(`[${failure.name}]: ${failure.message}`) });
    loggerError(JSON.stringify(failure, null, 2));
  };
}
