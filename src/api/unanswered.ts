// For requests that move money. Without an answer, such a request may have been carried out, or may yet be.

const ANSWER_TIMEOUT_MS = 30_000;
/** A request that hasn't reached the servers by then never will. */
const IN_TRANSIT_MS = 60_000;

export const mayStillArrive = (sentAt: number) => Math.abs(Date.now() - sentAt) < IN_TRANSIT_MS;

export const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Turns silence into a failure. */
export function inTime<Answer>(request: Promise<Answer>) {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The servers have not answered')), ANSWER_TIMEOUT_MS);
  });
  return Promise.race([request, timeout]).finally(() => clearTimeout(timer));
}
