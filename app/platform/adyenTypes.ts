import type { ComponentType, ReactNode } from 'react';

/** The SDK's payment sheet, which covers the app. */
export interface AdyenDropIn {
  /** Carries out the next step of the payment, such as opening a bank's page or another app. */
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
  /** The backend's answer, unchanged. */
  paymentMethods: object;
  /** Called when the traveller has chosen how to pay. */
  onSubmit: (paymentData: Record<string, unknown>) => void;
  /** Called with data that a step has returned and the payment needs. */
  onAdditionalDetails: (details: Record<string, unknown>) => void;
  onError: (error: AdyenError) => void;
  children?: ReactNode;
}

/** The parts of the SDK for card and Swish payments that the app uses. The names are the SDK's. */
export interface AdyenSdk {
  AdyenCheckout: ComponentType<AdyenCheckoutProps>;
  /** Only works inside of `AdyenCheckout`. */
  useAdyenCheckout(): { start: (kind: 'dropin') => void };
  AdyenDropIn: AdyenDropIn;
}
