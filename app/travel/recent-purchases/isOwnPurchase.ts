/**
 * Several people may use a phone one after the other, and each sees the own purchases. One without a buyer is of a time
 * when nobody wrote that down.
 */
export const isOwnPurchase = (userId: string | null | undefined, purchase: { userId?: string | undefined }): boolean =>
  purchase.userId === undefined || purchase.userId === userId;
