import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import type { HostProps } from './types';

/** Registers the root component; the phone's host starts it and hands it its properties. */
export function startApp(name: string, root: ComponentType<HostProps>): void {
  AppRegistry.registerComponent(name, () => root);
}
