import type { Dispatch, SetStateAction } from 'react';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';

/** What the details show; other departures of its legs change it. */
export interface ItineraryDetailsState {
  type: 'has-itinerary';
  itinerary: ItineraryV2;
  /** Whether the last change of a departure failed. */
  showErrorMessage: boolean;
  /** Why, if it wasn't for want of an answer: then trying again helps nobody. */
  refusal?: string | undefined;
  /** While another departure is fitted in, the itinerary can be read but neither changed nor bought. */
  isChangingDeparture?: boolean;
}

export type SetItineraryState = Dispatch<SetStateAction<ItineraryDetailsState>>;
