const USUAL_MS = 1500;

/** A wait that `clearInterval` ends early. */
export function waitIntervalCancellable(ms = USUAL_MS) {
  let clearInterval = () => {};
  const promise = new Promise<true>((resolve) => {
    const timer = setTimeout(resolve, ms, true);
    clearInterval = () => {
      clearTimeout(timer);
      resolve(true);
    };
  });
  return { promise, clearInterval };
}

export const waitInterval = (ms = USUAL_MS) => waitIntervalCancellable(ms).promise;

/** Ends as the operation does, or fails when the time is up first. */
export const getTimeoutPromise = <Result>(operation: Promise<Result>, ms = USUAL_MS) =>
  Promise.race([operation, waitInterval(ms).then(() => Promise.reject())]);
