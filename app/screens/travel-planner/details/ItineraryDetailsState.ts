import type { Dispatch, SetStateAction } from 'react';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';

/** The journey on the details screen. Changing a departure replaces it. */
export interface ItineraryDetailsState {
  type: 'has-itinerary';
  itinerary: ItineraryV2;
  /** Whether the last change of a departure failed. */
  showErrorMessage: boolean;
  /** Why the change was refused. Missing when the request failed, which is the only case worth a retry. */
  refusal?: string | undefined;
  /** True while another departure is being fetched: the journey can be read but not changed or bought. */
  isChangingDeparture?: boolean;
}

export type SetItineraryState = Dispatch<SetStateAction<ItineraryDetailsState>>;
