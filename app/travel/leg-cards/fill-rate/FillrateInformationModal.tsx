import { FullScreenModal } from '../../../components/dialogs/FullScreenModal';
import { Box } from '../../../design-system/Box';
import { CapacityCarriageFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { fillrateInformationTexts, fillrateTexts } from './fillrateTexts';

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
