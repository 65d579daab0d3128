/*
 * Loads the contacts a payment sheet can offer and splits them into the app's own user and
 * everyone else. Opening the sheet asks for the address book permission, and the answer goes to
 * `sync` as `hasAccess`, so the contacts load either way. `handleSync` lets the guest grant access
 * later and load again with it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useUser } from '../../contexts/userContext';
import type { ContactData } from '../model/people/contactData';
import { offerPermissionSettings, requestPermissionsAsync } from '../model/people/peopleLists';
import { useCachedContact } from './useCachedContact';

interface SyncState {
  people: ContactData[];
  /** A load without the address book is running. */
  isSyncInProgress: boolean;
  /** The lists were loaded with the address book. */
  isSyncDone: boolean;
  isFirstLoad: boolean;
}

const beforeSync: SyncState = { people: [], isSyncInProgress: false, isSyncDone: false, isFirstLoad: true };

/** The people that a sheet offers. Asks for the address book when the sheet opens. */
export function useUserContacts() {
  const kelmpayId = useUser().fsProfileUser?.kelmpayId;
  const { getAllContacts } = useCachedContact();
  const [{ people, ...progress }, setState] = useState(beforeSync);

  async function sync(hasAccess: boolean) {
    setState((state) => ({ ...state, isSyncInProgress: !hasAccess }));
    // A failed load is logged here and gives no list, so the update below keeps the people loaded
    // before.
    const loaded = await getAllContacts(hasAccess).catch(logFsFailure('The people to pay were not loaded'));
    setState((state) => ({
      people: loaded ?? state.people,
      isSyncInProgress: false,
      isSyncDone: hasAccess,
      isFirstLoad: false,
    }));
  }

  // As an effect event it stays out of the dependency list, so the permission is asked for once
  // per mount.
  const syncAtOpening = useEffectEvent(async () => sync(await requestPermissionsAsync()));
  useEffect(() => void syncAtOpening(), []);

  async function handleSync() {
    // The settings are offered only after a refusal. If that brings no access either, the state
    // stays as it was.
    if ((await requestPermissionsAsync()) || (await offerPermissionSettings())) await sync(true);
  }

  return {
    ...progress,
    contactDataExcludingAppUser: people.filter(({ id }) => id !== kelmpayId),
    appUser: people.filter(({ id }) => id === kelmpayId),
    handleSync,
  };
}
