import { defaultLogger } from '@/core/logging/defaultLogger';

type Task = () => void | Promise<void>;

const tasks = new Set<Task>();

/** For whoever keeps something of the guest's outside the storage mirror. Runs whenever their session has ended. */
export function addSignOutTask(task: Task) {
  tasks.add(task);
  return () => {
    tasks.delete(task);
  };
}

/** A task that talks to a server may hang; it goes on by itself. */
const LONGEST_WAIT_MS = 2000;

async function runTask(task: Task) {
  try {
    await task();
  } catch (error) {
    defaultLogger.error({ error, message: 'Something of the signed-out guest could not be removed' });
  }
}

/** Starts them all at once, so that none which fails or hangs keeps another from running. */
export function runSignOutTasks() {
  return new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, LONGEST_WAIT_MS);
    Promise.all([...tasks].map(runTask)).then(() => {
      clearTimeout(timer);
      resolve();
    });
  });
}
