import { setValueFor } from '../../core/storage/keyValueStorage';

const KEYS = ['FETCHED_COUPONS', 'SEEN_COUPONS', 'LOCALLY_VALIDATED_COUPONS'];

/** For the developers' reset: coupons that an earlier version stored. */
export async function clearCouponDataFromAsyncStorage(): Promise<void> {
  await Promise.all(KEYS.map((key) => setValueFor(key, [])));
}
