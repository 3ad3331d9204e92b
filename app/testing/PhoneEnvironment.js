import NativeEnvironment from 'jest-expo/src/preset/nativeEnvironment.js';
import { loadFindCramped } from './findCramped';

const findCramped = loadFindCramped();

/** Where the tests of the app run. What is loaded here serves all tests of a worker. */
export default class PhoneEnvironment extends NativeEnvironment {
  async setup() {
    await super.setup();
    this.global.findCramped = await findCramped;
  }
}
