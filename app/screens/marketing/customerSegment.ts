import { atom } from 'jotai';
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { baseFetchGet } from '../../core/http/typedFetch';
import { endpoints } from '../../core/http/userServiceEndpoints';
import { userIdAtom } from '../../core/session/userIdAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { type Loadable, useLoadable } from '../../core/state/useLoadable';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { analytics } from '../../platform/analytics';
import { marketing } from '../../platform/marketing';

const { boolean, object, string } = JsonDecoder;

const CustomerSegmentDataDecoder = object(
  {
    enturId: string,
    isPeriodebillettPendler: boolean,
    isStepfarePendler: boolean,
    isOfteReisende: boolean,
    isAvOgTilReisende: boolean,
    isKollektivReisende: boolean,
    isLangturReisende: boolean,
  },
  'CustomerSegmentDataDecoder',
);

/** The operator's classification of a traveller. */
export type CustomerSegmentData = DecodedValue<typeof CustomerSegmentDataDecoder>;

export const getCustomerSegmentDataForUser = (userId: string): Promise<CustomerSegmentData | null> =>
  baseFetchGet(endpoints.customerSegment(userId), CustomerSegmentDataDecoder).catch(() => null);

/** Everything except the id, which must not be passed on. */
const getFlags = ({ enturId: _, ...flags }: CustomerSegmentData): [name: string, value: string][] =>
  Object.entries(flags).map(([name, value]) => [name, String(value)]);

const customerSegmentDataSelector = atom(async (get): Promise<CustomerSegmentData | null> => {
  const userId = get(userIdAtom);
  const segment = userId ? await getCustomerSegmentDataForUser(userId) : null;
  if (segment?.enturId) {
    for (const [name, value] of getFlags(segment)) {
      analytics.setUserProperty(name, value).catch(doNothingAndReturnUndefined);
    }
  }
  return segment;
});
customerSegmentDataSelector.debugLabel = GlobalStateKeys.customerSegmentDataSelector;

export const useCustomerSegmentData = (): Loadable<CustomerSegmentData | null> =>
  useLoadable(customerSegmentDataSelector);

export function setCustomerSegmentUserAttributes(segment: CustomerSegmentData): void {
  for (const [name, value] of getFlags(segment)) marketing.setUserAttribute(`Customer Segment: ${name}`, value);
}
