import { type PropsWithChildren, useState } from 'react';
import { Text } from '@/vq-design-system/src';
import { useLoaded } from '../../api/useLoaded';
import { FailedState } from '../../components/content/FailedState';
import { useToast } from '../../components/controls/useToast';
import { getCopy } from '../../copy/copy';
import { appEnv } from '../../session/environment';
import { type FormType, readOutcome } from '../model/forms';
import { getFailureText } from '../model/formTokens';
import { FormSpinner, ZubWebForm } from './ZubWebForm';

interface CardFormProps {
  formType: FormType;
  /** The form's token is loaded again when this changes. */
  tokenKey: string;
  /** Gives nothing when there is nothing to fill in, as `noneMessage` then says. */
  getToken: () => Promise<{ token: string } | undefined>;
  noneMessage?: string;
  /** Shown as a toast when the page reports a failure. The form stays open. */
  failureMessage: string;
  onSuccess: () => void;
}

/** The body of a form's screen: the wait for the token, then the form, or why there is none. */
export function CardForm({
  formType,
  tokenKey,
  getToken,
  noneMessage,
  failureMessage,
  onSuccess,
}: CardFormProps) {
  const toast = useToast();
  const { value, error, hasFailed, isLoading, reload } = useLoaded(tokenKey, getToken);
  const [hasPageFailed, setHasPageFailed] = useState(false);

  const handleMessage = (text: string) => {
    const outcome = readOutcome(formType, JSON.parse(text));
    if (outcome === 'success') onSuccess();
    if (outcome === 'failure') toast.caution({ message: failureMessage });
  };

  const retry = () => {
    setHasPageFailed(false);
    reload();
  };

  if (isLoading) return <FormSpinner />;
  if (hasFailed) return <FailedState message={getFailureText(error)} onRetry={retry} />;
  if (!value) return <NoForm>{noneMessage}</NoForm>;
  if (hasPageFailed) return <FailedState message={getCopy().Global.Error.badConnection} onRetry={retry} />;
  return (
    <ZubWebForm
      formType={formType}
      token={value.token}
      testEnvironment={appEnv !== 'PRODUCTION'}
      onMessage={handleMessage}
      onError={() => setHasPageFailed(true)}
    />
  );
}

/** Stands in place of a form that there is nothing for. */
export const NoForm = ({ children }: PropsWithChildren) => (
  <Text p="4.5" textAlign="center">
    {children}
  </Text>
);
