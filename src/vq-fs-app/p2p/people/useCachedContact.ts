import { useMemo } from 'react';
import { useUser } from '../../contexts/userContext';
import { getPeople, refreshPeople } from '../model/people/peopleLists';

/** The signed-in guest's people. Both operations keep their identity for as long as the guest does. */
export function useCachedContact() {
  const kelmpayId = useUser().fsProfileUser?.kelmpayId;
  return useMemo(
    () => ({
      getAllContacts: (hasAddressBookAccess: boolean) => getPeople(kelmpayId, hasAddressBookAccess),
      updateContacts: () => refreshPeople(kelmpayId),
    }),
    [kelmpayId],
  );
}
