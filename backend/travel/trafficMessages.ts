/*
 * Puts together the messages that go with a search result. The searched minute decides the travel
 * advice, and the journeys found decide the messages about disturbances. The current minute only
 * dates messages, such as the planned work, which is valid until a week from now.
 */
import moment from 'moment-timezone';
import { formatMinute } from './buildItinerary.ts';
import type { Journey } from './findJourneys.ts';
import { getClockOffset, type Trip } from './timetable.ts';

/**
 * In minutes, like the times it is added to: 10,080.
 */
const WEEK = 7 * 1440;

/** Days with special travel advice, as month and day. */
const ADVICES = [
  {
    from: '12-18',
    to: '12-31',
    title: 'Mange skal ut og reise i jula',
    description:
      'Kjøp billett i god tid, så er du sikret plass. Flere tog og busser er fulle rundt julaften og nyttår.',
  },
  {
    from: '06-20',
    to: '08-15',
    title: 'Sommer på sporet',
    description: 'Om sommeren blir det arbeidet mye på jernbanen. Søk opp reisen din på nytt dagen før du skal reise.',
  },
] as const;

function getTravelAdvices(minute: number) {
  // Month and day have leading zeros, so comparing them as text follows the calendar, and both
  // ends are included: "12-31" still matches the first advice. A period can't run past New Year,
  // because no day would be both after its start and before its end.
  const day = moment.tz(minute * 60_000, 'Europe/Oslo').format('MM-DD');
  const advices = ADVICES.filter(({ from, to }) => day >= from && day <= to).map(({ title, description }) => ({
    title,
    description,
    type: 'INFO',
  }));
  // A different offset 24 hours later means that the clocks change in between. That message then
  // goes before the seasonal advice.
  if (getClockOffset(minute) === getClockOffset(minute + 1440)) return advices;
  const title = 'Klokka stilles i natt';
  const description = 'Tidene i søket er riktige, men se etter at klokka di også er stilt før du går hjemmefra.';
  return [{ title, description, type: 'INFO' }, ...advices];
}

/**
 * A delay of 5 minutes doesn't count, one of 6 does.
 */
const isDisturbed = ({ isCancelled, delay }: Trip) => isCancelled || delay > 5;

function getDisturbances(journeys: readonly Journey[], now: number) {
  // The trip is read from the hop where each ride starts.
  const trips = journeys.flatMap(({ rides }) => rides.map(({ from }) => from.trip)).filter(isDisturbed);
  // Several disturbed trips on lines of the same name give a single message.
  const names = [...new Set(trips.map(({ line }) => line.name))];
  return names.map((name) => ({
    title: `Forsinkelser og innstillinger på ${name}`,
    description: `Avganger på ${name} er forsinket eller innstilt. Følg med på reisen din her i appen.`,
    type: 'IMPORTANT',
    lastUpdated: formatMinute(now - (now % 15)),
  }));
}

/** Messages for a search: advice for the day, current problems and planned work. */
export function getTrafficMessages(journeys: readonly Journey[], minute: number, now: number) {
  return {
    messages: getTravelAdvices(minute),
    unexpectedDeviationMessages: getDisturbances(journeys, now),
    plannedDeviationMessages: [
      {
        title: 'Færre tog i påsken',
        description: 'Det er arbeid på sporet flere steder i landet i påsken. Søk opp reisen din i god tid.',
        type: 'INFO',
        validTo: formatMinute(now + WEEK),
      },
    ],
  };
}
