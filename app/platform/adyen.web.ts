/** The card-payment SDK has no native modules in a browser. */
export const Adyen3DSecureManager = undefined;
export const AdyenCardViewNative = undefined;
export const RCTAdyenCardView = undefined;
