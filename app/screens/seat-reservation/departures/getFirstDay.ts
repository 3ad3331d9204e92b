import moment, { type Moment } from 'moment-timezone';
import type { Trip } from '../../../travel/trips/trip';

/** The first day on which a seat or spot can be reserved: a ticket may be bought long before it begins. */
export const getFirstDay = ({ earliestValidFrom }: Trip): Moment => moment.max(moment(), moment(earliestValidFrom));
