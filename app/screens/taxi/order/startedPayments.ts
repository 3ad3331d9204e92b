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

/** The order that a payment is for. */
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

/** Vipps ends unapproved payments long before this. */
const HOURS_TO_KEEP = 24;

const isRecent = ({ keptSince }: KeptPayment) => moment().diff(keptSince, 'hours') < HOURS_TO_KEEP;

/**
 * Payments without a known result, kept so that nobody orders a second taxi by mistake. They survive a restart. The
 * Vipps address isn't stored, because anyone who has it could pay.
 */
const keptPaymentsAtom = createAtom<KeptPayment[]>({
  key: GlobalStateKeys.StartedTaxiPayments,
  owner: 'phone', // each entry has its traveller's id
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

/** For a payment that has ended, or whose taxi the traveller knows about. */
export const forgetPayment = (offerId: string): void =>
  appStore.set(keptPaymentsAtom, (payments) => payments.filter(({ offer }) => offer.id !== offerId));

/** The payment of the current traveller. */
export function useStartedPayment(): KeptPayment | undefined {
  const userId = useUserId();
  return useAtomValue(keptPaymentsAtom).find((payment) => payment.userId === userId && isRecent(payment));
}
