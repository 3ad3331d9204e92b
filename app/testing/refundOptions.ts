/** What the backend offers for an order whose money comes back. */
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
