import { type ComponentType, createElement } from 'react';
import { AppRegistry, NativeModules } from 'react-native';
import { buildSettings } from './buildSettings';
import type { HostProps } from './types';

export function startApp(name: string, root: ComponentType<HostProps>): void {
  AppRegistry.registerComponent(name, () => root);
  if (buildSettings.ENV === 'production' || NativeModules.BrenkNativeBridge) return;
  // A development build without the host starts "main" without props, so they are set here.
  const hostProps: HostProps = { language: 'no', isNotchPhone: false, uriPrefix: buildSettings.URL_SCHEME };
  AppRegistry.registerComponent('main', () => () => createElement(root, hostProps));
}
