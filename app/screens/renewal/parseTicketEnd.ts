import moment, { type Moment } from 'moment-timezone';

/** When the old ticket ends. Undefined if that is missing or invalid. */
export function parseTicketEnd(validTo: string | undefined): Moment | undefined {
  const end = moment(validTo ?? null, moment.ISO_8601);
  return end.isValid() ? end : undefined;
}
