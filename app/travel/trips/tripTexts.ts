import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { getFromAndToText } from '../places/getFromAndToText';
import { isTripSeasonTicket, isTripSingleZoneTicket } from './itemKinds';
import { ticketWords } from './ticketWords';
import type { Trip } from './trip';

const text = createTextWithBundle({
  single_ticket: ticketWords.single_ticket,
  received_single_ticket: { no: 'Mottatt enkeltbillett', sv: 'Mottagen enkelbiljett', en: 'Received single ticket' },
  trip_title: { no: 'Reise', sv: 'Resa', en: 'Journey' },
});

export function getFromAndToForTrip({ itinerary, seasonAndZoneTicketInformation: product }: Trip): string {
  if (itinerary) return getFromAndToText({ from: itinerary.from.displayName, to: itinerary.to.displayName });
  if (product?.from && product.to) return getFromAndToText({ from: product.from, to: product.to });
  return product?.zones?.join(', ') ?? '';
}

export function getTripTypeDescription(trip: Trip, isReceived = false): string {
  if (isTripSeasonTicket(trip)) return trip.seasonAndZoneTicketInformation?.ticketDescription ?? '';
  if (isTripSingleZoneTicket(trip)) return text(isReceived ? 'received_single_ticket' : 'single_ticket');
  return text('trip_title');
}

/** The title of a zone ticket. */
export const getInfoText = (trip: Trip): string =>
  [getTripTypeDescription(trip), trip.seasonAndZoneTicketInformation?.zones?.join(', ')].filter(Boolean).join(', ');
