import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { endpoints } from '../loyaltyEndpoints';

const { enumeration, failover, number, object } = JsonDecoder;

/** Kilograms of CO2 equivalents for one traveller: with this journey (`own`), and by car instead. */
const Co2eDecoder = object(
  {
    mode: failover('TRAIN', enumeration({ TRAIN: 'TRAIN', BUS: 'BUS' } as const, 'Co2eMode')),
    own: number,
    car: number,
  },
  'Co2eDecoder',
);
export type Co2e = DecodedValue<typeof Co2eDecoder>;

const UserCo2eDecoder = object({ numberOfTrips: number, own: number, car: number }, 'UserCo2eDecoder');

export const fetchItineraryCo2e = (itineraryId: string, isShortLived: boolean): Promise<Co2e> =>
  baseFetchGet(endpoints.itineraryCo2e(itineraryId, isShortLived), Co2eDecoder);

/** The total of all trips that the traveller has made. */
export const fetchUserCo2e = (userId: string) => baseFetchGet(endpoints.userCo2e(userId), UserCo2eDecoder);

/** How much less this journey emits than a car; undefined when the difference rounds to 0.0. */
export function getSavedKilograms({ own, car }: Pick<Co2e, 'own' | 'car'>): number | undefined {
  const saved = Math.round((car - own) * 10) / 10;
  return saved > 0 ? saved : undefined;
}
