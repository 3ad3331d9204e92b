/** Whether the signed-in traveller made this purchase. Old entries without a buyer count as everybody's. */
export const isOwnPurchase = (userId: string | null | undefined, purchase: { userId?: string | undefined }): boolean =>
  purchase.userId === undefined || purchase.userId === userId;
