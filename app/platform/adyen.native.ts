import { NativeModules, requireNativeComponent } from 'react-native';

/** The native parts of the card-payment SDK, as the host registers them. */
export const { Adyen3DSecureManager, AdyenCardViewNative } = NativeModules;
export const RCTAdyenCardView = requireNativeComponent('AdyenCardViewNative');
