import { ButtonPair } from '../../components/buttons/ButtonPair';
import { Modal } from '../../components/dialogs/Modal';
import { contentWidth } from '../../components/layout/contentWidth';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { CloseButton } from '../../design-system/CloseButton';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { TrashIllustration } from '../places/illustrations/TrashIllustration';
import { myPlacesTexts as text } from './myPlacesTexts';

interface DeletePlaceModalProps {
  isVisible: boolean;
  placeTitleToDelete: string;
  /** Called whenever the dialog closes without deleting. */
  onClose: () => void;
  onDelete: () => void;
}

export function DeletePlaceModal({ isVisible, placeTitleToDelete, onClose, onDelete }: DeletePlaceModalProps) {
  const { borderRadii, spacing } = useTheme();
  return (
    <Modal
      isVisible={isVisible}
      onRequestClose={onClose}
      modalStyle={{ marginHorizontal: spacing[3] }}
      contentStyle={[contentWidth, { borderRadius: borderRadii.md }]}
    >
      <Box padding={3}>
        <CloseButton
          size="sm"
          color="darkGrey"
          alignSelf="flex-end"
          accessibilityLabel={text('cancel')}
          onPress={onClose}
        />
        <Box alignItems="center" gap={2}>
          <TrashIllustration width={60} />
          <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header">
            {text('delete_place')}
          </Text>
          <Text variant="md" textAlign="center">
            {text('delete_place_text')(placeTitleToDelete)}
          </Text>
        </Box>
        <ButtonPair marginTop={4}>
          <Button variant="tertiary" size="lg" onPress={onClose}>
            {text('cancel')}
          </Button>
          <Button variant="primary" size="lg" onPress={onDelete}>
            {text('delete')}
          </Button>
        </ButtonPair>
      </Box>
    </Modal>
  );
}
