import type { TypedContact } from '../../contact/contactOfOrder';
import { createPurchaseAtom } from '../state/createPurchaseAtom';

/** What was typed for an order, so that a step back loses nothing. */
export const typedContactAtom = createPurchaseAtom<TypedContact | null>({
  key: 'BookingTypedContact',
  default: null,
});
