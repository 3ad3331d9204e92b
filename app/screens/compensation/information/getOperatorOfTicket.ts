import { Operators } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';

/** Whose ticket it is. Without a name it is taken for one of the app's own operator, who has sold it. */
export function getOperatorOfTicket({ validations: [first] = [], seasonAndZoneTicketInformation: product }: Trip) {
  const { id = '', displayName = '' } = first?.operator ?? {};
  const name = displayName || product?.operator;
  return name ? { id, displayName: name } : { id: Operators.TAVO, displayName: 'Tavo' };
}
