import type { ComponentType, ReactNode } from 'react';

/** The sheet that the SDK lays over the app. */
export interface AdyenDropIn {
  /** Does the next step of the payment: opens a bank's page, another app, … */
  handle(action: object): void;
  hide(isPaid: boolean): void;
}

export interface AdyenError {
  message: string;
  /** "canceledByShopper" when the traveller closed the sheet. */
  errorCode: string;
}

export interface AdyenCheckoutProps {
  config: {
    environment: 'test' | 'live-eu';
    clientKey: string;
    returnUrl: string;
    countryCode: string;
    amount: { value: number; currency: string };
    locale: string;
  };
  /** As the backend has answered them. */
  paymentMethods: object;
  /** The traveller has chosen how to pay. */
  onSubmit: (paymentData: Record<string, unknown>) => void;
  /** A step has brought something that the payment needs. */
  onAdditionalDetails: (details: Record<string, unknown>) => void;
  onError: (error: AdyenError) => void;
  children?: ReactNode;
}

/** What the app uses of the SDK that takes payments by card and Swish; the names are the SDK's. */
export interface AdyenSdk {
  AdyenCheckout: ComponentType<AdyenCheckoutProps>;
  /** Only inside of `AdyenCheckout`. */
  useAdyenCheckout(): { start: (kind: 'dropin') => void };
  AdyenDropIn: AdyenDropIn;
}
