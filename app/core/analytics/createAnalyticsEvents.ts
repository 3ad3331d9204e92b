import { type EventParameters, trackEventToGA } from './trackEventToGA';

/** Returns one function per event name. Each feature makes its own table. */
export function createAnalyticsEvents<Name extends string>(
  ...names: Name[]
): Record<Name, (parameters?: EventParameters) => void> {
  const events = names.map((name) => [name, (parameters?: EventParameters) => trackEventToGA(name, parameters)]);
  return Object.fromEntries(events);
}
