import { logFsFailure } from '../analytics/logFsFailure';

type Task = () => unknown;

const tasks = new Set<Task>();

/**
 * For data outside the providers. The task runs when the guest's session ends and when the host has another guest.
 */
export function addWipeTask(task: Task) {
  tasks.add(task);
  return () => void tasks.delete(task);
}

export async function runWipeTasks() {
  const run = async (task: Task) => task();
  await Promise.all(
    [...tasks].map((task) => run(task).catch(logFsFailure('Something of the guest was not wiped'))),
  );
}
