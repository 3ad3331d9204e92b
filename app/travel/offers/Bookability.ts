import { type DecodedValue, type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';

const types = [
  'NOT_BOOKABLE',
  'FULLY_BOOKABLE',
  'PARTIALLY_BOOKABLE',
  'FULLY_BOOKABLE_FLEX_TICKET',
  'BOOKABLE_WITH_SWEDISH_REGION',
  'BOOKABLE_WITH_NORWEGIAN_REGION',
  'ALREADY_BOOKED_BY_TRAVEL_PASS',
  'BOOKABLE_TRAVEL_PASS',
  'RETRYABLE_ERROR',
  'INVALID_EMPLOYEE_RIGHTS',
  'NOT_BOOKABLE_FLEX_TICKET',
  'NO_INITIAL_PRICE',
  'BOOKABLE_ON_EXTERNAL_SITE',
] as const;

export type BookabilityType = (typeof types)[number];

/** Whether, how and where a whole journey can be bought. */
export interface Bookability {
  type: BookabilityType;
  summary?: string;
  description?: string;
  /** Only set when another company sells the journey. */
  externalLink?: ExternalLink;
}

const { isExactly, object, optional, string } = JsonDecoder;

export const ExternalLinkDecoder = object({ description: string, url: string }, 'ExternalLinkDecoder');

export type ExternalLink = DecodedValue<typeof ExternalLinkDecoder>;

export const BookableOnExternalSiteDecoder = object(
  { type: isExactly('BOOKABLE_ON_EXTERNAL_SITE'), externalLink: optional(ExternalLinkDecoder) },
  'BookableOnExternalSiteDecoder',
);

export const BookabilityDecoder = object(
  { type: string, summary: optional(string), description: optional(string) },
  'BookabilityDecoder',
).chain(({ type }): Decoder<Bookability> => {
  if (type === 'BOOKABLE_ON_EXTERNAL_SITE') return BookableOnExternalSiteDecoder;
  return (types as readonly string[]).includes(type) ? JsonDecoder.succeed : JsonDecoder.fail(`Error decoding ${type}`);
});

const FULLY: readonly BookabilityType[] = ['FULLY_BOOKABLE', 'FULLY_BOOKABLE_FLEX_TICKET', 'NO_INITIAL_PRICE'];

export const isFullyBookable = (bookability?: Bookability): boolean =>
  bookability !== undefined && FULLY.includes(bookability.type);
export const isPartiallyBookable = (bookability?: Bookability): boolean => bookability?.type === 'PARTIALLY_BOOKABLE';
export const isExternalBookable = (bookability?: Bookability): boolean =>
  bookability?.type === 'BOOKABLE_ON_EXTERNAL_SITE';
/** Whether the backend is still looking up the price. */
export const isRetryable = (bookability: Bookability): boolean => bookability.type === 'RETRYABLE_ERROR';
/** True also while the bookability isn't known. */
export const isBookable = (bookability?: Bookability): boolean => bookability?.type !== 'NOT_BOOKABLE';
