const PhoneEnvironment = require(require('jest-expo/jest-preset').testEnvironment);

const forever = new Promise(() => {});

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
    this.global.fetchOverNetwork = (...request) => {
      const answer = fetch(...request);
      const whenOn = () => (this.#isOn ? answer : forever);
      return answer.then((response) => response.clone().arrayBuffer()).then(whenOn, whenOn);
    };
  }

  async teardown() {
    this.#isOn = false;
    await super.teardown();
  }
};
