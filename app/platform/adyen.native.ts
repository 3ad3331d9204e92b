import { NativeModules, requireNativeComponent } from 'react-native';

/** Native modules of the card-payment SDK, registered by the host. */
export const { Adyen3DSecureManager, AdyenCardViewNative } = NativeModules;
export const RCTAdyenCardView = requireNativeComponent('AdyenCardViewNative');
