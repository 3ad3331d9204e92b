import { FullScreenModal } from '../../../components/dialogs/FullScreenModal';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Box } from '../../../design-system/Box';
import { CapacityCarriageFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { fillrateTexts } from './fillrateTexts';

const fillrateInformationTexts = createTextWithBundle({
  how_we_measure: {
    no: 'Hvordan måler vi hvor fullt toget er?',
    sv: 'Hur mäter vi hur fullt tåget är?',
    en: 'How do we measure how full the train is?',
  },
  fillrate_info_intro: {
    no: 'Tavo kan anslå hvor fullt toget er basert på antall reisende fra tidligere avganger og ved hjelp av sensorer i togdørene.',
    sv: 'Tavo kan uppskatta hur fullt ett tåg är baserat på tidigare avgångar och med hjälp av sensorer vid tågdörrarna.',
    en: 'Tavo can estimate how full the train is based on passenger numbers on previous departures and through the use of sensors in the train doors.',
  },
  fillrate_info_intro_2: {
    no: 'Vi gjør oppmerksom på at trafikkendringer, arrangementer og helligdager kan vise avvik i hvor fullt toget er.',
    sv: 'Var uppmärksam på att ändringar i trafiken, arrangement och högtider kan leda till avvik om hur fullt tåget är.',
    en: 'Please note that traffic discrepancies, events and holidays may lead to deviations from the seat capacity estimate.',
  },
});

const LEGEND = [
  { level: 'low', color: 'primaryGreen' },
  { level: 'medium', color: 'pumpkin' },
  { level: 'high', color: 'brightRed' },
] as const;

interface FillrateInformationModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Where the estimate comes from, and what its colours mean. */
export const FillrateInformationModal = ({ isVisible, onClose }: FillrateInformationModalProps) => (
  <FullScreenModal isVisible={isVisible} onClose={onClose} headerText={fillrateInformationTexts('how_we_measure')}>
    <Box gap={2}>
      <Text variant="sm" color="dimGrey">
        {fillrateInformationTexts('fillrate_info_intro')}
      </Text>
      <Text variant="sm" color="dimGrey">
        {fillrateInformationTexts('fillrate_info_intro_2')}
      </Text>
      {LEGEND.map(({ level, color }) => (
        <Box key={level} flexDirection="row" gap={2} marginTop={1}>
          <CapacityCarriageFill30Icon color={color} />
          <Box flex={1}>
            <Text variant="sm" fontWeight="bold">
              {fillrateTexts(`fillrate_info_${level}_title`)}
            </Text>
            <Text variant="sm" color="dimGrey">
              {fillrateTexts(`fillrate_info_${level}`)}
            </Text>
          </Box>
        </Box>
      ))}
    </Box>
  </FullScreenModal>
);
