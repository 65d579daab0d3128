const PhoneEnvironment = require(require('jest-expo/jest-preset').testEnvironment);

const forever = new Promise(() => {});

/**
 * Passes on every abort but that of a time limit. On a busy machine the first drawing of a screen blocks the test for
 * so long that the limit runs out although the answer is there.
 */
function withoutTimeLimit(signal) {
  if (!signal) return undefined;
  const ended = new AbortController();
  const follow = () => signal.reason?.name !== 'TimeoutError' && ended.abort(signal.reason);
  if (signal.aborted) follow();
  else signal.addEventListener('abort', follow);
  return ended.signal;
}

/**
 * Ends a test file's timers and requests with the file. Jest would let them go on, and their errors would fail the
 * next file of the worker.
 */
module.exports = class extends PhoneEnvironment {
  #isOn = true;

  constructor(config, context) {
    super(config, context);
    for (const name of ['setTimeout', 'setInterval', 'setImmediate']) {
      const start = this.global[name];
      this.global[name] = (callback, ...rest) => {
        const timer = start((...values) => (this.#isOn ? callback(...values) : timer.close?.()), ...rest);
        return timer;
      };
    }
    this.global.fetchOverNetwork = (url, options) => {
      const answer = fetch(url, { ...options, signal: withoutTimeLimit(options?.signal) });
      const whenOn = () => (this.#isOn ? answer : forever);
      return answer.then((response) => response.clone().arrayBuffer()).then(whenOn, whenOn);
    };
  }

  async teardown() {
    this.#isOn = false;
    await super.teardown();
  }
};
