import { useAtomValue } from 'jotai';
import { showVovavCampaignPopupAtom } from '../../../core/lifecycle/startPopupAtoms';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { useLoadable } from '../../../core/state/useLoadable';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { useStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { useMostRecentZoneTickets } from '../../../travel/recent-purchases/expressPurchaseZoneTickets';
import { useMostRecentSeasonTickets } from '../../../travel/recent-purchases/purchasedSeasonTickets';
import { useGetOperatorFromGeolocation } from '../../local-operators/localOperatorSources';
import { isStoppingPlacesOperatedByOperatorSelectorFamily } from './stoppingPlaceOperators';

const FIRST_ZONE = 'Sone 1';

/** Whether the traveller has put the campaign off until the next run. */
export const hasHiddenPopupForSessionAtom = createAtom({
  key: GlobalStateKeys.HasHiddenVovavPopupForSession,
  owner: 'phone',
  default: false,
});

/** Whether the traveller probably travels in Vovav's first zone. */
export function useQualifiesForPopup(): boolean {
  const isOn = useFeatureFlag('show-ruter-campaign-for-season-tickets');
  const mayShow = useAtomValue(showVovavCampaignPopupAtom);
  const isPutOff = useAtomValue(hasHiddenPopupForSessionAtom);
  const hadZoneTicket = useMostRecentZoneTickets().some(
    ({ operatorId, from, to }) =>
      operatorId === OperatorFilter.VOVAV && [from, to].some(({ description }) => description === FIRST_ZONE),
  );
  const hadSeasonTicket = useMostRecentSeasonTickets().some(({ title }) => title === FIRST_ZONE);
  const here = useGetOperatorFromGeolocation();
  const { stepfarePeriods } = useStepfarePeriods('ACTIVE');
  const stoppingPlaces = stepfarePeriods.flatMap(({ fromCode, toCode }) => [fromCode, toCode]);
  const stops = useLoadable(
    isStoppingPlacesOperatedByOperatorSelectorFamily({ stoppingPlaces, operator: OperatorFilter.VOVAV }),
  );
  const isThere = here.state === 'hasValue' && here.contents === OperatorFilter.VOVAV;
  const ridesThere = stops.state === 'hasValue' && stops.contents;
  return isOn && mayShow && !isPutOff && (hadZoneTicket || hadSeasonTicket || isThere || ridesThere);
}
