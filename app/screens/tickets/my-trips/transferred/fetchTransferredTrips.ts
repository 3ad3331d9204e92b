import { type DecodedValue, JsonDecoder } from '../../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../../core/decoding/recovery';
import { baseFetchGet } from '../../../../core/http/typedFetch';
import { LogSource } from '../../../../core/logging/LogSource';
import { userIdAtom } from '../../../../core/session/userIdAtom';
import { appStore } from '../../../../core/state/appStore';
import { ticketEndpoints } from '../../../../travel/trips/api/ticketEndpoints';

const { failover, object, string } = JsonDecoder;

const TransferredTripDecoder = object(
  {
    orderId: string,
    /** The order id in the national sales system. */
    enturOrderId: failover('', string),
    operator: failover('', string),
    zones: failover('', string),
    passengerDescription: failover('', string),
  },
  'TransferredTripDecoder',
);
const TransferredTripsDecoder = lenientArray(TransferredTripDecoder, 'TransferredTripsDecoder', LogSource.TICKETS);

/** A ticket that the traveller sent and somebody else accepted. */
export type TransferredTrip = DecodedValue<typeof TransferredTripDecoder>;

export const fetchTransferredTrips = (): Promise<TransferredTrip[]> =>
  baseFetchGet(ticketEndpoints.transferredTrips(appStore.get(userIdAtom) ?? ''), TransferredTripsDecoder);
