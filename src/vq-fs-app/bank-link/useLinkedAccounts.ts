/*
 * Loads the linked accounts and the link token together, so a failure of either request fails the
 * pair. A blur marks the screen as left, and a later focus then loads both again through `reload`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { accepted } from '../api/answers';
import { getExternalAccounts, getFundToken } from '../api/banking/bankLink';
import type { AccountType } from '../api/table/banking/accounts';
import { useLoaded } from '../api/useLoaded';
import { useFsNavigation } from '../navigation/useFsNavigation';

/** The guest's accounts at other banks, and the token with which to link one more. Read again on each return. */
export function useLinkedAccounts(accountType: AccountType) {
  const navigation = useFsNavigation();
  const { value, isLoading, hasFailed, reload } = useLoaded(accountType, () =>
    Promise.all([accepted(getExternalAccounts()), accepted(getFundToken(accountType))]),
  );
  // False until the first blur, so a focus event on the first visit does not repeat the load that
  // useLoaded already makes.
  const wasLeft = useRef(false);
  const onFocus = useEffectEvent(() => wasLeft.current && reload());

  useEffect(() => {
    const stops = [
      navigation.addListener('blur', () => {
        wasLeft.current = true;
      }),
      navigation.addListener('focus', () => onFocus()),
    ];
    // Both listeners are removed on unmount, or when the navigation object changes.
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);

  return { linkedAccounts: value?.[0], fundToken: value?.[1], isLoading, hasFailed, reload };
}
