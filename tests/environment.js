const PhoneEnvironment = require(require('jest-expo/jest-preset').testEnvironment);

const forever = new Promise(() => {});

/**
 * A phone that is switched off when its test file ends. Jest lets timers and requests live on, and what they throw
 * then fails whichever file the worker runs next.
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
