import { DeparturesAndArrivalsStackRoute } from '../../../core/navigation/routes/DeparturesAndArrivalsStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import type { SituationMessage } from '../../../travel/legs/SituationMessage';
import type { DeparturesOrArrivals } from '../journey/departuresOrArrivals';
import type { QuayWithStopPlaceJourneys, StopPlaceJourney } from '../journey/stopPlaceJourney';
import type { TimetablePlace } from '../search/toStopPlace';

export interface JourneyDetailsParams {
  journey: StopPlaceJourney;
  platform: string;
  quaySituations: SituationMessage[];
  departuresOrArrivals: DeparturesOrArrivals;
  searchDate: string;
  nsrStopPlaceCode: string;
  place: TimetablePlace;
}

export function openJourneyDetails(
  navigation: Navigation,
  journey: StopPlaceJourney,
  { platform, situations, nsrStopPlaceCode }: QuayWithStopPlaceJourneys,
  place: TimetablePlace,
  departuresOrArrivals: DeparturesOrArrivals,
): void {
  const params: JourneyDetailsParams = {
    journey,
    platform,
    quaySituations: situations,
    departuresOrArrivals,
    searchDate: journey.date,
    nsrStopPlaceCode,
    place,
  };
  navigation.navigate(DeparturesAndArrivalsStackRoute.JOURNEY_DETAILS, params);
}
