import { baseFetch } from '../../core/http/baseFetch';
import { buildSettings } from '../../platform/buildSettings';

const seatBaseUrl = `${buildSettings.BASE_URL}/seat`;

/** Seats on one leg of an order that is being bought. */
export interface ReserveSeatsRequest {
  orderId: string;
  /** The kind of place on the leg, or "UNKNOWN". */
  type: string;
  seats: { car: string | number; seatNumber: string | number; carType: string; compartmentNumber: number }[];
  /** The stops' codes in the national register. */
  fromNsrCode: string;
  toNsrCode: string;
}

export const reserveSeat_v2 = (request: ReserveSeatsRequest): Promise<unknown> =>
  baseFetch(`${seatBaseUrl}/reservations/reserve-seats`, {
    method: 'POST',
    headers: { Accept: 'application/json' },
    body: JSON.stringify(request),
  });
