export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Ends as the work does, or fails with the message when the time is up first. The work itself goes on. */
export function withTimeLimit<Result>(work: Promise<Result>, limitMs: number, message: string) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(message)), limitMs);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}
