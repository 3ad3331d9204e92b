import { createElement, useEffect } from 'react';
import { AppState } from 'react-native';
import { nativeSdk } from './nativeSdk';
import type { UpdateService, Updates } from './types';

/** Used without an update service: the app stays on the script that it was installed with. */
const absent: UpdateService = {
  getRunningUpdate: async () => null,
  sync: () => Promise.reject(new Error('This phone has no update service')),
};

const service = nativeSdk('TavoUpdates', () => absent, absent);

export const updates: Updates = {
  getRunningUpdate: () => service.getRunningUpdate(),
  sync: (options) => service.sync(options),
  // Done here, since a component can't be passed to the native module.
  wrap(component, options) {
    if (service === absent) return component;
    const look = () => void service.sync(options).catch(() => {}); // the next return to the app tries again
    return function UnderUpdateService(props) {
      useEffect(() => {
        look();
        const subscription = AppState.addEventListener('change', (state) => state === 'active' && look());
        return () => subscription.remove();
      }, []);
      return createElement(component, props);
    };
  },
};
