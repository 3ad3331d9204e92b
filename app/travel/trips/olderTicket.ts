import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';
import { OlderLegDecoder } from './olderLeg';
import { TicketIdDecoder } from './trip';

const { boolean, failover, number, object, string } = JsonDecoder;

const text = failover('', string);
const amount = failover(0, number);

const ConnectionDecoder = object({ description: string }, 'PeriodTicketConnectionDecoder');

/** The data on the receipt of an older ticket. */
const ReceiptDecoder = object(
  { mainProductDescription: text, purchaseDate: maybe(string), orderedBy: text, isCivTicket: failover(false, boolean) },
  'OlderReceiptDecoder',
);

/** Amounts in øre. Without the price the others mean nothing. */
const PriceDecoder = object(
  {
    price: number,
    vat: amount,
    vatRate: amount,
    vatBasis: amount,
    organizationName: text,
    organizationNumber: text,
  },
  'OlderPriceDecoder',
);

/** An older ticket. Most members are optional, since phones may have stored it before they existed. */
export const TicketDecoder = object(
  {
    ticketId: TicketIdDecoder,
    orderId: text,
    originalOrderId: maybe(string),
    bookingNumber: maybe(string),
    ticketType: text,
    description: maybe(string),
    isBusTicket: failover(false, boolean),
    validFrom: string,
    validTo: string,
    cancelledAt: maybe(string),
    isCancelled: maybe(boolean),
    stationFrom: text,
    stationTo: text,
    stationFromCity: text,
    stationToCity: text,
    viaStations: maybe(lenientArray(string, 'ViaStationsDecoder')),
    zoneInfo: text,
    operator: text,
    operatorDisplayName: text,
    passengerCategoryDescription: text,
    identification: maybe(object({ idRequired: maybe(boolean), name: maybe(string) }, 'IdentificationDecoder')),
    taxiStatus: maybe(string),
    legs: maybe(lenientArray(OlderLegDecoder, 'OlderLegsDecoder')),
    journeyAddons: maybe(
      lenientArray(object({ name: string, quantity: failover(1, number) }, 'JourneyAddonDecoder'), 'JourneyAddons'),
    ),
    soldAfterDeparture: maybe(boolean),
    belongsToThisDevice: failover(true, boolean),
    validationData: maybe(
      object(
        {
          token: string,
          fetchFrom: string,
          fetchTo: string,
          operatingTimeOffsetInMinutes: maybe(number),
          qrCode: maybe(string),
        },
        'OlderTicketValidationDataDecoder',
      ),
    ),
    receipt: maybe(ReceiptDecoder),
    price: maybe(PriceDecoder),

    // Only for season tickets.
    periodTicketName: maybe(string),
    periodTicketConnections: maybe(lenientArray(ConnectionDecoder, 'PeriodTicketConnectionsDecoder')),
    periodTicketConnectionFrom: maybe(ConnectionDecoder),
    periodTicketConnectionTo: maybe(ConnectionDecoder),
    topologyReferenceCode: maybe(string),
    productVersionCode: maybe(string),
    turnitPeriodTicketMetadata: maybe(object({ validityPeriod: maybe(string) }, 'TurnitPeriodTicketMetadataDecoder')),

    // Permissions and special features. Missing means no.
    isChangeable: maybe(boolean),
    isTransferable: maybe(boolean),
    isCancellable: maybe(boolean),
    isRenewable: maybe(boolean),
    isEligibleForExtraZones: maybe(boolean),
    isEmployeeTicket: maybe(boolean),
    isAgeIdRequired: maybe(boolean),
    hasSeatReservations: maybe(boolean),
    ticketGroup: maybe(string),
    changeTicketDescription: maybe(string),
  },
  'TicketDecoder',
);

export type Ticket = DecodedValue<typeof TicketDecoder> & { type: 'ticket' };
