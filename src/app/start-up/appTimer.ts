import noop from '@/core/utils/noop';

/** Prints each note to the developer's console with the time since the logger was made. */
function getPerformanceLogger(name: string): (note: string) => void {
  if (!globalThis.performance?.now) return noop;
  const start = performance.now();
  return (note) => console.info(`[${name}: ${performance.now() - start}] ${note}`);
}

/** Counts from the moment the app's own code starts to load. */
export const appTimer = getPerformanceLogger('app');
