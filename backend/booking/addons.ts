import { type Addon, type BoughtAddon, isOwnBus, ORE_PER_KRONE, type RideLeg } from '../orders/journeyPrices.ts';
import { HttpError } from '../router.ts';

type Row = [id: string, type: string, name: string, description: string, kroner: number, status?: Addon['status']];

const ofBuses: Row[] = [['139', 'BIKE', 'Sykkelplass', 'Sykkelen henger bak på bussen.', 50]];
const ofLongTrains: Row[] = [
  ['1', 'EXTRA_LUGGAGE', 'Ekstra bagasje', 'Ett kolli til, inntil 30 kg.', 50],
  ['16', 'SPECIAL_LUGGAGE', 'Ski eller brett', 'Utsolgt på denne avgangen', 79, 'SOLD_OUT'],
  ['21', 'COMFORT_PACKAGE', 'Pute og pledd', 'Selges bare på nattog', 49, 'UNAVAILABLE'],
];

const LONG_RIDE = 240;

export const getMinutes = ({ duration: { days, hours, minutes } }: RideLeg): number =>
  (days * 24 + hours) * 60 + minutes;

export function getAddons(ride: RideLeg, currency: string): Addon[] {
  const isLongTrain = ride.mode === 'TRAIN' && getMinutes(ride) >= LONG_RIDE;
  const rows = isOwnBus(ride) ? ofBuses : isLongTrain ? ofLongTrains : [];
  return rows.map(([id, type, name, description, kroner, status = 'AVAILABLE']) => ({
    ...{ id, type, name, description, status },
    price: { value: kroner * ORE_PER_KRONE, currency },
    limit: 4,
  }));
}

/** The offered add-ons that the traveller wants. */
export const takeAddons = (offered: Addon[], wanted: { id: string; quantity: number }[]): BoughtAddon[] =>
  wanted.flatMap(({ id, quantity }) => {
    if (quantity === 0) return [];
    const addon = offered.find((one) => one.id === id);
    if (!addon) throw new HttpError(400, 'Tillegget finnes ikke på denne avgangen');
    if (addon.status !== 'AVAILABLE' || quantity > (addon.limit ?? quantity)) {
      throw new HttpError(409, `Det er ikke flere igjen av ${addon.name}`);
    }
    return { addon, quantity };
  });
