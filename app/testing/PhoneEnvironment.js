import NativeEnvironment from 'jest-expo/src/preset/nativeEnvironment.js';
import { loadFindCramped } from './findCramped';

const findCramped = loadFindCramped();

/** Where the tests of the app run. What is loaded here serves all tests of a worker. */
export default class PhoneEnvironment extends NativeEnvironment {
  timers = [];

  async setup() {
    await super.setup();
    this.global.findCramped = await findCramped;
    for (const name of ['setTimeout', 'setInterval']) {
      const set = this.global[name];
      this.global[name] = (...values) => {
        const timer = set(...values);
        this.timers.push(timer);
        return timer;
      };
    }
  }

  /** Stops what the tests have left waiting. It would fail without the modules, and print that below green tests. */
  async teardown() {
    for (const timer of this.timers) clearTimeout(timer);
    await super.teardown();
  }
}
