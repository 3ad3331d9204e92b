import type { Wagon } from '../../../../travel/legs/TrainFormation';
import type { PlatformMarkingData } from './extractDataForPlatformMarking';

type Sector = PlatformMarkingData['platformDetails']['sectors'][number];

/** The length of the ticket's wagon, and its position in a train that starts at `start`. */
export function getTicketWagon(wagons: Wagon[], wagonNumber: string | number, start: number) {
  let ticketWagonPosition = start;
  for (const { commercialNumber, length } of wagons) {
    if (commercialNumber === String(wagonNumber)) return { ticketWagonLength: length, ticketWagonPosition };
    ticketWagonPosition += length;
  }
  return { ticketWagonLength: 0, ticketWagonPosition };
}

/** Beyond the platform, it is the last sector. */
export function getTicketSectorName(position: number, sectors: Sector[]): string {
  let start = 0;
  for (const { name, length } of sectors) {
    if (start < position && position <= start + length) return name || (sectors.at(-1)?.name ?? '');
    start += length;
  }
  return sectors.at(-1)?.name ?? '';
}

/** The sector where the middle of the ticket's wagon stops. Limited to the platform, because a train may be longer. */
export function getSectorToWaitIn({ trainFormation, platformDetails, ticketWagonNr }: PlatformMarkingData): string {
  const { wagons, stopPoint } = trainFormation;
  const { ticketWagonLength, ticketWagonPosition } = getTicketWagon(wagons, ticketWagonNr, stopPoint);
  const middle = ticketWagonPosition + ticketWagonLength / 2;
  return getTicketSectorName(Math.max(middle, Number.MIN_VALUE), platformDetails.sectors);
}
