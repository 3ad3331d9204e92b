import { useAtomValue } from 'jotai';
import moment, { type Moment } from 'moment-timezone';
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { maybe } from '../../../core/decoding/maybe';
import { lenientArray } from '../../../core/decoding/recovery';
import { userIdAtom, useUserId } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { type TaxiRoute, TaxiRouteDecoder } from '../../../travel/taxi/TaxiAddress';
import { type TaxiOffer, TaxiOfferDecoder } from '../../../travel/taxi/taxiOffer';

/** What was to be paid when a payment was begun. */
export interface StartedPayment {
  offer: TaxiOffer;
  route: TaxiRoute;
  pickUpTime: Moment | undefined;
  messageToCar: string | undefined;
}

interface KeptPayment extends StartedPayment {
  userId: string;
  keptSince: string;
}

const { object, string } = JsonDecoder;

const KeptPaymentDecoder = object<KeptPayment>(
  {
    offer: TaxiOfferDecoder,
    route: TaxiRouteDecoder,
    pickUpTime: maybe(string).map((time) => (time ? moment(time) : undefined)),
    messageToCar: maybe(string),
    userId: string,
    keptSince: string,
  },
  'KeptTaxiPaymentDecoder',
);

/** Long after Vipps has ended every payment that nobody approved. */
const HOURS_TO_KEEP = 24;

const isRecent = ({ keptSince }: KeptPayment) => moment().diff(keptSince, 'hours') < HOURS_TO_KEEP;

/**
 * Payments whose end nobody has heard of yet, so that no second taxi is ordered meanwhile. They outlive the app and wait
 * for their travellers, but without the address in Vipps, with which anybody could pay.
 */
const keptPaymentsAtom = createAtom<KeptPayment[]>({
  key: GlobalStateKeys.StartedTaxiPayments,
  owner: 'phone', // each entry names its traveller
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    'started-taxi-payments',
    lenientArray(KeptPaymentDecoder, 'KeptTaxiPaymentsDecoder').map((payments) => payments.filter(isRecent)),
  ),
});

export function keepPayment({ offer, route, pickUpTime, messageToCar }: StartedPayment): void {
  const userId = appStore.get(userIdAtom) ?? '';
  const kept = { offer, route, pickUpTime, messageToCar, userId, keptSince: moment().format() };
  appStore.set(keptPaymentsAtom, (payments) => [...payments.filter((one) => one.userId !== userId), kept]);
}

/** It is over, or the traveller knows of the taxi. */
export const forgetPayment = (offerId: string): void =>
  appStore.set(keptPaymentsAtom, (payments) => payments.filter(({ offer }) => offer.id !== offerId));

/** The traveller's own. */
export function useStartedPayment(): KeptPayment | undefined {
  const userId = useUserId();
  return useAtomValue(keptPaymentsAtom).find((payment) => payment.userId === userId && isRecent(payment));
}
