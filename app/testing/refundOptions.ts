/** The backend's answer for an order that can be refunded. */
export const refundOptions = {
  orderAmount: 100,
  refundAmount: 100,
  explanation: '',
  action: 'SHOW_REFUND_OPTIONS',
  nonRefundableItems: [],
  nonRefundableFeeItems: [],
  showPartialRefundInformation: false,
  currency: 'NOK',
};
