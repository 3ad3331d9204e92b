import { NativeEventEmitter, NativeModules } from 'react-native';
import { buildSettings } from './buildSettings';
import type { VippsBridge } from './types';
import { createVippsBridgeStandIn } from './vippsBridgeStandIn';

const nativeBridge = NativeModules.VippsBridge;

const absent: VippsBridge = {
  initiatePayment: async () => {
    throw new Error('This build has no Vipps bridge');
  },
  followCallbacks: () => () => {},
};

const createBridge = (): VippsBridge => ({
  initiatePayment: (url) => nativeBridge.initiatePayment(url),
  followCallbacks(listener) {
    const subscription = new NativeEventEmitter(nativeBridge).addListener('VIPPS_CALLBACK', (link) =>
      listener(String(link)),
    );
    return () => subscription.remove();
  },
});

const createSubstitute = () => (buildSettings.ENV === 'production' ? absent : createVippsBridgeStandIn());

export const vippsBridge: VippsBridge = nativeBridge ? createBridge() : createSubstitute();
