import type { PlaceKind } from './journeyPrices.ts';

const optionTo = (type: string, name: string) => ({ type, name });
const [women, men, anywhere, lower, upper] = [
  optionTo('LADIES', 'Med kvinner'),
  optionTo('MEN', 'Med menn'),
  optionTo('UNSPECIFIED_SEATING', 'Hvor som helst'),
  optionTo('LOWER_BED', 'Nederst'),
  optionTo('UPPER_BED', 'Øverst'),
] as const;

/** Places to sleep on a night train: a single bed or whole compartments. */
export const getNightPlaces = (currency: string, passengers: number): PlaceKind[] => [
  {
    accommodationType: 'SECOND_CLASS_BED_IN_SMALL_SLEEP_COMPARTMENT',
    name: 'Seng i delt kupé',
    description: 'Tre senger, håndkle og vann',
    price: { value: 35000 * passengers, currency },
    availablePlaceSelections: [
      {
        type: 'COMPARTMENT_TYPE',
        name: 'Hvem vil du dele med?',
        selectedPlace: women,
        availablePlaces: [women, men],
        optional: false,
      },
    ],
  },
  {
    accommodationType: 'SLEEP',
    name: 'Egen sovekupé',
    description: 'To senger, håndkle og vann',
    price: { value: 95000, currency },
    limit: { minimum: 1, maximum: 3 },
    availablePlaceSelections: [
      {
        type: 'PLACEMENT_ORIENTATION_SLEEP',
        name: 'Seng',
        selectedPlace: anywhere,
        availablePlaces: [anywhere, lower, upper],
        optional: true,
      },
    ],
  },
];
