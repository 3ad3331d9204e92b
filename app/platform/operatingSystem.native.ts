import { Platform } from 'react-native';
import type { OperatingSystem } from './types';

export const operatingSystem: OperatingSystem = {
  get name() {
    return Platform.OS;
  },
  get version() {
    return Platform.Version;
  },
  get isPad() {
    return Platform.OS === 'ios' && Platform.isPad;
  },
};
