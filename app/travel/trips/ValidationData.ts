import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { TicketIdDecoder } from './trip';

const { number, object, string } = JsonDecoder;

export const ValidationDataDecoder = object(
  {
    ticketId: TicketIdDecoder,
    /** The operating day on which the record is valid, as YYYY-MM-DD. */
    validationDataValidDate: string,
    validationImage: maybe(string),
    validationImageColor: maybe(string),
    validationImageSpeed: maybe(number),
    qrCode: maybe(string),
    qrCodeImage: maybe(string),
  },
  'ValidationDataDecoder',
);

/** What an inspector sees of one ticket on one operating day. */
export type ValidationData = DecodedValue<typeof ValidationDataDecoder>;

export const hasSomethingToShow = ({ validationImage, qrCode }: ValidationData): boolean =>
  Boolean(validationImage || qrCode);

/** Different sources write the same ticket id with spaces or leading zeros. */
export const normalizeTicketId = (ticketId: string | number): string =>
  String(ticketId)
    .replace(/\s/g, '')
    .replace(/^0+(?=.)/, '');

export const isSameTicket = (one: string | number, other: string | number): boolean =>
  normalizeTicketId(one) === normalizeTicketId(other);
