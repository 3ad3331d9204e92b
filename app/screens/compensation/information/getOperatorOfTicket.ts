import { Operators } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';

/** The operator of a ticket. If it has no name, it counts as this operator, who sold the ticket. */
export function getOperatorOfTicket({ validations: [first] = [], seasonAndZoneTicketInformation: product }: Trip) {
  const { id = '', displayName = '' } = first?.operator ?? {};
  const name = displayName || product?.operator;
  return name ? { id, displayName: name } : { id: Operators.TAVO, displayName: 'Tavo' };
}
