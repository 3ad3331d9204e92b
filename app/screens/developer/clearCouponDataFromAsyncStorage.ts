import { setValueFor } from '../../core/storage/keyValueStorage';

const KEYS = ['FETCHED_COUPONS', 'SEEN_COUPONS', 'LOCALLY_VALIDATED_COUPONS'];

/** For the developers' reset: removes coupons stored by an earlier version. */
export async function clearCouponDataFromAsyncStorage(): Promise<void> {
  await Promise.all(KEYS.map((key) => setValueFor(key, [])));
}
