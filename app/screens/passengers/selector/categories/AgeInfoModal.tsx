import { FullScreenModal } from '../../../../components/dialogs/FullScreenModal';
import { Text } from '../../../../design-system/Text';
import { passengerSelectorTexts } from '../passengerSelectorTexts';

export const AgeInfoModal = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <FullScreenModal
    isVisible={isVisible}
    onClose={onClose}
    buttonText={passengerSelectorTexts('ok')}
    onButtonPressed={onClose}
  >
    <Text variant="md" accessibilityRole="header" style={{ fontWeight: '700' }}>
      {passengerSelectorTexts('birthday')}
    </Text>
    <Text variant="sm" marginTop={1}>
      {passengerSelectorTexts('date_of_birth_description')}
    </Text>
  </FullScreenModal>
);
