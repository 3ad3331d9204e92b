import { getSum, ORE_PER_KRONE, type Ticket } from './journeyPrices.ts';
import type { Segment } from './orderStore.ts';

/** Multiplies the price of a ride's cheapest ticket if the previous ride has the cheapest ticket too. */
const FACTOR = 0.8;

const getConnectedPrices = ({ prices }: Ticket): number[] =>
  prices.map((price) => Math.round((price * FACTOR) / ORE_PER_KRONE) * ORE_PER_KRONE);

const isCheapest = (ticket: Ticket | undefined): boolean => ticket?.type === 'NON_FLEX';

/** A ticket's prices, which depend on the ticket for the previous ride. */
export const getPrices = (ticket: Ticket, previous: Ticket | undefined): number[] =>
  ticket.isOlderFlow && previous?.itinerary.id === ticket.itinerary.id && isCheapest(previous) && isCheapest(ticket)
    ? getConnectedPrices(ticket)
    : ticket.prices;

/** The cheapest tickets of all rides cost less together. They can't be combined with other tickets. */
export function connectCheapestTickets(ticketsOfRides: Ticket[][]) {
  const tickets = ticketsOfRides.flatMap(
    (offered) => offered.find((ticket) => isCheapest(ticket) && !ticket.isSoldOut) ?? [],
  );
  if (tickets.length < 2 || tickets.length < ticketsOfRides.length) return [];
  const connected = tickets.map((ticket, index) => {
    const { currency } = ticket.request;
    const value = getSum(getPrices(ticket, tickets[index - 1]));
    const saved = (ticket.value - value) / ORE_PER_KRONE;
    return {
      id: ticket.id,
      price: { value, currency },
      priceWithoutDiscount: { value: ticket.value, currency },
      forced: index > 0,
      ...(saved > 0 && { description: `Spar ${saved} kr med Lavpris på hele reisen` }),
    };
  });
  const value = getSum(connected.map(({ price }) => price.value));
  return [{ connectedPriceConfigurations: connected, price: { value, currency: tickets[0]?.request.currency } }];
}

export const getPlaceValue = ({ place, compartments }: Segment) => (place?.price?.value ?? 0) * compartments;

/** The price of all tickets, places and add-ons. */
export const getValue = (segments: Segment[]): number =>
  getSum(
    segments.flatMap((segment, index) => [
      ...getPrices(segment.ticket, segments[index - 1]?.ticket),
      getPlaceValue(segment),
      ...segment.seats.map(({ price = 0 }) => price),
      ...segment.addons.map(({ addon, quantity }) => addon.price.value * quantity),
    ]),
  );
