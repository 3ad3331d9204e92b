import moment, { type Moment } from 'moment-timezone';

/** The end of the ticket to renew, or nothing where none is told or it can't be read. */
export function readEnd(validTo: string | undefined): Moment | undefined {
  const end = moment(validTo ?? null, moment.ISO_8601);
  return end.isValid() ? end : undefined;
}
