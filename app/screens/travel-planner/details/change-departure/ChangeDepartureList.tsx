import { useCallback, useState } from 'react';
import { useAlertState } from '../../../../components/useAlertState';
import { useDisclosure } from '../../../../components/useDisclosure';
import { useFetchRequest } from '../../../../core/remoteData/useFetchRequest';
import type { PublicTransportLeg } from '../../../../core/travel/Leg';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { changeDepartureTexts } from '../../../trip/leg-cards/changeDepartureTexts';
import type { ItineraryV2 } from '../../api/itineraryV2';
import { trackAlternativeDepartureChosen } from './alternativeDepartures';
import { ChangeDepartureModal } from './ChangeDepartureModal';
import {
  fetchItineraryLegAlternatives,
  type ItineraryLegAlternative,
  replaceItineraryFromAlternativeLegRequest,
} from './legAlternativesApi';

interface ChangeDepartureListProps {
  leg: PublicTransportLeg;
  itinerary: ItineraryV2;
  onItineraryChanged: (itinerary: ItineraryV2) => void;
}

/** Swaps a leg for another departure; the rest of the journey follows. When that fails, everything stays as it was. */
export function ChangeDepartureList({ leg, itinerary, onItineraryChanged }: ChangeDepartureListProps) {
  const modal = useDisclosure();
  const { showAlert } = useAlertState();
  const [isChanging, setIsChanging] = useState(false);
  const fetchAlternatives = useCallback(
    () => fetchItineraryLegAlternatives(itinerary.id, leg.id),
    [itinerary.id, leg.id],
  );
  const [state, load] = useFetchRequest(fetchAlternatives, [], false);

  const open = async () => {
    if (state.type !== 'success') await load();
    modal.onOpen();
  };
  const change = async (alternative: ItineraryLegAlternative) => {
    trackAlternativeDepartureChosen(itinerary, leg, alternative);
    setIsChanging(true);
    try {
      const { itineraryId, leg: target } = alternative;
      onItineraryChanged(await replaceItineraryFromAlternativeLegRequest(itinerary.id, leg.id, itineraryId, target.id));
    } catch {
      showAlert({ defaultText: changeDepartureTexts('error_alternative_itinerary') });
    } finally {
      setIsChanging(false);
    }
  };
  return (
    <Box alignItems="flex-start" marginTop={2}>
      <Button variant="tertiary" size="sm" isLoading={isChanging || state.type === 'loading'} onPress={open}>
        {changeDepartureTexts('choose_another_departure')}
      </Button>
      {state.type === 'success' && (
        <ChangeDepartureModal
          isVisible={modal.isOpen}
          onClose={modal.onClose}
          originalLeg={leg}
          alternativeDepartures={state.body.alternatives}
          onAlternativeChosen={change}
        />
      )}
    </Box>
  );
}
