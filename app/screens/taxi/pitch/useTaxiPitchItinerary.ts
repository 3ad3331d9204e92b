import { type FetchRequestState, SuccessResponse } from '../../../core/remoteData/FetchRequestState';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import type { TaxiAddress } from '../TaxiAddress';

/** A taxi as another way between two places. */
export interface TaxiPitchItinerary {
  showTaxiPitch?: boolean;
  estimatedDurationInSeconds?: number;
  priceFromInOre?: number;
  fromAddress?: TaxiAddress;
  toAddress?: TaxiAddress;
}

const noTaxi = SuccessResponse<TaxiPitchItinerary>({});

/** Empty as after a failed request, until taxis can be ordered. */
export const useTaxiPitchItinerary = (
  _from: SelectablePlace,
  _to: SelectablePlace,
): FetchRequestState<TaxiPitchItinerary> => noTaxi;
