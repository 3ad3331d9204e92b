import type { World } from '../world.ts';

/** An older ticket in the format of the app. Fields that aren't listed are sent unchanged. */
export interface OlderTicket {
  ticketId: string;
  orderId: string;
  /** Local times, without an offset. */
  validFrom: string;
  validTo: string;
  validationData: { token: string; fetchFrom: string; fetchTo: string; operatingTimeOffsetInMinutes: number };
  price: { price: number };
  cancelledAt?: string;
  isCancellable?: boolean;
  [more: string]: unknown;
}

interface Holding {
  userId: string;
  /** The phone that holds the ticket: the first one that requested it. */
  installationId?: string;
  from: number;
  to: number;
  ticket: OlderTicket;
}

const holdingsOf = new WeakMap<World, Holding[]>();

/** All older tickets and their owners. */
export function getHoldings(world: World): Holding[] {
  const holdings = holdingsOf.get(world) ?? [];
  holdingsOf.set(world, holdings);
  return holdings;
}

/** The format of older services. */
export const toLocalTime = (time: number): string =>
  new Intl.DateTimeFormat('sv', { timeZone: 'Europe/Oslo', dateStyle: 'short', timeStyle: 'medium' })
    .format(time)
    .replace(' ', 'T');

/** Milliseconds for which a ticket stays active after its end. */
const LATE = 2 * 3_600_000;

/** The list in which the ticket appears. */
const getList = ({ ticket, to }: Holding, now: number) => {
  if (ticket.cancelledAt) return 'cancelled';
  return to <= now - LATE ? 'completed' : 'active';
};

/**
 * A traveller's older tickets in one of the lists. Only the phone that holds a ticket gets the data to load its code.
 */
export function findOlderTickets(
  world: World,
  userId: string,
  list: ReturnType<typeof getList>,
  installationId: unknown,
): object[] {
  const now = world.now().getTime();
  const found = getHoldings(world).filter((one) => one.userId === userId && getList(one, now) === list);
  return found.map((holding) => {
    holding.installationId ??= String(installationId);
    const belongsToThisDevice = holding.installationId === installationId;
    const { validationData, ...ticket } = holding.ticket;
    const isCancellable = ticket.isCancellable && holding.from > now;
    return { ...ticket, isCancellable, belongsToThisDevice, ...(belongsToThisDevice && { validationData }) };
  });
}

/** The data from which the codes of valid tickets are created. */
export const getOlderValidations = (world: World) =>
  getHoldings(world)
    .filter(({ ticket }) => !ticket.cancelledAt)
    .map(({ ticket: { ticketId, validationData }, from, to }) => ({
      ticketId,
      validFrom: new Date(from).toISOString(),
      validTo: new Date(to).toISOString(),
      validationFetchInfo: validationData,
    }));
