import { useLogger } from '../../analytics/useLogger';
import { describeFailure } from '../../api/answers';
import { useToast } from '../../components/controls/useToast';

export function useOnError() {
  const toast = useToast();
  const { loggerError } = useLogger();
  return (error: unknown) => {
    const failure = describeFailure(error);
    toast.caution({ message: `[${failure.name}]: ${failure.message}` });
    loggerError(JSON.stringify(failure, null, 2));
  };
}
