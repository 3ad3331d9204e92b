import moment, { type unitOfTime } from 'moment-timezone';

/** When data was last fetched. Selectors that read this load again when it changes. */
export type LastFetched = string | null;

export const updateToNow = (): string => moment().format('YYYY-MM-DDTHH:mm:ss.SSSZ');

export function updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(
  lastFetched: LastFetched,
  unit: unitOfTime.Diff,
  amount: number,
): string {
  const age = lastFetched === null ? amount : moment().diff(moment(lastFetched), unit);
  // The age is negative if the phone's clock was set back.
  return lastFetched !== null && age >= 0 && age < amount ? lastFetched : updateToNow();
}
