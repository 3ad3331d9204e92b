/*
 * Provides the sources from which a screen works out its local operator: the operator at the
 * phone's position, the operators on sale and the last chosen one. The first two are loaded, and
 * all their loads hang on one counter, so a single increase of it refreshes the position and both
 * lists. The last choices are persisted atoms, which the counter doesn't touch. Zone and season
 * tickets have separate lists and separate choices, and screens read them through the hooks at the
 * end.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { type Loadable, useLoadable } from '../../core/state/useLoadable';
import { asyncStorageWithSetSelfEffect } from '../../core/storage/asyncStorageWithSetSelfEffect';
import { type LocalOperator, LocalOperatorDecoder } from '../../travel/operators/LocalOperator';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import { type SeasonTicketOperator, SeasonTicketOperatorDecoder } from '../../travel/operators/SeasonTicketOperator';
import { getLocalOperators } from '../../travel/period-products/seasonTicketApi';
import { fetchZoneTicketLocalOperators } from '../../travel/period-products/zoneTicketApi';
import { createReloadingLoadable } from './createReloadingLoadable';
import { getCurrentOperatorFromGeoposition } from './getCurrentOperatorFromGeoposition';

/** Counts returns to the app, because the traveller may be somewhere else. */
export const GeolocationRefetchAtom = createAtom({
  key: GlobalStateKeys.GeolocationRefetchAtom,
  owner: 'phone',
  default: 0,
});

/** An unknown position isn't an error, it just means that there is no operator. */
const OperatorFromGeolocationSelector = createReloadingLoadable<OperatorFilter | undefined>(
  GeolocationRefetchAtom,
  getCurrentOperatorFromGeoposition,
  { state: 'hasValue', contents: undefined },
);
/**
 * Unlike the position, the lists have no fallback, so a failed first load gives `hasError`. After
 * one success, a failed reload keeps the earlier list.
 */
const ZoneTicketLocalOperatorsSelector = createReloadingLoadable(GeolocationRefetchAtom, fetchZoneTicketLocalOperators);
const SeasonTicketLocalOperatorsSelector = createReloadingLoadable(GeolocationRefetchAtom, getLocalOperators);

/**
 * Both decoders are optional because the atoms hold undefined until the traveller has chosen an
 * operator.
 */
const ZoneTicketLocalOperatorAtomDecoder = JsonDecoder.optional(LocalOperatorDecoder);
const SeasonTicketLocalOperatorAtomDecoder = JsonDecoder.optional(SeasonTicketOperatorDecoder);

/** The operator whose zone tickets the traveller chose last. */
export const zoneTicketLocalOperatorAtom = createAtom<LocalOperator | undefined>({
  key: GlobalStateKeys.ZoneTicketLocalStorageOperatorAtom,
  owner: 'phone',
  default: undefined,
  persistence: asyncStorageWithSetSelfEffect('selected-local-operator', ZoneTicketLocalOperatorAtomDecoder),
});

/** The same for season tickets. */
export const seasonTicketLocalOperatorAtom = createAtom<SeasonTicketOperator | undefined>({
  key: GlobalStateKeys.SeasonTicketLocalStorageOperatorAtom,
  owner: 'phone',
  default: undefined,
  persistence: asyncStorageWithSetSelfEffect(
    'selected-local-operator-season-ticket',
    SeasonTicketLocalOperatorAtomDecoder,
  ),
});

export const useGetOperatorFromGeolocation = (): Loadable<OperatorFilter | undefined> =>
  useAtomValue(OperatorFromGeolocationSelector);
export const useGetZoneTicketLocalOperators = (): Loadable<LocalOperator[]> =>
  useAtomValue(ZoneTicketLocalOperatorsSelector);
export const useGetSeasonTicketLocalOperators = (): Loadable<SeasonTicketOperator[]> =>
  useAtomValue(SeasonTicketLocalOperatorsSelector);
/**
 * These return loadables like the hooks above, so that `useCurrentLocalOperator` can combine all
 * three sources and wait until each has answered.
 */
export const useGetZoneTicketOperatorFromAsyncStorage = () => useLoadable(zoneTicketLocalOperatorAtom);
export const useGetSeasonTicketOperatorFromAsyncStorage = () => useLoadable(seasonTicketLocalOperatorAtom);

/** Call this on each return to the app. */
export function useReloadGeoLocation(): () => void {
  // Setting without reading means that the calling component isn't rendered again when the count
  // changes. The value itself carries no meaning: going from 0 to 1 matters only because it
  // differs, which makes the loaders run again.
  const setCount = useSetAtom(GeolocationRefetchAtom);
  return () => setCount((count) => count + 1);
}
