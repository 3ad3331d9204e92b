/** What the planner reads of a flex ticket. */
export interface FlexTicket {
  id: string;
  passengerDescription: string;
  saleSystemOrderId: string;
  saleSystem?: string | undefined;
  saleSystemOperatorReference?: string | undefined;
  productId?: string | undefined;
}

/** There are no flex tickets to travel on yet. */
export const useUsableFlexTicket = (): FlexTicket | undefined => undefined;
