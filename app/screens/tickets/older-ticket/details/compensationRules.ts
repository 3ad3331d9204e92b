import moment from 'moment-timezone';
import type { OlderLeg } from '../../../../travel/trips/olderLeg';

export function isLegDelayedEnoughForCompensationByLineType(
  scheduledArrival: string,
  lineName: string,
  realTimeArrival: string | undefined,
): boolean {
  if (!realTimeArrival) return false;
  const minutes = lineName.toLowerCase() === 'region' ? 60 : 30;
  return moment(realTimeArrival).startOf('minute').isAfter(moment(scheduledArrival).add(minutes, 'minutes'));
}

export const isItineraryDelayedEnoughForDiscountAndCompensation = (legs: OlderLeg[]): boolean =>
  legs.some(
    ({ arrivalTime, trainLineDetails: line, realTimeArrivalTime }) =>
      line !== undefined &&
      isLegDelayedEnoughForCompensationByLineType(arrivalTime, line.name ?? '', realTimeArrivalTime),
  );

export const hasCancellations = (legs: Pick<OlderLeg, 'cancellationInfo'>[]): boolean =>
  legs.some(({ cancellationInfo }) => Boolean(cancellationInfo));
