import { createElement, useEffect } from 'react';
import { AppState } from 'react-native';
import { nativeSdk } from './nativeSdk';
import type { UpdateService, Updates } from './types';

/** The script layer that came with the app, and no other. */
const absent: UpdateService = {
  getRunningUpdate: async () => null,
  sync: () => Promise.reject(new Error('This phone has no update service')),
};

const service = nativeSdk('TavoUpdates', () => absent, absent);

export const updates: Updates = {
  getRunningUpdate: () => service.getRunningUpdate(),
  sync: (options) => service.sync(options),
  // A component can't cross over to the phone's module.
  wrap(component, options) {
    if (service === absent) return component;
    const look = () => void service.sync(options).catch(() => {}); // the next return looks again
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
