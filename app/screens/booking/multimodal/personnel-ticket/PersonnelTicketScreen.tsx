import { useAtomValue } from 'jotai';
import { NavigationTopBar } from '../../../../components/layout/NavigationTopBar';
import { Page } from '../../../../components/layout/Page';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { roundTripItinerarySelectionsAtom } from '../../../../travel/search/roundTripItinerarySelectionsAtom';
import type { RoundTripDirection } from '../../../../travel/search/useOpenItinerary';
import { PersonnelTicketComponent } from '../../contract-choice/PersonnelTicketComponent';
import { PersonnelTicketFooter } from '../../contract-choice/PersonnelTicketFooter';
import { useContractChoice } from '../../contract-choice/useContractChoice';
import { useBeginBooking } from '../useBeginBooking';
import { personnelTicketTexts } from './personnelTicketTexts';

interface PersonnelTicketParams {
  /** In a round trip, the way back. */
  itinerary: ItineraryV2;
  roundTripDirection?: RoundTripDirection;
}

/** Asks staff with several contracts which one they travel on. It sets the prices of the order, in both directions. */
export function PersonnelTicketScreen() {
  const { itinerary, roundTripDirection } = useRouteParams<PersonnelTicketParams>();
  const { selectedOutbound } = useAtomValue(roundTripItinerarySelectionsAtom);
  const choice = useContractChoice();
  const { beginBooking, isBeginning } = useBeginBooking();
  const outbound = roundTripDirection?.type === 'return' ? selectedOutbound?.itinerary : undefined;
  return (
    <Page
      isBusy={isBeginning}
      header={<NavigationTopBar title={personnelTicketTexts('personnel_ticket')} />}
      bar={
        itinerary ? (
          <PersonnelTicketFooter
            itineraries={outbound ? { outbound, return: itinerary } : { outbound: itinerary }}
            isDisabled={!choice.isComplete}
            isBeginning={isBeginning}
            nextScreen={beginBooking}
          />
        ) : null
      }
    >
      <PersonnelTicketComponent
        choice={choice}
        heading={personnelTicketTexts('choose_between_service_and_private')}
        description={personnelTicketTexts('info_text')}
        keepsOrder
      />
    </Page>
  );
}
