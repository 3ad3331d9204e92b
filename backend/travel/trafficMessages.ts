import moment from 'moment-timezone';
import { formatMinute } from './buildItinerary.ts';
import type { Journey } from './findJourneys.ts';
import { say } from './say.ts';
import type { Stop } from './stops.ts';
import type { Trip } from './timetable.ts';

const WEEK = 7 * 1440;

/** Days on which travelling is different, as month and day. */
const ADVICES = [
  {
    from: '12-18',
    to: '12-31',
    title: ['Mange skal ut og reise i jula', 'Många reser i jul'],
    description: [
      'Kjøp billett i god tid, så er du sikret plass. Flere tog og busser er fulle rundt julaften og nyttår.',
      'Köp biljett i god tid så får du säkert plats. Flera tåg och bussar är fulla kring julafton och nyår.',
    ],
  },
  {
    from: '06-20',
    to: '08-15',
    title: ['Sommer på sporet', 'Sommar på spåret'],
    description: [
      'Om sommeren blir det arbeidet mye på jernbanen. Søk opp reisen din på nytt dagen før du skal reise.',
      'På sommaren pågår många arbeten på järnvägen. Sök din resa igen dagen innan du ska åka.',
    ],
  },
] as const;

const offsetAt = (minute: number) => moment.tz(minute * 60_000, 'Europe/Oslo').utcOffset();

function getTravelAdvices(minute: number, place: Stop | undefined) {
  const day = moment.tz(minute * 60_000, 'Europe/Oslo').format('MM-DD');
  const advices = ADVICES.filter(({ from, to }) => day >= from && day <= to).map(({ title, description }) => ({
    title: say(place, title[0], title[1]),
    description: say(place, description[0], description[1]),
    type: 'INFO',
  }));
  if (offsetAt(minute) === offsetAt(minute + 1440)) return advices;
  const title = say(place, 'Klokka stilles i natt', 'Klockan ställs om i natt');
  const description = say(
    place,
    'Tidene i søket er riktige, men se etter at klokka di også er stilt før du går hjemmefra.',
    'Tiderna i sökningen stämmer, men kontrollera att din klocka också är omställd innan du går hemifrån.',
  );
  return [{ title, description, type: 'INFO' }, ...advices];
}

const isDisturbed = ({ isCancelled, delay }: Trip) => isCancelled || delay > 5;

function getDisturbances(journeys: readonly Journey[], now: number, place: Stop | undefined) {
  const trips = journeys.flatMap(({ rides }) => rides.map(({ from }) => from.trip)).filter(isDisturbed);
  const names = [...new Set(trips.map(({ line }) => line.name))];
  return names.map((name) => ({
    title: say(place, `Forsinkelser og innstillinger på ${name}`, `Förseningar och inställda avgångar på ${name}`),
    description: say(
      place,
      `Avganger på ${name} er forsinket eller innstilt. Følg med på reisen din her i appen.`,
      `Avgångar på ${name} är försenade eller inställda. Följ din resa här i appen.`,
    ),
    type: 'IMPORTANT',
    lastUpdated: formatMinute(now - (now % 15)),
  }));
}

/** What there is to know about a search: advice for its day, what goes wrong now, and what is planned. */
export function getTrafficMessages(journeys: readonly Journey[], minute: number, now: number) {
  const [call] = journeys[0]?.rides[0]?.from.trip.calls ?? [];
  return {
    messages: getTravelAdvices(minute, call?.stop),
    unexpectedDeviationMessages: getDisturbances(journeys, now, call?.stop),
    plannedDeviationMessages: [
      {
        title: say(call?.stop, 'Færre tog i påsken', 'Färre tåg i påsk'),
        description: say(
          call?.stop,
          'Det er arbeid på sporet flere steder i landet i påsken. Søk opp reisen din i god tid.',
          'Det är spårarbeten på flera håll i landet i påsk. Sök din resa i god tid.',
        ),
        type: 'INFO',
        validTo: formatMinute(now + WEEK),
      },
    ],
  };
}
