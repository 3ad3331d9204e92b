// Values that the backend uses in bought trips. Decoders accept unknown values, because a new operator must not make a
// ticket disappear.

export const SeasonOrZoneTicketBaseType = {
  SEASON_TICKET_STATION_BASED: 'SEASON_TICKET_STATION_BASED',
  SEASON_TICKET_ZONE_BASED: 'SEASON_TICKET_ZONE_BASED',
  SINGLE_TICKET_ZONE_BASED: 'SINGLE_TICKET_ZONE_BASED',
} as const;

/** Any other value is a journey of several legs. */
export const JourneyType = { SEASON_STATION: 'SEASON_STATION', ZONE: 'ZONE' } as const;

/** Whether a single zone ticket may be sent to another traveller, or came from one. */
export const SendToOthersType = { TRANSFERABLE: 'TRANSFERABLE', TRANSFERRED: 'TRANSFERRED' } as const;

export const Operators = {
  VOVAV: 'VOVAV',
  SKYSS: 'SKYSS',
  BRAKAR: 'BRAKAR',
  KOLUMBUS: 'KOLUMBUS',
  GOAHEAD: 'GOAHEAD',
  SJ_NORD: 'SJ_NORD',
  VESTFOLD_TELEMARK: 'VESTFOLD_TELEMARK',
  OSTFOLD_KOLLEKTIVTRAFIKK: 'OSTFOLD_KOLLEKTIVTRAFIKK',
  TAVO: 'TAVO',
} as const;

/** The kinds of seating. Other values name a type of seat, bed or compartment. */
export const SeatType = { FREE_SEATING: 'FREE_SEATING', FAMILY: 'FAMILY', PET_FREE: 'PET_FREE' } as const;

/** Add-ons for a ticket. */
export const AddonProductType = {
  LARGE_ANIMAL: 'LARGE_ANIMAL',
  SMALL_ANIMAL: 'SMALL_ANIMAL',
  BICYCLE: 'BICYCLE',
  WHEELCHAIR: 'WHEELCHAIR',
  STROLLER: 'STROLLER',
  WATER: 'WATER',
  COMFORT: 'COMFORT',
  EXTRA_BAGGAGE: 'EXTRA_BAGGAGE',
  SPECIAL_BAGGAGE: 'SPECIAL_BAGGAGE',
  BIKE_AND_SPECIAL_LUGGAGE: 'BIKE_AND_SPECIAL_LUGGAGE',
  SPECIAL_LUGGAGE_AND_BIKE: 'SPECIAL_LUGGAGE_AND_BIKE',
  VOICE_OF_NORWAY_AUDIOBOOK: 'VOICE_OF_NORWAY_AUDIOBOOK',
} as const;
