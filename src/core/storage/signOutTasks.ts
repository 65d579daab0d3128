import { defaultLogger } from '../logging/defaultLogger';
import { withTimeLimit } from '../utils/general';
import noop from '../utils/noop';

type Task = () => void | Promise<void>;

const tasks = new Set<Task>();

/** For anything of the guest's that is kept outside `WebLocalStorage`. The task runs when their session ends. */
export function addSignOutTask(task: Task) {
  tasks.add(task);
  return () => {
    tasks.delete(task);
  };
}

/** How long a sign-out waits for its tasks. A slow one goes on in the background. */
const LONGEST_WAIT_MS = 2000;

async function runTask(task: Task) {
  try {
    await task();
  } catch (error) {
    defaultLogger.error({ error, message: 'Something of the signed-out guest could not be removed' });
  }
}

/** Starts them all at once, so that none which fails or hangs keeps another from running. */
export async function runSignOutTasks() {
  const running = Promise.all([...tasks].map(runTask));
  await withTimeLimit(running, LONGEST_WAIT_MS, 'A sign-out task takes long').catch(noop);
}
