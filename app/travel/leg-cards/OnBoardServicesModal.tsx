import { FullScreenModal } from '../../components/dialogs/FullScreenModal';
import { SIZES } from '../../components/SIZES';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { type IconName, OnBoardServiceFillIcon } from './onBoardServiceIcons';
import { onBoardServicesTexts } from './onBoardServicesTexts';

export interface ShownService {
  iconName: IconName;
  title: string;
  description: string;
}

interface OnBoardServicesModalProps {
  isVisible: boolean;
  onClose: () => void;
  services: ShownService[];
}

export const OnBoardServicesModal = ({ isVisible, onClose, services }: OnBoardServicesModalProps) => (
  <FullScreenModal isVisible={isVisible} onClose={onClose} headerText={onBoardServicesTexts('onboard_services')}>
    <Box style={{ gap: SIZES.MD }}>
      {services.map(({ iconName, title, description }) => (
        <Box key={title}>
          <Box flexDirection="row" alignItems="center" gap={1}>
            <OnBoardServiceFillIcon icon={iconName} />
            <Text variant="sm" fontWeight="bold" flexShrink={1}>
              {title}
            </Text>
          </Box>
          <Text variant="sm">{description}</Text>
        </Box>
      ))}
    </Box>
  </FullScreenModal>
);
