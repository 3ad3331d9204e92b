import { useEffect, useState } from 'react';
import { type DecodedValue, JsonDecoder } from '../../../../core/decoding/JsonDecoder';
import { maybe } from '../../../../core/decoding/maybe';
import { baseFetch } from '../../../../core/http/baseFetch';
import { decodeAndLogErrors } from '../../../../core/http/typedFetch';
import {
  FetchError,
  type FetchRequestState,
  Loading,
  SuccessResponse,
} from '../../../../core/remoteData/FetchRequestState';
import { useTries } from '../../../../core/remoteData/failedReads';
import { buildSettings } from '../../../../platform/buildSettings';
import {
  getPositionOfSelectablePlace,
  isCurrentPosition,
  type SelectablePlace,
} from '../../../../travel/places/selectablePlace';
import { TaxiAddressDecoder } from '../../../../travel/taxi/TaxiAddress';

const TaxiPitchItineraryDecoder = JsonDecoder.object(
  {
    showTaxiPitch: maybe(JsonDecoder.boolean),
    estimatedDurationInSeconds: maybe(JsonDecoder.number),
    priceFromInOre: maybe(JsonDecoder.number),
    fromAddress: maybe(TaxiAddressDecoder),
    toAddress: maybe(TaxiAddressDecoder),
  },
  'TaxiPitchItineraryDecoder',
);

/** A taxi ride between two places. Empty when no taxi is available. */
export type TaxiPitchItinerary = DecodedValue<typeof TaxiPitchItineraryDecoder>;

interface Position {
  latitude: number;
  longitude: number;
}

const toText = ({ latitude, longitude }: Position) => `${latitude},${longitude}`;

export async function fetchTaxiPitchItinerary(
  from: Position,
  to: Position,
  signal: AbortSignal,
): Promise<TaxiPitchItinerary> {
  const url = `${buildSettings.TAXI_BASE_URL}/taxi/suggestion?from=${toText(from)}&to=${toText(to)}`;
  return decodeAndLogErrors(await baseFetch(url, { method: 'GET', signal }), TaxiPitchItineraryDecoder);
}

/** Looks up a taxi between two places. Only the response for the latest pair counts. */
export function useTaxiPitchItinerary(
  from: SelectablePlace,
  to: SelectablePlace,
): FetchRequestState<TaxiPitchItinerary> {
  const [state, setState] = useState<FetchRequestState<TaxiPitchItinerary>>(Loading);
  // The traveller's position may have changed while the app was away, and the taxi must come to the new one.
  const mayHaveMoved = [from, to].some(isCurrentPosition);
  const hasFailed = state.type === 'success' && state.body.showTaxiPitch === undefined;
  const tries = useTries(mayHaveMoved || hasFailed);
  useEffect(() => {
    const controller = new AbortController();
    const settle = (next: FetchRequestState<TaxiPitchItinerary>) => !controller.signal.aborted && setState(next);
    setState(Loading);
    Promise.all([getPositionOfSelectablePlace(from), getPositionOfSelectablePlace(to)]).then(
      async ([start, end]) => {
        const fetched = start && end ? fetchTaxiPitchItinerary(start, end, controller.signal) : undefined;
        settle(SuccessResponse((await fetched?.catch(() => undefined)) ?? {}));
      },
      (error) => settle(FetchError(error)),
    );
    return () => controller.abort();
  }, [from, to, tries]);
  return state;
}
