import { useWindowDimensions } from 'react-native';
import { BottomModal } from '../../../../components/dialogs/BottomModal';
import { Text } from '../../../../design-system/Text';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { changeDepartureTexts as text } from '../changeDepartureTexts';
import { AlternativeDeparturesList } from './AlternativeDeparturesList';
import type { ItineraryLegAlternative } from './legAlternativesApi';

interface ChangeDepartureModalProps {
  isVisible: boolean;
  onClose: () => void;
  originalLeg: PublicTransportLeg;
  alternativeDepartures: ItineraryLegAlternative[];
  onAlternativeChosen: (alternative: ItineraryLegAlternative) => void;
}

/** All other departures of a leg, by day. */
export function ChangeDepartureModal({
  isVisible,
  onClose,
  originalLeg,
  alternativeDepartures,
  onAlternativeChosen,
}: ChangeDepartureModalProps) {
  const { height } = useWindowDimensions();
  const choose = (alternative: ItineraryLegAlternative) => {
    onAlternativeChosen(alternative);
    onClose();
  };
  return (
    <BottomModal
      isVisible={isVisible}
      onClose={onClose}
      headerText={text('other_departures')}
      showCloseIcon
      style={{ maxHeight: 0.9 * height }}
    >
      <Text variant="sm" textAlign="center" marginBottom={2}>
        {text('connections_between')(originalLeg.from.displayName, originalLeg.to.displayName)}
      </Text>
      <AlternativeDeparturesList
        originalLegId={originalLeg.id}
        alternativeDepartures={alternativeDepartures}
        onAlternativeChosen={choose}
        onClose={onClose}
      />
    </BottomModal>
  );
}
