import { useEffect, useEffectEvent } from 'react';
import { addSignOutTask } from './signOutTasks';

/** Runs when the guest signs out or another one takes their place, for as long as the caller is mounted. */
export function useSignOutTask(task: () => void) {
  const run = useEffectEvent(task);
  useEffect(() => addSignOutTask(() => run()), []);
}
