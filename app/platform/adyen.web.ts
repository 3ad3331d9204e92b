/** A browser has none of the card-payment SDK's native parts. */
export const Adyen3DSecureManager = undefined;
export const AdyenCardViewNative = undefined;
export const RCTAdyenCardView = undefined;
