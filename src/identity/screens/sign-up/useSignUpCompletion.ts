import { useSignUpCompleteQuery } from '@/api/main/generated/signIn.hooks';

const POLL_INTERVAL_MS = 1000;

/** Asks again and again whether the servers have set up the new account with this address, until `stopPolling`. */
export function useSignUpCompletion(email?: string) {
  const { data, stopPolling } = useSignUpCompleteQuery({
    variables: { email: email ?? '' },
    skip: !email,
    pollInterval: POLL_INTERVAL_MS,
    fetchPolicy: 'network-only',
  });
  return { signUpCompleteData: data, stopPolling };
}
