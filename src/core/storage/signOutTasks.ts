import { defaultLogger } from '@/core/logging/defaultLogger';

type Task = () => void | Promise<void>;

const tasks = new Set<Task>();

/** For whoever keeps something of the guest's outside the storage mirror: it must be gone after a sign-out. */
export function addSignOutTask(task: Task) {
  tasks.add(task);
  return () => {
    tasks.delete(task);
  };
}

/** Runs them all, also when one fails. */
export async function runSignOutTasks() {
  for (const task of tasks) {
    try {
      await task();
    } catch (error) {
      defaultLogger.error({ error, message: 'Something of the signed-out guest could not be removed' });
    }
  }
}
