/** Place searches send requests during typing, so an earlier answer may arrive after the last letter. */
const TYPED = 2;

/** Needs no answer itself, but on a slow machine some requests from the start are still running. */
const STARTED = 2;

const byCard = { '"Betal med Visa" → the bank’s page': 1, 'approved → home': 2, '… → the ticket': 1 };

const toBergen = {
  'Reise fra: the last letter → Oslo S': TYPED,
  'Reise til: the last letter → Bergen stasjon': TYPED,
  'search → first journeys': 1,
  '… → first prices': 1,
};

/** Maximum number of answers that may be awaited one after the other following a press, by road. Default: none. */
export const answersInARow: Record<string, Record<string, number>> = {
  start: { 'start → home with its ticket': 1 },
  'sign-in': {
    'first start → search': STARTED,
    '"Logg inn" → the identity page': 1,
    'password sent → signed in': 3,
    '… → home with its ticket': 1,
  },
  'near search': {
    'Reise fra: the last letter → Drammen stasjon': TYPED,
    'Reise til: the last letter → Asker': TYPED,
    'search → first journeys': 1,
    '… → first prices': 1,
  },
  taxi: {
    'the taxi’s address → its first question': STARTED,
    'Fra: the last letter → Kirkegata 5': TYPED,
    'Til: the last letter → Rosenveien 5': TYPED,
    'both addresses → the time on the way': 2,
    '"Bestill taxi" → offers': 1,
    '"Betal med Vipps" → Vipps': 3,
    'approved → ordered': 2,
  },
  departures: {
    'Finn stoppested: the last letter → Oslo S': TYPED,
    'a station → its departures': 1,
    '"Ankomster" → arrivals': 1,
    'one of them → its stops': 1,
  },
  seat: { 'home → trains': 2, 'a train → its seats': 2, '"Velg plass" → reserved': 3 },
  'newer purchase': {
    ...toBergen,
    'journey → its details': 1,
    '"Fortsett" → types of ticket': 2,
    '"Fortsett" → Velg plass': 1,
    '"Til betaling" → ways to pay': 1,
    ...byCard,
  },
  'older purchase': { ...toBergen, '"Fortsett" → the ticket': 2, ...byCard },
  'zone ticket': { '"Lokalbillett" → its price': 2, '"Til betaling" → ways to pay': 2, ...byCard },
  'season ticket': {
    '"Periodebillett" → its kinds': 1,
    '"Vovav" → its price': 2,
    '"Til betaling" → ways to pay': 2,
    ...byCard,
  },
  'season ticket again': {
    'the ended ticket → "Gjenta kjøp"': 2,
    '"Til betaling" → ways to pay': 1,
    ...byCard,
  },
};
