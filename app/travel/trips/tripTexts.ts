import { homeMenuTexts } from '../../core/texts/homeMenuTexts';
import { isTripSeasonTicket, isTripSingleZoneTicket } from './itemKinds';
import type { Trip } from './trip';

/** Joined so that a long title may break beside the dash. */
export const getFromAndToText = ({ from, to }: { from: string; to: string }) => `${from}\u200B–\u200B${to}`;

export function getFromAndToForTrip({ itinerary, seasonAndZoneTicketInformation: product }: Trip): string {
  if (itinerary) return getFromAndToText({ from: itinerary.from.displayName, to: itinerary.to.displayName });
  if (product?.from && product.to) return getFromAndToText({ from: product.from, to: product.to });
  return product?.zones?.join(', ') ?? '';
}

export function getTripTypeDescription(trip: Trip, isReceived = false): string {
  if (isTripSeasonTicket(trip)) return trip.seasonAndZoneTicketInformation?.ticketDescription ?? '';
  if (isTripSingleZoneTicket(trip)) return homeMenuTexts(isReceived ? 'received_single_ticket' : 'single_ticket');
  return homeMenuTexts('trip_title');
}

/** The title of a zone ticket. */
export const getInfoText = (trip: Trip): string =>
  [getTripTypeDescription(trip), trip.seasonAndZoneTicketInformation?.zones?.join(', ')].filter(Boolean).join(', ');
