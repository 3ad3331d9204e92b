import { TurboModuleRegistry } from 'react-native';

/** Whether this phone's host can show a map. */
export const isMapAvailable: boolean = TurboModuleRegistry.get('RNMapsAirModule') !== null;
