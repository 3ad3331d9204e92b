import type { OperatingSystem } from './types';

/** Set this local storage key to "android" or "ios" to try code for that phone in the browser. */
const POSE_AS = 'tavo.poseAs';

export const operatingSystem: OperatingSystem = {
  get name() {
    return window.localStorage.getItem(POSE_AS) ?? 'web';
  },
  get version() {
    return this.name === 'android' ? 36 : '18.0';
  },
  isPad: false,
};
