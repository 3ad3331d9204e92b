import moment, { type unitOfTime } from 'moment-timezone';

/** When data was last fetched; a selector that reads the marker loads again when it moves. */
export type LastFetched = string | null;

export const updateToNow = (): string => moment().format('YYYY-MM-DDTHH:mm:ss.SSSZ');

export function updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(
  lastFetched: LastFetched,
  unit: unitOfTime.Diff,
  amount: number,
): string {
  const age = lastFetched === null ? amount : moment().diff(moment(lastFetched), unit);
  // A phone's clock can be set back.
  return lastFetched !== null && age >= 0 && age < amount ? lastFetched : updateToNow();
}
