import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { baseFetch } from '../../core/http/baseFetch';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { buildSettings } from '../../platform/buildSettings';

const { array, boolean, enumeration, number, object } = JsonDecoder;

/** The discounts that the service knows. Prices and orders also contain others. */
export const DiscountType = {
  REIS: 'REIS',
  SKYSS: 'SKYSS',
  STEPFARE: 'STEPFARE',
  STEPFARE_GJOVIKBANEN: 'STEPFARE_GJOVIKBANEN',
  STEPFARE_NORRLAND: 'STEPFARE_NORRLAND',
  STEPFARE_OSTLANDET: 'STEPFARE_OSTLANDET',
} as const;

export const DiscountTypeDecoder = enumeration(DiscountType, 'DiscountTypeDecoder');

/** The discounts of the local operators in Oslo and Bergen, which depend on the last 30 days. */
export const RollingDiscountTypes = [DiscountType.REIS, DiscountType.SKYSS] as const;
export type RollingDiscountType = (typeof RollingDiscountTypes)[number];

const RollingDiscountStatusDecoder = object(
  {
    discountType: DiscountTypeDecoder,
    numberOfTrips: number,
    /** In kroner. */
    moneySpent: number,
    discountPercentage: number,
    isPaused: boolean,
    minDiscountPercentage: number,
    maxDiscountPercentage: number,
    tripsRequiredForMaxDiscount: number,
    tripsRequiredBeforeDiscount: number,
  },
  'RollingDiscountStatusDecoder',
);

/** What a traveller has earned with one of the discounts. */
export type RollingDiscountStatus = DecodedValue<typeof RollingDiscountStatusDecoder>;

export const RollingDiscountStatusListDecoder = array(RollingDiscountStatusDecoder, 'RollingDiscountStatusListDecoder');

const ReadableEntriesDecoder = lenientArray(RollingDiscountStatusDecoder, 'RollingDiscountStatusListDecoder');

/** Logs and leaves out discounts that can't be decoded. An answer without a list counts as a failure. */
export async function getRollingDiscountStatus(): Promise<RollingDiscountStatus[]> {
  const json = await baseFetch(`${buildSettings.BASE_URL}/stepfare/rolling-discount/status`, {
    method: 'GET',
    headers: { Accept: 'application/json' },
    isPersonal: true,
  });
  const result = RollingDiscountStatusListDecoder.decode(json);
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.LADDERFARE, 'Error fetching rolling discount status', result.error);
  return ReadableEntriesDecoder.decodeToPromise(json);
}
